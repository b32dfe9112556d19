import {getEpsilonBaseUrl} from '@/config/configuration'
import {AppRepository} from '@/network/AppRepository'

const repository = new AppRepository()

/** Not awaited. The API key of the chain's services must not be sent to the ad network. */
export const postEventToEpsilon = async (event: object) => {
  repository.postRequest(getEpsilonBaseUrl(), event, {'x-api-key': undefined})
}

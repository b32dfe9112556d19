import {getEpsilonBaseUrl} from '@/config/configuration'
import {AppRepository} from '@/network/AppRepository'

const repository = new AppRepository()

/** Nobody waits for the ad network, and the key of the chain's services stays with them. */
export const postEventToEpsilon = async (event: object) => {
  repository.postRequest(getEpsilonBaseUrl(), event, {'x-api-key': undefined})
}

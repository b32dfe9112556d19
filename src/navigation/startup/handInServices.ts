import {postEventToEpsilon} from '../../api/adNetwork'
import {getApiKeyValue} from '../../config/configuration'
import {BASE_URL} from '../../config/urls'
import {setPictureAccess} from '../../platform/pictureAccess'
import {setEpsilonSender} from '../../utils/epsilon'

/** Gives the modules that load first what they need of those that load later. */
export const handInServices = () => {
  setEpsilonSender(postEventToEpsilon)
  setPictureAccess(() => ({host: BASE_URL, apiKey: getApiKeyValue()}))
}

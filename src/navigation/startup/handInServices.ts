import {postEventToEpsilon} from '../../api/adNetwork'
import {getApiKeyValue} from '../../config/configuration'
import {BASE_URL} from '../../config/urls'
import {afterStart} from '../../platform/idle'
import {setPictureAccess} from '../../platform/pictureAccess'
import {setEpsilonSender} from '../../utils/epsilon'

/** Gives the modules that load first what they need of those that load later. */
export const handInServices = () => {
  // The HTTP client is large, and the first screen stands without it.
  setEpsilonSender(payload => afterStart.then(() => postEventToEpsilon(payload)))
  setPictureAccess(() => ({host: BASE_URL, apiKey: getApiKeyValue()}))
}

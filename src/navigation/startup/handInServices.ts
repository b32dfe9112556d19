import {postEventToEpsilon} from '@/api/adNetwork'
import {getApiKeyValue} from '@/config/configuration'
import {BASE_URL} from '@/config/urls'
import {afterStart} from '@/platform/idle'
import {setPictureAccess} from '@/platform/pictureAccess'
import {setEpsilonSender} from '@/utils/epsilon'

/** Passes functions to modules that can't import them, because they load earlier. */
export const handInServices = () => {
  // The HTTP client is large, and the first screen doesn't need it.
  setEpsilonSender(payload => afterStart.then(() => postEventToEpsilon(payload)))
  setPictureAccess(() => ({host: BASE_URL, apiKey: getApiKeyValue()}))
}

import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {displayGenericErrorIfRequired} from '@/utils/alerts'

/** For a request that ended without a word from the service. The notice of a lost connection says enough. */
export const showUnansweredAlert = () => {
  if (!LocalStorage.getItem(StorageKeys.IS_NO_NETWORK_ALERT_DISPLAYED)) displayGenericErrorIfRequired()
}

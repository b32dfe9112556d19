import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {displayGenericErrorIfRequired} from '@/utils/alerts'

/** For a request without a response. Not needed if the alert about the lost connection is shown. */
export const showUnansweredAlert = () => {
  if (!LocalStorage.getItem(StorageKeys.IS_NO_NETWORK_ALERT_DISPLAYED)) displayGenericErrorIfRequired()
}

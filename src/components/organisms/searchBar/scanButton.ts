import type {Navigation} from '@/types/routes'
import {buttonName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import {onScanClick} from '@/utils/navigation'

/** Opens the scanner from the search screens, where the press is reported to analytics. */
export const onScanButtonPress = (navigation: Navigation) => {
  GAManager.trackButtonClick(buttonName.SCAN_BUTTON)
  onScanClick(navigation, {showBack: true})
}

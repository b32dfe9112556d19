import type {Navigation} from '@/types/routes'
import {buttonName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import {onScanClick} from '@/utils/navigation'

/** Opens the scanner from the search's own pages, whose scan buttons are counted. */
export const onScanButtonPress = (navigation: Navigation) => {
  GAManager.trackButtonClick(buttonName.SCAN_BUTTON)
  onScanClick(navigation, {showBack: true})
}

/*
 * Presents the milestone card in a bottom sheet, with a button that leads to the coupons. The
 * sheet is visible for as long as it is mounted, so the parent closes it by no longer rendering
 * it. Each way out therefore has to call onClose.
 */
import {useEffect} from 'react'
import {StyleSheet} from 'react-native'
import KXButton from '@/components/buttons/KXButton'
import {BottomSheet} from '@/components/sheet/BottomSheet'
import {HD, WD} from '@/components/tokens/scaling'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import {Constants, eventName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {MilestoneCard} from './MilestoneCard'
import {getMilestoneTexts} from './milestones'

type MilestoneComponentProps = {lifetimeSavings: number; userName: string; onClose: () => void}

/**
 * Spread into both events, so that a view of the sheet and a press on its button carry the same
 * modal name.
 */
const modal = {event_parameter1: Constants.SAVING_MILESTONE_MODAL}

export function MilestoneComponent({lifetimeSavings, userName, onClose}: MilestoneComponentProps) {
  const navigation = useNavigation()
  const buttonTitle = getLocalizedString('savingsMilestones.buttonTitle')

  // Runs once per mount and not per render, so new props don't count as another view.
  useEffect(() => {
    GAManager.trackEvent(eventName.MODAL_VIEW, modal)
  }, [])

  const openCoupons = () => {
    GAManager.trackEvent(eventName.BUTTON_CLICK, {...modal, event_parameter5: buttonTitle})
    // The parent hides the card while the home screen is out of focus but keeps the savings.
    // Without this call the sheet would open again when the shopper returns from the coupons.
    onClose()
    navigation.navigate(RouteNames.tabCoupons)
  }

  return (
    <BottomSheet
      visible
      onClose={onClose}
      showHandle={false}
      accessibilityLabel={getMilestoneTexts(lifetimeSavings, userName).title}
      contentStyle={styles.sheet}
    >
      <MilestoneCard lifetimeSavings={lifetimeSavings} userName={userName} onPress={onClose} />
      <KXButton
        type="emphasisBrand"
        size="medium"
        title={buttonTitle}
        accessibilityLabel={buttonTitle}
        onPress={openCoupons}
        style={styles.button}
        testID="savingsMilestoneModalHeader:OpenCouponButton"
      />
    </BottomSheet>
  )
}

const styles = StyleSheet.create({
  sheet: {paddingHorizontal: WD(20), paddingBottom: HD(32)},
  button: {alignSelf: 'center', width: WD(320), maxWidth: '100%', marginTop: HD(32)},
})

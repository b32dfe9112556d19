/*
 * Shows a row that leads to the redeemed coupons and, under it, the time of the last update with a
 * button to refresh. The two sections are independent: the first takes its action from
 * useExpiredRedeemedSection, the second reads the stored date itself and gets only the refresh
 * callback from the parent.
 */
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import KXButton from '@/components/buttons/KXButton'
import {Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {useStored} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import {getClippedCouponsDate} from '@/utils/couponStorage'
import {useExpiredRedeemedSection} from './useExpiredRedeemedSection'

/** Rendered below the clipped coupons. */
export const ClippedFooter = ({refresh}: {refresh: () => void}) => (
  <View testID="ClippedCouponsComponent:ContainerView" style={styles.footer}>
    <ExpiredRedeemSection />
    <RefreshSection refresh={refresh} />
  </View>
)

/**
 * Takes no props, because the hook supplies the action. DigitalIdCard calls the same hook, so a
 * change to redeemAction affects both entries.
 */
function ExpiredRedeemSection() {
  const {redeemAction} = useExpiredRedeemedSection()
  return (
    <Touchable onPress={redeemAction} style={styles.historyRow}>
      <Text testID="ExpiredRedeemSection:RedeemText" style={KXStyle.preset06_bold}>
        {getLocalizedString('expiredRedeemedComponent.redeemedCoupons')}
      </Text>
      <Glyphs.RightCaratIcon size={14} color={readColor(Core.Neutral.n90)} />
    </Touchable>
  )
}

function RefreshSection({refresh}: {refresh: () => void}) {
  // The date is shown exactly as stored, so any formatting has to happen before it is saved. The
  // button below wraps refresh in an arrow function to keep the press event from reaching it as an
  // argument.
  const refreshedAt = useStored(getClippedCouponsDate)
  return (
    <View style={styles.refresh}>
      <Text testID="RefreshSection:UpdatedText" style={KXStyle.preset08}>
        {getLocalizedString('refreshSection.updatedText')}
      </Text>
      <Text testID="RefreshSection:DateTime" style={KXStyle.preset08}>
        {refreshedAt}
      </Text>
      <KXButton
        testID="RefreshSection:RefreshButton"
        type="emphasisSubtle"
        size="small"
        title={getLocalizedString('refreshSection.refresh')}
        onPress={() => refresh()}
        style={styles.button}
      />
    </View>
  )
}

/**
 * The space between the label and the caret comes from justifyContent, so historyRow relies on
 * having exactly these two children.
 */
const styles = StyleSheet.create({
  footer: {paddingTop: HD(8), backgroundColor: readColor(Core.Neutral.n15)},
  historyRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: HD(56),
    paddingHorizontal: WD(20),
    backgroundColor: readColor(Core.white),
  },
  refresh: {alignItems: 'center', paddingVertical: HD(24)},
  button: {marginTop: HD(12), paddingHorizontal: WD(24)},
})

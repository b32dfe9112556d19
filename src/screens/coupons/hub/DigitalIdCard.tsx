/*
 * Stacks the barcode, the wallet and a link to the redemption history in one card under a heading.
 * Redeeming is passed up through onRedeemCoupons, because the parent holds the state of the
 * barcode sheet, whereas the history is opened from here.
 */
import {StyleSheet, View} from 'react-native'
import KXButton from '@/components/buttons/KXButton'
import {MyBarCode} from '@/components/organisms/barcode/MyBarCode'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {eventName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import {useExpiredRedeemedSection} from './useExpiredRedeemedSection'
import {Wallet} from './Wallet'

/** Rendered above the hub's tabs. */
export function DigitalIdCard({onRedeemCoupons}: {onRedeemCoupons: () => void}) {
  const {redeemAction} = useExpiredRedeemedSection()
  const historyTitle = getLocalizedString('myBarcode.redeemCouponsHistory')

  // Reports the press before it navigates. The event carries the localized title, so its value
  // varies with the language and with any change to that text.
  const openHistory = () => {
    GAManager.trackEvent(eventName.REDEMPTION_COUPON_LINK, {event_parameter5: historyTitle})
    redeemAction()
  }

  return (
    <View style={styles.top}>
      <Text testID="Wallet:header" accessibilityRole="header" style={KXStyle.preset04_bold}>
        {getLocalizedString('wallet.tavloCoupons')}
      </Text>
      <View style={styles.card}>
        <MyBarCode onRedeemCoupons={onRedeemCoupons} />
        <View style={styles.belowBand}>
          <Wallet />
          <View style={styles.rule} />
          <KXButton
            testID="couponsComponent:RedeemCouponsHistory"
            type="emphasisLink"
            size="small"
            numberOfLines={1}
            title={historyTitle}
            onPress={openHistory}
            style={styles.history}
            textStyle={styles.historyTitle}
          />
        </View>
      </View>
    </View>
  )
}

/**
 * One colour for the border and the dividing line, so that they look like one frame. It must stay
 * above the styles, which read it while the module loads.
 */
const rule = readColor(Core.Neutral.n30)

/**
 * The part below the barcode has no top border and rounds only its bottom corners, so it joins the
 * barcode above it without a seam.
 */
const styles = StyleSheet.create({
  top: {gap: HD(12), paddingTop: HD(8), paddingBottom: HD(12), paddingHorizontal: WD(20)},
  card: {backgroundColor: readColor(Core.white)},
  belowBand: {
    borderWidth: 1,
    borderTopWidth: 0,
    borderBottomLeftRadius: WD(8),
    borderBottomRightRadius: WD(8),
    borderColor: rule,
  },
  rule: {height: 1, backgroundColor: rule},
  history: {alignSelf: 'flex-end', paddingHorizontal: WD(16)},
  historyTitle: {...KXStyle.preset08_bold, color: readColor(Core.Support.informationLink)},
})

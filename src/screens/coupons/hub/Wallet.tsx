/*
 * Shows the lifetime savings with an explanatory tooltip, then a bar and two amounts that compare
 * clipped with available savings. All figures come from savingsOf, which turns the stored wallet
 * into formatted texts and a percentage, so nothing is calculated here. The only state is whether
 * the tooltip is open.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {reachBeyond, Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {TooltipComponent} from '@/components/tooltip/TooltipComponent'
import {getLocalizedString} from '@/localization/localization'
import {savingsOf} from './savings'
import {useStoredWallet} from './useStoredWallet'

/** The shopper's savings with coupons so far, and the savings still available. */
export function Wallet() {
  // The first three are ready to show, such as "$1,234.56". The fill compares the clipped savings
  // with those still available: 500 cents against 2000 gives 25, and 1250 against 750 stops at
  // 100.
  const {lifetime, clipped, available, fill} = savingsOf(useStoredWallet())
  // The info button toggles this flag, while the tooltip's own handler can only clear it. Both
  // must act on the same state, or the button would need a second press after the tooltip has
  // closed itself.
  const [isTooltipOpen, setIsTooltipOpen] = useState(false)
  return (
    <View style={styles.wallet}>
      <Text style={KXStyle.preset08_bold}>{getLocalizedString('wallet.lifetimeSavings')}</Text>
      <View style={styles.amountRow}>
        <Text testID="Wallet:yearlyClipped" numberOfLines={1} style={KXStyle.preset01_bold}>
          {lifetime}
        </Text>
        <TooltipComponent
          showTooltip={isTooltipOpen}
          handleToolTip={() => setIsTooltipOpen(false)}
          tooltipText={getLocalizedString('wallet.toolTipContent')}
          backgroundColor={readColor(Core.Common.backdropColor)}
          isCrossVisible={false}
          onTabs={false}
          adjustment={0}
        >
          <Touchable
            testID="Wallet:InfoButton"
            accessibilityLabel="info button"
            onPress={() => setIsTooltipOpen(!isTooltipOpen)}
            style={styles.info}
          >
            <Glyphs.InformationIcon size={14} color={readColor(Core.Neutral.n70)} />
          </Touchable>
        </TooltipComponent>
      </View>
      <Slider fill={fill} />
      <View style={styles.values}>
        <Text testID="Wallet:clippedValue" style={KXStyle.preset09_bold}>
          {`${clipped} ${getLocalizedString('wallet.clipped')}`}
        </Text>
        <Text testID="Wallet:Max" style={KXStyle.preset09}>
          {`${available} ${getLocalizedString('wallet.available')}`}
        </Text>
      </View>
    </View>
  )
}

/**
 * Expects a percentage from 0 to 100 and uses it directly as the width, so limiting the value is
 * left to savingsOf. At 0 only the empty track shows.
 */
const Slider = ({fill}: {fill: number}) => (
  <View style={styles.track}>
    <View style={[styles.fill, {width: `${fill}%`}]} />
  </View>
)

/**
 * The track hides its overflow, which keeps the fill within the rounded ends even when it is only
 * a few pixels wide.
 */
const styles = StyleSheet.create({
  wallet: {gap: HD(4), padding: WD(16)},
  amountRow: {flexDirection: 'row', alignItems: 'center', gap: WD(8)},
  info: reachBeyond(WD(15)),
  track: {
    height: HD(8),
    marginTop: HD(4),
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: HD(4),
    borderColor: readColor(Core.Neutral.n40),
    overflow: 'hidden',
  },
  fill: {height: '100%', borderRadius: HD(4), backgroundColor: readColor(Core.Support.success)},
  values: {flexDirection: 'row', justifyContent: 'space-between', marginTop: HD(4)},
})

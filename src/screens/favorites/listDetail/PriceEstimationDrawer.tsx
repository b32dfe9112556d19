/*
 * Shows a list's estimated total in a bar at the bottom and slides up a panel with the subtotal
 * and savings. The parent owns the open state: a press on the bar calls back, and the new
 * showModal value starts the movement. One animated value from 0 to 1 drives the drawer's height,
 * its corner radius and the arrow together. The panel reports its own height after layout, which
 * sets how far the drawer opens.
 */
import {useState} from 'react'
import {Animated, Pressable, StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {panelShadow} from '@/components/organisms/saveFavorite/panelStyles'
import {useGlide} from '@/components/organisms/saveFavorite/useGlide'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import type {ShoppingListDetailRecord} from '@/types/favorite'
import {usePriceEstimation} from './usePriceEstimation'

/**
 * Height of the closed drawer. ListProducts reserves the same space below its rows, so both change
 * together.
 */
export const priceBarHeight = HD(66)

type PriceEstimationDrawerProps = {
  /**
   * While this is undefined, the amounts and the item count are shown as 0.
   */
  list?: Partial<ShoppingListDetailRecord>
  showModal: boolean
  onPressEstimation?: () => void
}

/** Amounts are shown as the server sends them. */
const dollars = (amount: number) => `$${amount}`

/** The list's estimated total at the bottom of the screen. When opened, it also shows how the total is made up. */
export function PriceEstimationDrawer({list, showModal, onPressEstimation}: PriceEstimationDrawerProps) {
  const estimate = usePriceEstimation(list)
  // Stays 0 until the panel's first layout, so at first the open height equals the closed one. The
  // last measurement is kept when the panel unmounts, and the next opening can start with it.
  const [panelHeight, setPanelHeight] = useState(0)
  // Closing sets showModal to false at once, so the panel's render condition also checks
  // isResting. Without that check the panel would vanish at the start of the closing movement
  // instead of at its end.
  const {value: opening, isResting} = useGlide(showModal ? 1 : 0)
  // Maps the shared 0 to 1 value onto a range. If the bar is 66 high and the panel 200, the
  // drawer's height is 66 at 0, 166 at 0.5 and 266 at 1.
  const between = (closed: number, open: number) =>
    opening.interpolate({inputRange: [0, 1], outputRange: [closed, open]})
  const radius = between(0, WD(20))
  // Angles have to be strings with a unit. Halfway through the movement the arrow stands at 90deg.
  const rotate = opening.interpolate({inputRange: [0, 1], outputRange: ['0deg', '180deg']})
  // Used by both the subtotal row and the total's label, so the two show the same count.
  const items = `(${estimate.totalProducts} items)`

  return (
    <Animated.View
      style={[
        styles.drawer,
        showModal && panelShadow,
        {
          height: between(priceBarHeight, priceBarHeight + panelHeight),
          borderTopLeftRadius: radius,
          borderTopRightRadius: radius,
        },
      ]}
      testID="PriceEstimationDrawer:price-drawer-container"
    >
      {(showModal || !isResting) && (
        <View
          onLayout={({nativeEvent}) => setPanelHeight(nativeEvent.layout.height)}
          style={styles.panel}
          testID="PriceEstimationDrawer:price-drawer-content"
        >
          <View style={styles.amounts} testID="PriceEstimationDrawer:price-content">
            <View style={styles.note} testID="PriceEstimationDrawer:price-message-container">
              <Text style={styles.noteText} testID="PriceEstimationDrawer:price-message-text">
                {getLocalizedString('priceEstimation.priceAreEstimated')}
              </Text>
            </View>
            <AmountRow
              label={`${getLocalizedString('priceEstimation.subtotal')} ${items}`}
              amount={estimate.subTotalPrice}
              testID="PriceEstimationDrawer:"
            />
            <AmountRow
              isBold
              label={getLocalizedString('priceEstimation.couponSavings')}
              amount={estimate.couponSavingPrice}
              testID="PriceEstimationDrawer:price-coupon-savings"
            />
            {estimate.hasUnclippedCoupon && (
              <AmountRow
                isBold
                label={getLocalizedString('priceEstimation.unclippedSavings')}
                amount={estimate.unclipSavingPrice}
                testID="PriceEstimationDrawer:price-unclipped-savings"
              />
            )}
            <View style={styles.spacer} testID="PriceEstimationDrawer:spacing-view" />
          </View>
        </View>
      )}
      <Pressable
        accessibilityRole="button"
        aria-expanded={showModal}
        onPress={onPressEstimation}
        style={styles.bar}
        testID="PriceEstimationDrawer:price-drawer-pressable"
      >
        <View style={styles.total} testID="PriceEstimationDrawer:price-drawer-pressable-content">
          <Animated.View style={{transform: [{rotate}]}} testID="PriceEstimationDrawer:price-drawer-arrow">
            <Glyphs.DownCaratIcon size={14} color={readColor(Core.Neutral.n90)} />
          </Animated.View>
          <Text style={styles.totalLabel} testID="PriceEstimationDrawer:estimated-total-label">
            {`${getLocalizedString('priceEstimation.estimatedTotal')} ${items}:`}
          </Text>
          <Text style={KXStyle.preset04_bold} testID="PriceEstimationDrawer:estimated-total-value">
            {dollars(estimate.estimatedTotal)}
          </Text>
        </View>
      </Pressable>
    </Animated.View>
  )
}

/**
 * The amount is a plain number, and dollars adds the currency sign. isBold affects the amount's
 * text and leaves the label in the normal weight.
 */
type AmountRowProps = {label: string; amount: number; isBold?: boolean; testID: string}

/**
 * With accessible set on the row, a screen reader treats the label and its amount as one element.
 */
const AmountRow = ({label, amount, isBold, testID}: AmountRowProps) => (
  <View accessible style={styles.row} testID={testID}>
    <Text style={KXStyle.preset07}>{label}</Text>
    <Text style={isBold ? KXStyle.preset07_bold : KXStyle.preset07}>{dollars(amount)}</Text>
  </View>
)

/**
 * The drawer clips its content while flex-end holds the bar at the bottom edge, so a growing
 * height uncovers the panel above the bar. The panel is positioned absolutely so that its measured
 * height doesn't depend on the drawer's current height. The bar needs its own white background,
 * because it is drawn over the panel while the drawer is partly open.
 */
const styles = StyleSheet.create({
  drawer: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    backgroundColor: readColor(Core.white),
  },
  panel: {position: 'absolute', top: 0, right: 0, left: 0},
  amounts: {paddingHorizontal: WD(20)},
  note: {paddingVertical: HD(10)},
  noteText: {...KXStyle.preset08_bold, textAlign: 'center'},
  row: {flexDirection: 'row', justifyContent: 'space-between', paddingVertical: HD(4)},
  spacer: {height: HD(10)},
  bar: {
    height: priceBarHeight,
    justifyContent: 'center',
    borderTopWidth: 1,
    borderColor: readColor(Core.Neutral.n20),
    backgroundColor: readColor(Core.white),
  },
  total: {flexDirection: 'row', alignItems: 'center', gap: WD(14), paddingHorizontal: WD(16)},
  totalLabel: {...KXStyle.preset08, flex: 1, textAlign: 'right'},
})

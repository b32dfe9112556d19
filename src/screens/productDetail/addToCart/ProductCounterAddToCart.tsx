/*
 * Renders a quantity selector beside an add-to-cart button. It keeps no state of its own: the
 * count, the busy flag and the handlers come in as CounterState, so two copies given the same
 * state show the same count.
 */
import {ActivityIndicator, StyleSheet, View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import {Touchable} from '@/components/buttons/Touchable'
import {KXQuantitySelector} from '@/components/organisms/pickupCart/KXQuantitySelector'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {fontLimit, HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import {PRODUCT_COUNTER_MAX_COUNT, PRODUCT_COUNTER_MIN_COUNT} from '@/utils/constants/cart'
import type {CounterState} from './useAddToCart'

export const countButtonContainerTestId = 'ProductCounterAddToCart:Container'
export const addToCartAction = 'addToCart:Action'
export const addToCartText = 'addToCart:Text'

/**
 * The limits are enforced by the selector, if at all, since setCount is passed through and nothing
 * here clamps the count.
 */
export const ProductCounterAddToCart = ({count, setCount, isAdding, onPressAddToBasket}: CounterState) => (
  <View style={styles.row} testID={countButtonContainerTestId}>
    <KXQuantitySelector
      minCount={PRODUCT_COUNTER_MIN_COUNT}
      maxCount={PRODUCT_COUNTER_MAX_COUNT}
      count={count}
      setCount={setCount}
    />
    <KXAddToCartButton isAdding={isAdding} onPressAddToBasket={onPressAddToBasket} />
  </View>
)

/**
 * While an add is running, a spinner takes the place of the cart icon and the title stays. The
 * spinner is hidden from accessibility because aria-busy on the button already conveys the state.
 */
function KXAddToCartButton({
  isAdding,
  onPressAddToBasket,
}: Pick<CounterState, 'isAdding' | 'onPressAddToBasket'>) {
  const title = getLocalizedString('bopisInStorePickup.addToCartLabel')
  const white = readColor(Core.white)
  // The arrow function drops the press event, so onPressAddToBasket is called without arguments.
  return (
    <Touchable
      accessibilityLabel={title}
      aria-busy={isAdding}
      onPress={() => onPressAddToBasket()}
      style={[styles.button, {backgroundColor: readColor(isAppZV() ? Core.Primary.p70 : Core.Primary.p60)}]}
      testID={addToCartAction}
    >
      {isAdding ? <ActivityIndicator aria-hidden color={white} /> : <Icons.ShoppingCart color={white} />}
      <Text maxFontSizeMultiplier={fontLimit(1)} style={styles.title} testID={addToCartText}>
        {title}
      </Text>
    </Touchable>
  )
}

/**
 * The title may shrink and the button has a minimum height instead of a fixed one, so a long or
 * enlarged title can wrap and make the button taller.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: WD(12)},
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: WD(8),
    minHeight: HD(44),
    paddingHorizontal: WD(8),
    borderRadius: WD(8),
  },
  title: {...KXStyle.preset06_bold, flexShrink: 1, color: readColor(Core.white)},
})

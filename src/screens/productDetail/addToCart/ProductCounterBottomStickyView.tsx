/*
 * Draws the add-to-cart counter as a bar under a thin rule, or nothing when the product can't be
 * ordered for pickup. The count and the press handler arrive in `counter`, so the bar keeps no
 * state and shows the same count as the pickup box.
 */
import {StyleSheet, View} from 'react-native'
import {HD, WD} from '@/components/tokens/scaling'
import {isKXApp} from '@/config/brand'
import {isEcommerceEnabled} from '@/config/switches'
import {useStored} from '@/hooks/useStored'
import type {ProductDetailRecord} from '@/types/product'
import {pageStyles} from '../pageStyles'
import {isReadyForPickup} from '../pickup/pickupRules'
import {ProductCounterAddToCart} from './ProductCounterAddToCart'
import type {CounterState} from './useAddToCart'

type StickyViewProps = {visible: boolean; data?: ProductDetailRecord; counter: CounterState}

/** Shows "Add to Cart" once the pickup box has scrolled out of view. */
export function ProductCounterBottomStickyView({visible, data, counter}: StickyViewProps) {
  // Runs before the early return, because React needs the same hooks in each render.
  const canOrder = useStored(isEcommerceEnabled)
  // `data` is tested before `isReadyForPickup`, which destructures it and would throw on
  // undefined.
  if (!visible || !isKXApp() || !canOrder || !data || !isReadyForPickup(data)) return null
  return (
    <View testID="ProductCounterBottomStickyView:Container">
      <View style={pageStyles.rule} />
      <View style={styles.bar}>
        <ProductCounterAddToCart {...counter} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {paddingVertical: HD(8), paddingHorizontal: WD(20)},
})

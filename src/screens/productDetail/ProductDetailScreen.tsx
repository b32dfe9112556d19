import {useEffect, useEffectEvent} from 'react'
import {SafeAreaView} from 'react-native-safe-area-context'
import {useShowCouponError} from '@/components/organisms/couponClip/useShowCouponError'
import {useProducts} from '@/components/organisms/productList/useProducts'
import {KXHeader} from '@/components/organisms/searchBar/KXHeader'
import {KXStoreHeader} from '@/components/organisms/storeHeader/KXStoreHeader'
import {isAppZV} from '@/config/brand'
import {KeyboardArea} from '@/platform/KeyboardArea'
import type {ScreenProps} from '@/types/routes'
import {ProductPage} from './ProductPage'
import {pageStyles} from './pageStyles'

/** One product at the shopper's store. The page remounts for another product. */
export function ProductDetailScreen({navigation, route}: ScreenProps<'ProductDetail'>) {
  const {handleBackInPlpStack} = useProducts()
  // `beforeRemove` fires exactly once for every way back, and the handler must decrement the list depth only once.
  const onBackPress = useEffectEvent(handleBackInPlpStack)
  useEffect(() => navigation.addListener('beforeRemove', () => onBackPress()), [navigation])
  useShowCouponError()

  return (
    <KeyboardArea style={pageStyles.screen}>
      <SafeAreaView edges={['top']} style={pageStyles.fill}>
        <Headers />
        <ProductPage key={route.params.productId} params={route.params} />
      </SafeAreaView>
    </KeyboardArea>
  )
}

const Headers = () => (
  <>
    <KXHeader />
    {isAppZV() && <KXStoreHeader />}
  </>
)

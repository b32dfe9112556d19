/*
 * Lists a brand's promoted products below a line with their count. useBrandProducts supplies the
 * products and both callbacks, which go unchanged to the tiles. The products are mapped rather
 * than virtualized, so their tiles mount together, and it takes a tile's own visibility check to
 * tell when it is seen.
 */
import {Fragment} from 'react'
import {StyleSheet} from 'react-native'
import {KXLoader} from '@/components/loader/KXLoader'
import {ListSeparator} from '@/components/organisms/productList/ListSeparator'
import {Text} from '@/components/text/Text'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {BrandProductTile} from './BrandProductTile'
import {pageStyles} from './pageStyles'
import {type ProductAds, useBrandProducts} from './useBrandProducts'

export function BrandProductList({productAds}: {productAds: ProductAds}) {
  const {products, isLoading, onProductSeen, openProduct} = useBrandProducts(productAds)
  // The loader replaces the count as well, so no count of 0 shows during loading.
  if (isLoading) return <KXLoader style={pageStyles.loader} />
  return (
    <>
      <Text style={styles.count}>{`${products.length}${getLocalizedString('searchPlp.products')}`}</Text>
      {products.map(product => (
        <Fragment key={product.id}>
          <ListSeparator />
          <BrandProductTile product={product} onSeen={onProductSeen} onPress={openProduct} />
        </Fragment>
      ))}
    </>
  )
}

const styles = StyleSheet.create({
  count: {...KXStyle.preset08, paddingVertical: HD(16), paddingHorizontal: WD(20)},
})

/*
 * Draws one promoted product as a pressable row, with the picture on the left and the texts on the
 * right. The row sits inside a viewport watcher, so being seen and being pressed both pass the
 * same product record up to the list. The tile keeps no state.
 */
import {StyleSheet, View} from 'react-native'
import {Touchable} from '@/components/buttons/Touchable'
import {InViewPort} from '@/components/organisms/InViewPort'
import {WordBadge} from '@/components/organisms/productInfo/badges'
import {ListPrice} from '@/components/organisms/productInfo/ListPrice'
import {PrizeOfProduct} from '@/components/organisms/productInfo/PrizeOfProduct'
import {ProductImage} from '@/components/organisms/productInfo/ProductImage'
import {ProductTileRating} from '@/components/organisms/productInfo/ProductTileRating'
import {Description} from '@/components/organisms/productInfo/productTexts'
import {
  ProductTileProductImageTestID,
  ProductTileTouchableFeedbackTestID,
} from '@/components/organisms/productInfo/testIds'
import {HD, WD} from '@/components/tokens/scaling'
import type {ProductRecord} from '@/types/product'

type BrandProductTileProps = {
  product: ProductRecord
  /**
   * Runs on a change to visible, not on a change to hidden. Earlier calls aren't remembered, so a
   * product can be passed again after a scroll away and back.
   */
  onSeen: (product: ProductRecord) => void
  onPress: (product: ProductRecord) => void
}

/**
 * Without a sale price, or with one of 0, there is no separate list price. A missing or empty
 * badge list leaves out its whole row, which would otherwise add a gap. A badge's word is also its
 * key, so the words of one product must differ.
 */
export const BrandProductTile = ({product, onSeen, onPress}: BrandProductTileProps) => (
  <InViewPort
    testID={`ProductTile:InViewTestId:${product.id}`}
    onChange={isVisible => isVisible && onSeen(product)}
  >
    <Touchable
      testID={`${ProductTileTouchableFeedbackTestID}:${product.id}`}
      onPress={() => onPress(product)}
      style={styles.tile}
    >
      <ProductImage
        testID={`${ProductTileProductImageTestID}:${product.id}`}
        imageURL={product.images?.[0]?.url}
        styles={styles.picture}
      />
      <View style={styles.content}>
        <PrizeOfProduct data={product} isFromBrandedList />
        {product.price?.salePrice ? <ListPrice data={product} /> : null}
        {product.badge?.length ? (
          <View style={styles.badges}>
            {product.badge.map(word => (
              <WordBadge key={word} word={word} />
            ))}
          </View>
        ) : null}
        <Description data={product} />
        <ProductTileRating availableStars={product.rating?.averageRating} />
      </View>
    </Touchable>
  </InViewPort>
)

/**
 * The picture has a fixed size, unlike the scaled spacing, and the texts take the width that is
 * left.
 */
const styles = StyleSheet.create({
  tile: {flexDirection: 'row', gap: WD(12), paddingVertical: HD(16), paddingHorizontal: WD(20)},
  picture: {width: 120, height: 120},
  content: {flex: 1, gap: HD(4)},
  badges: {flexDirection: 'row', flexWrap: 'wrap', gap: WD(4)},
})

/*
 * Renders one product as a pressable row: badges on top, then the picture beside a column with the
 * price, description and rating. It holds no state; visibility changes and taps go back to the
 * parent through callbacks that receive the whole item. The viewport wrapper encloses everything,
 * while the heart is a sibling of the pressable area and lies over it.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {Touchable} from '@/components/buttons/Touchable'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {getLocalizedString} from '@/localization/localization'
import type {ProductRecord} from '@/types/product'
import {InViewPort} from '../InViewPort'
import {Price} from '../productInfo/Price'
import {ProductImage} from '../productInfo/ProductImage'
import {ProductTileRating} from '../productInfo/ProductTileRating'
import {Description} from '../productInfo/productTexts'
import {hasBadgeZV, renderBadgesZV} from '../productInfo/renderBadgesZV'
import {ProductTileProductImageTestID, ProductTileTouchableFeedbackTestID} from '../productInfo/testIds'
import {SponsoredLabel} from './SponsoredLabel'

/**
 * The parent supplies the heart as a finished node, so the tile knows nothing of what it does.
 * checkVisible gets both true and false and has to tell them apart itself.
 */
type ZVProductTileProps = {
  item: ProductRecord
  heart: ReactNode
  checkVisible: (isVisible: boolean, item: ProductRecord) => void
  onProductClick: (item: ProductRecord) => void
}

/** Zolvane's list tile. */
export function ZVProductTile({item, heart, checkVisible, onProductClick}: ZVProductTileProps) {
  // A product without badges gives an empty array, and the badge row is then left out entirely. An
  // empty row would still take up the tile's vertical gap.
  const badges = item.badge?.filter(hasBadgeZV) ?? []
  // Visibility is tracked only for items with an adId. The same field decides between the
  // sponsored label and a small spacer in the text column.
  return (
    <InViewPort
      testID="IN_VIEW_TEST_ID"
      disabled={!item.adId}
      onChange={isVisible => checkVisible(isVisible, item)}
    >
      <Touchable
        testID={`${ProductTileTouchableFeedbackTestID}:${item.id}`}
        onPress={() => onProductClick(item)}
        style={styles.tile}
      >
        {badges.length > 0 && <View style={styles.badges}>{badges.map(renderBadgesZV)}</View>}
        <View style={styles.row}>
          <ProductImage
            testID={`${ProductTileProductImageTestID}:${item.id}`}
            accessibilityLabel={getLocalizedString('accessibilityLabel.productImage')}
            imageURL={item.images?.[0]?.url}
            styles={styles.picture}
          />
          <View testID={`ProductTile:ContentContainer:${item.id}`} style={styles.content}>
            {item.adId ? <SponsoredLabel /> : <View style={styles.gap} />}
            <Price item={item} isCardView />
            <Description data={item} />
            <View style={styles.rating}>
              <ProductTileRating availableStars={item.rating?.averageRating} />
            </View>
          </View>
        </View>
      </Touchable>
      <View key={item.id} style={styles.heart}>
        {heart}
      </View>
    </InViewPort>
  )
}

/**
 * The text column takes the width that the fixed picture leaves. The automatic top margin pushes
 * the rating to the column's bottom, however short the description is.
 */
const styles = StyleSheet.create({
  tile: {
    gap: HD(8),
    paddingVertical: HD(16),
    paddingHorizontal: WD(20),
    backgroundColor: readColor(Core.white),
  },
  badges: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: WD(6)},
  row: {flexDirection: 'row', gap: WD(12)},
  picture: {width: 120, height: 120},
  content: {flex: 1, gap: HD(4)},
  gap: {height: HD(4)},
  rating: {justifyContent: 'center', height: HD(28), marginTop: 'auto'},
  // Centred on the rating line.
  heart: {
    position: 'absolute',
    right: WD(18),
    bottom: HD(6),
    alignItems: 'center',
    justifyContent: 'center',
    width: WD(44),
    height: HD(44),
  },
})

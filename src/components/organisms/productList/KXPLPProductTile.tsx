/*
 * Renders one product of a list as a row: badges and image on the left, price, deal, name and
 * food-benefit note on the right, then coupons if there are any. Taps on the image part and on the
 * texts both end in `onProductClick`, while the heart and the coupon section handle their own. The
 * surrounding `InViewPort` reports visibility for products that carry an `adId`. What is shown is
 * derived from `item` on each render, so the tile keeps no state of its own.
 */
import {Pressable, StyleSheet, View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import {Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isKXApp} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import type {ProductRecord} from '@/types/product'
import {eventValues, favoriteEventPageName} from '@/utils/analyticsNames'
import {decodeHtmlEntities} from '@/utils/formats'
import {CouponSection} from '../couponClip/CouponSection'
import {InViewPort} from '../InViewPort'
import {hasProductBadge, KXProductBadge} from '../productInfo/KXProductBadge'
import {ProductImage} from '../productInfo/ProductImage'
import {getProductCoupons} from '../productInfo/productOffers'
import {
  ProductTileProductDescriptionTestID,
  ProductTileProductImageTestID,
  ProductTileTouchableFeedbackTestID,
} from '../productInfo/testIds'
import {getWeeklyDealsText} from '../productInfo/WeeklyDealsTag'
import {KXSaveFavoriteButton} from '../saveFavorite/KXSaveFavoriteButton'
import {KXProductPrice} from './KXProductPrice'
import {SponsoredLabel} from './SponsoredLabel'

type KXPLPProductTileProps = {
  item: ProductRecord
  /** Only called for sponsored products. */
  checkVisible?: (isVisible: boolean, item: ProductRecord) => void
  /**
   * Passed the whole record, not just the id. The image part and the texts are siblings, so one
   * tap doesn't reach both.
   */
  onProductClick: (item: ProductRecord) => void
}

/**
 * Kept outside the component so that each render hands the coupon section the same object.
 */
const sourceInfo = {source: eventValues.PLP, sourceName: eventValues.PLP}

/** Kovex's list tile. Its heart and coupon button are beside the pressable part, not inside it. */
export function KXPLPProductTile({item, checkVisible, onProductClick}: KXPLPProductTileProps) {
  // `adId` has two effects: it shows the sponsored label and, together with `checkVisible`, it
  // switches on the visibility reports.
  const {id, adId} = item
  // A non-empty list adds the coupon section and also cuts the space under the texts from `HD(20)`
  // to `HD(8)`, so both conditions have to stay in step.
  const coupons = getProductCoupons(item)
  // An empty string stands for "no deal" and removes the whole row, icon included.
  const deal = getWeeklyDealsText(item.weeklyDeals)
  // Uses `||`, not `??`, so that an empty name falls back too: with the name '' and the
  // description 'Milk' the tile shows "Milk". With neither, the text is empty.
  const name = decodeHtmlEntities(item.name || item.description || '')
  // The heart is the last child, so it is drawn over the texts it overlaps. Badges use their
  // position after filtering as the key, which keeps two equal badges apart.
  return (
    <InViewPort
      testID="IN_VIEW_TEST_ID"
      disabled={!adId || !checkVisible}
      onChange={isVisible => checkVisible?.(isVisible, item)}
      style={styles.tile}
    >
      {/* Handles taps on the image and the margins. The keyboard and screen readers use the texts. */}
      <Pressable accessible={false} tabIndex={-1} onPress={() => onProductClick(item)} style={styles.left}>
        {item.badge?.filter(hasProductBadge).map((word, place) => (
          <KXProductBadge key={place} badge={word} />
        ))}
        <ProductImage
          testID={`${ProductTileProductImageTestID}:${id}`}
          accessibilityLabel={getLocalizedString('accessibilityLabel.productImage')}
          imageURL={item.images?.[0]?.url}
          styles={styles.picture}
        />
      </Pressable>
      <View testID={`ProductTile:ContentContainer:${id}`} style={styles.content}>
        <Touchable
          testID={`${ProductTileTouchableFeedbackTestID}:${id}`}
          onPress={() => onProductClick(item)}
          style={[styles.texts, coupons.length > 0 && styles.aboveCoupon]}
        >
          <View style={styles.besideHeart}>
            {adId ? <SponsoredLabel /> : null}
            <KXProductPrice item={item} />
          </View>
          {deal !== '' && (
            <View style={styles.deal}>
              <Icons.WeeklyDealsLarge width={19} height={24} />
              <Text numberOfLines={1} style={styles.dealText}>
                {deal}
              </Text>
            </View>
          )}
          <Text
            testID={`${ProductTileProductDescriptionTestID}:${id}`}
            numberOfLines={2}
            style={KXStyle.preset08}
          >
            {name}
          </Text>
          {item.snapEligible && (
            <Text testID={`ProductTile:SnapEligibleTextTestID:${id}`} style={styles.snap}>
              {getLocalizedString('productList.snapEligible')}
            </Text>
          )}
        </Touchable>
        {coupons.length > 0 && (
          <View style={styles.coupon}>
            <CouponSection coupons={coupons} product={item} sourceInfo={sourceInfo} />
          </View>
        )}
      </View>
      {isKXApp() && (
        <View style={styles.heart}>
          <KXSaveFavoriteButton productData={item} pageName={favoriteEventPageName.PLP} />
        </View>
      )}
    </InViewPort>
  )
}

/**
 * The heart is positioned absolutely and takes no room in the row. `besideHeart` therefore adds
 * `WD(28)` to the right padding that `texts` already has, to keep the price clear of it. Changes
 * to the heart's size or place need a matching change there. The picture has a fixed size, while
 * the paddings around it scale.
 */
const styles = StyleSheet.create({
  tile: {flexDirection: 'row', backgroundColor: readColor(Core.white)},
  // As wide as the widest badge. Grows with larger font sizes.
  left: {
    gap: HD(4),
    minWidth: WD(161),
    padding: WD(20),
    paddingRight: WD(16),
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
  picture: {alignSelf: 'center', width: 96, height: 96},
  content: {flex: 1},
  texts: {flexGrow: 1, gap: HD(4), paddingVertical: HD(20), paddingRight: WD(20)},
  aboveCoupon: {paddingBottom: HD(8)},
  coupon: {paddingRight: WD(20), paddingBottom: HD(20)},
  besideHeart: {paddingRight: WD(28)},
  deal: {flexDirection: 'row', alignItems: 'center', gap: WD(6)},
  dealText: {...KXStyle.preset08_bold, flexShrink: 1, color: readColor(Core.Support.sale)},
  snap: {...KXStyle.preset09_bold, color: readColor(Core.Support.success)},
  heart: {position: 'absolute', top: HD(5), right: WD(5)},
})

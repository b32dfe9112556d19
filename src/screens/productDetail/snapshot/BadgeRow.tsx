/*
 * Renders a product's badges in one row, in one of two ways depending on the brand. Where
 * isAppZV() holds, the product's own list decides the order, and a shared renderer draws each
 * word. Otherwise a fixed table of words and elements decides both which badges appear and in what
 * order, and the SKU closes the row.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {
  BestSellerBadge,
  Clearance,
  NewBadge,
  Sale,
  TavloCoupon,
  TrendingBadge,
} from '@/components/organisms/productInfo/badges'
import {hasBadgeZV, renderBadgesZV} from '@/components/organisms/productInfo/renderBadgesZV'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import type {ProductDetailRecord} from '@/types/product'
import {
  BESTSELLER_COUPON,
  CLEARANCE,
  NEW_COUPON,
  SALE,
  TAVLO_COUPON,
  TRENDING_COUPON,
} from '@/utils/constants/catalogue'
import {getSkuFromProductId} from '@/utils/products'

/** In display order, whatever the order of the product's `badges`. */
const kovexBadges: [word: string, badge: ReactNode][] = [
  [CLEARANCE, <Clearance key={CLEARANCE} />],
  [SALE, <Sale key={SALE} />],
  [TAVLO_COUPON, <TavloCoupon key={TAVLO_COUPON} isFromPDP />],
  [NEW_COUPON, <NewBadge key={NEW_COUPON} />],
  [BESTSELLER_COUPON, <BestSellerBadge key={BESTSELLER_COUPON} />],
  [TRENDING_COUPON, <TrendingBadge key={TRENDING_COUPON} />],
]

/** The badges, and on Kovex the SKU after them. */
export function BadgeRow({data: {id, badges}}: {data: ProductDetailRecord}) {
  // An empty list passes this check, so the SKU is still shown without badges; a missing list
  // hides the whole row.
  if (!badges) return null
  if (isAppZV()) {
    // A Set keeps the first occurrence, so [A, B, A] gives A, B. Unsupported words are dropped
    // before the length is checked, so they can't leave an empty row.
    const words = [...new Set(badges)].filter(hasBadgeZV)
    // The comparison yields false, which renders nothing. A bare length would yield 0, which React
    // Native can't render outside a Text.
    return words.length > 0 && <View style={styles.row}>{words.map(renderBadgesZV)}</View>
  }

  const sku = getSkuFromProductId(id)
  return (
    <View style={styles.row}>
      {kovexBadges.filter(([word]) => badges.includes(word)).map(([, badge]) => badge)}
      <Text
        accessibilityLabel={`${getLocalizedString('accessibilityLabel.productSku')}${sku}`}
        style={styles.sku}
      >
        {`${getLocalizedString('productDetail.sku')}: ${sku}`}
      </Text>
    </View>
  )
}

/**
 * The auto margin pushes the SKU to the right end of its line, also when it wraps below the
 * badges.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: WD(8)},
  sku: {...KXStyle.preset09, marginLeft: 'auto', color: readColor(Core.Neutral.n70)},
})

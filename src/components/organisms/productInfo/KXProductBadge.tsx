/*
 * Finds the known badge words inside a text and draws a pill for each. The brand decides which
 * words count: the Zolvane app knows two, the other app six.
 */
import {StyleSheet, View} from 'react-native'
import {HD, WD} from '@/components/tokens/scaling'
import {isAppZV} from '@/config/brand'
import {
  BESTSELLER_COUPON,
  CLEARANCE,
  NEW_COUPON,
  SALE,
  TAVLO_COUPON,
  TRENDING_COUPON,
} from '@/utils/constants/catalogue'
import {BestSellerBadge, Clearance, NewBadge, Sale, TavloCoupon, TrendingBadge} from './badges'

const pillsOfBothBrands = [CLEARANCE, SALE]
const pillsOfKovex = [...pillsOfBothBrands, TAVLO_COUPON, NEW_COUPON, BESTSELLER_COUPON, TRENDING_COUPON]

/**
 * This is a case-sensitive substring search, so one text can yield several pills.
 * `hasProductBadge` and the component both use it, which keeps the filter and the drawing in
 * agreement.
 */
const pillsOf = (badge: string) =>
  (isAppZV() ? pillsOfBothBrands : pillsOfKovex).filter(word => badge.includes(word))

/** Whether `KXProductBadge` has a badge for this word. */
export const hasProductBadge = (badge: string) => pillsOf(badge).length > 0

/** Shows a badge for each known word in the text. Without any, the empty row keeps its height. */
export function KXProductBadge({badge = ''}: {badge?: string}) {
  // The pills follow the order of the lines below, not the order of the words in the text.
  const pills = pillsOf(badge)
  return (
    <View style={styles.row}>
      {pills.includes(CLEARANCE) && <Clearance />}
      {pills.includes(SALE) && <Sale />}
      {pills.includes(TAVLO_COUPON) && <TavloCoupon isFromPDP />}
      {pills.includes(NEW_COUPON) && <NewBadge />}
      {pills.includes(BESTSELLER_COUPON) && <BestSellerBadge />}
      {pills.includes(TRENDING_COUPON) && <TrendingBadge />}
    </View>
  )
}

const styles = StyleSheet.create({row: {flexDirection: 'row', gap: WD(4), height: HD(20)}})

/*
 * Shows a product's price in two layouts, one for each brand. Both take the status from
 * getPriceStatus and share the same message component, but the rules differ. The first view shows
 * either the price or the message, while the second can show both, since its price depends on the
 * record and its message on a stored preferred store.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {ProductDetailPrice} from '@/components/organisms/productInfo/ProductDetailPrice'
import {getPriceStatus, priceStatusType} from '@/components/organisms/productInfo/priceStatus'
import {ShowAlternativeToPriceMessaging} from '@/components/organisms/productInfo/ShowAlternativeToPriceMessaging'
import {WeeklyDealsTag} from '@/components/organisms/productInfo/WeeklyDealsTag'
import {HD, WD} from '@/components/tokens/scaling'
import {usePreferredStore} from '@/hooks/useStored'
import type {ProductDetailRecord} from '@/types/product'

type Props = {data: ProductDetailRecord}

/** The price with the weekly deal, or the reason why there is no price. */
export function KXPriceView({data}: Props) {
  const status = getPriceStatus(data)
  // An in-store-only product gets the message even if its record has a price.
  if (!data.price || status === priceStatusType.IN_STORE_ONLY) {
    return <ShowAlternativeToPriceMessaging status={status} />
  }
  return (
    <View style={styles.kovexRow}>
      <ProductDetailPrice data={data} />
      <WeeklyDealsTag weeklyDealsData={data.weeklyDeals} containerStyles={styles.deal} />
    </View>
  )
}

/** The price, below it the status at the shopper's store, and the heart button beside both. */
export function ZVPriceView({data, heart}: Props & {heart: ReactNode}) {
  // Without a preferred store the status message is left out; the price doesn't depend on it.
  const store = usePreferredStore()
  return (
    <View style={styles.zolvaneRow}>
      <View style={styles.price}>
        {data.price && <ProductDetailPrice data={data} />}
        {store && <ShowAlternativeToPriceMessaging status={getPriceStatus(data)} />}
      </View>
      <View style={styles.heart}>{heart}</View>
    </View>
  )
}

/**
 * Price and heart share the width 7 to 1, so a row of 320 gives them 280 and 40. The heart stays
 * in place when there is no price, because the price column is rendered even if empty.
 */
const styles = StyleSheet.create({
  kovexRow: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: WD(16), rowGap: HD(4)},
  deal: {alignSelf: 'center'},
  zolvaneRow: {flexDirection: 'row', alignItems: 'center'},
  price: {flex: 7},
  heart: {flex: 1, alignItems: 'flex-end'},
})

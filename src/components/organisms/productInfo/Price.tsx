import {StyleSheet, View} from 'react-native'
import {WD} from '@/components/tokens/scaling'
import type {ProductRecord} from '@/types/product'
import {checkProductStockStatus} from '@/utils/products'
import {ListPrice} from './ListPrice'
import {PrizeOfProduct} from './PrizeOfProduct'
import {getPriceStatus} from './priceStatus'
import {ShowAlternativeToPriceMessaging} from './ShowAlternativeToPriceMessaging'

type PriceProps = {
  item: Pick<ProductRecord, 'id' | 'price' | 'stockStatus'>
  /** Overrides the item's own price status. */
  dataStockStatus?: string
  /** Lets the "Was" line wrap below the price. */
  isCardView?: boolean
}

/** The price of a tile with its "Was" line, or the reason why there is none. */
export function Price({item, dataStockStatus, isCardView = false}: PriceProps) {
  const status = dataStockStatus ?? getPriceStatus(item)
  if (!checkProductStockStatus(status, item)) {
    return (
      <View accessible>
        <ShowAlternativeToPriceMessaging status={status} />
      </View>
    )
  }
  if (!item.price) return null
  return (
    <View style={[styles.row, isCardView && styles.wrapping]}>
      <View accessible style={styles.price}>
        <PrizeOfProduct data={item} />
      </View>
      {Boolean(item.price.salePrice && item.price.listPrice) && (
        <View accessible style={styles.was}>
          <ListPrice data={item} />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'flex-end', columnGap: WD(8)},
  wrapping: {flexWrap: 'wrap'},
  price: {maxWidth: '100%'},
  was: {flexShrink: 1, paddingBottom: 3},
})

/*
 * Picks the amount a shopper pays and hands it to `LargePrice`, followed by an "each" label unless
 * the caller hides it. It draws nothing when there is no usable number.
 */
import {StyleSheet, View} from 'react-native'
import {Text} from '@/components/text/Text'
import {WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import type {ProductRecord} from '@/types/product'
import {currencyType} from '@/utils/formats'
import {LargePrice} from './LargePrice'
import {isWasPriceAvailable} from './priceTexts'
import {ProductTileEachTextTestID} from './testIds'

type PrizeOfProductProps = {
  data: Pick<ProductRecord, 'id' | 'price'>
  /** Hides "each". */
  isFromBrandedList?: boolean
}

/** The price line of a tile: the sale price or, without one, the list price. */
export function PrizeOfProduct({data, isFromBrandedList = false}: PrizeOfProductProps) {
  const {currency, listPrice, salePrice} = data.price ?? {}
  // A sale price of 0 counts as none, so 0 with a list price of 5 gives 5. The `NaN` fallback is
  // needed for null, which `Number` would turn into 0 and show as a free product.
  const amount = Number((salePrice || listPrice) ?? Number.NaN)
  if (Number.isNaN(amount)) return null
  const each = getLocalizedString('productListTilesText.eachLabel')
  // `LargePrice` expects two decimals, so 3.5 is passed on as "3.50". The sale colour depends on
  // both prices, through `isWasPriceAvailable`, and not on the sale price alone.
  return (
    <View style={styles.row}>
      <LargePrice
        price={amount.toFixed(2)}
        symbol={currencyType(currency)}
        spokenSymbol={`${currency ?? ''}Dollar`}
        isSale={isWasPriceAvailable(listPrice, salePrice)}
        productId={data.id}
      />
      {!isFromBrandedList && (
        <Text testID={`${ProductTileEachTextTestID}:${data.id}`} style={styles.each}>
          {each}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', columnGap: WD(4)},
  each: {...KXStyle.preset07, paddingBottom: 2},
})

/*
 * Lays out ad products in one wrapping container, as half-width cards for the current ad and as
 * full-width items for any other. A press on a card goes through `onClickProduct` to
 * `openProduct`, which reports the click and then navigates. Full-width items get no press handler
 * from here. Dividing lines are drawn by the cells, so they depend on a product's position in the
 * list.
 */
import {StyleSheet, View} from 'react-native'
import {RowBoundary} from '@/components/layout/RowBoundary'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {useNavigation} from '@/hooks/useNavigation'
import type {Navigation} from '@/types/routes'
import type {AdProductRecord} from '@/types/weeklyAd'
import {eventName, eventValues} from '@/utils/analyticsNames'
import {AirshipURL} from '@/utils/appLinks'
import {GAManager} from '@/utils/GAManager'
import {navigateToPage} from '@/utils/linkRouter'
import {AdsBooksProductComponent} from '../AdsBooksProductComponent'
import {badgesOf} from '../adProductParts'
import {WeeklyAdsProductComponent} from './WeeklyAdsProductComponent'

/**
 * The click is reported before the check for a product ID, so a product without one is still
 * counted although no page opens.
 */
const openProduct = (navigation: Navigation, {id, productId, description}: AdProductRecord) => {
  GAManager.trackEvent(eventName.PRODUCT_CLICKS, {
    event_parameter15: String(id),
    event_parameter10: eventValues.WEEKLY_ADS,
    product_name: description,
  })
  if (!productId) return
  // Encoding keeps characters such as "/" or "?" in an ID from changing the structure of the link.
  navigateToPage(`${AirshipURL.PRODUCT_DETAIL_PAGE}${encodeURIComponent(productId)}`, {source: navigation})
}

/** The current ad's products as cards in two columns, any other's as rows. */
export function AdsAndBooksProductList({
  products,
  isCurrentAd,
}: {
  products: AdProductRecord[]
  isCurrentAd: boolean
}) {
  const navigation = useNavigation()
  const onClickProduct = (product: AdProductRecord) => openProduct(navigation, product)
  const columns = isCurrentAd ? 2 : 1
  // The products that share a row with `index`. With two columns, index 3 gives 3 - 1 = 2, so the
  // row holds products 2 and 3. An odd last product gets a row of one. If one card of the row has
  // several badges, both reserve the space, which keeps their images level.
  const rowOf = (index: number) => products.slice(index - (index % columns)).slice(0, columns)
  return (
    <View testID="AdsAndBooksProductList: ListTestID" style={styles.list}>
      {products.map((product, index) => (
        <View
          key={product.id}
          style={[
            isCurrentAd ? styles.half : styles.whole,
            isCurrentAd && index % 2 === 0 && styles.lineAtRight,
            Math.floor(index / columns) < Math.ceil(products.length / columns) - 1 && styles.lineBelow,
          ]}
        >
          <RowBoundary item={product}>
            {isCurrentAd ? (
              <WeeklyAdsProductComponent
                product={product}
                hasManyBadges={rowOf(index).some(card => badgesOf(card).length > 1)}
                onClickProduct={onClickProduct}
              />
            ) : (
              <AdsBooksProductComponent product={product} />
            )}
          </RowBoundary>
        </View>
      ))}
    </View>
  )
}

const line = readColor(Core.Neutral.n20)

const styles = StyleSheet.create({
  list: {flexDirection: 'row', flexWrap: 'wrap'},
  whole: {width: '100%'},
  half: {width: '50%'},
  lineAtRight: {borderRightWidth: WD(1), borderColor: line},
  lineBelow: {borderBottomWidth: HD(1), borderColor: line},
})

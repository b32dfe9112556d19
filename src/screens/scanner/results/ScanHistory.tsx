/*
 * Lists past scans in a titled section with a button that clears them. `ScanHistory` turns the
 * hook's list and loading flag into tiles, a loader or an empty message, and `PastScans` picks the
 * tile for each scan and reports views and clicks. Clearing goes to the stored history, not to
 * state in these components, and the list is derived from that storage by `useScanHistoryList`.
 */
import {StyleSheet, View} from 'react-native'
import KXButton from '@/components/buttons/KXButton'
import {RowBoundary} from '@/components/layout/RowBoundary'
import {KXLoader} from '@/components/loader/KXLoader'
import {AvailableCoupons} from '@/components/organisms/couponTiles/AvailableCoupons'
import {hasProductPage} from '@/components/organisms/productInfo/productOffers'
import {KXPLPProductTile} from '@/components/organisms/productList/KXPLPProductTile'
import {ListSeparator} from '@/components/organisms/productList/ListSeparator'
import {useListReports} from '@/components/organisms/productList/useListReports'
import {ZVProductTile} from '@/components/organisms/productList/ZVProductTile'
import {useFavorites} from '@/components/organisms/saveFavorite/useFavorites'
import {Text} from '@/components/text/Text'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import type {ProductRecord} from '@/types/product'
import RouteNames from '@/utils/routeNames'
import {clearScanHistory} from '../storedScans'
import {ResultSection} from './ResultSection'
import {type PastScan, useScanHistoryList} from './useScanHistoryList'

export function ScanHistory() {
  // `historyList` is empty while `loading` is true, so exactly one of the three branches below
  // renders: tiles, loader or message. An empty list alone doesn't mean an empty history, which is
  // why the message also checks `loading`.
  const {historyList, loading} = useScanHistoryList()
  const clear = getLocalizedString('scanProduct.clearHistory')
  // Passed as the section's action whatever the list holds, so it is also there during loading and
  // beside the empty message.
  const clearButton = (
    <KXButton
      accessibilityLabel={clear}
      onPress={clearScanHistory}
      size="small"
      style={styles.clear}
      testID="KXScanHistoryComponent:ClearButton"
      textStyle={isAppZV() ? styles.clearZV : KXStyle.preset08_bold}
      title={clear}
      type="emphasisLink"
    />
  )
  return (
    <ResultSection
      title={getLocalizedString('scanProduct.scanHistory')}
      titleTestID="KXScanHistoryComponent:ScanHistoryText"
      action={clearButton}
    >
      {historyList.length > 0 && <PastScans scans={historyList} />}
      {loading && <KXLoader style={styles.loader} />}
      {!loading && historyList.length === 0 && (
        <Text style={styles.empty} testID="KXScanHistoryComponent:NoItemText">
          {getLocalizedString('scanProduct.noItemText')}
        </Text>
      )}
    </ResultSection>
  )
}

/** At most ten of the product lists' tiles, without a virtualized list, because the sheet itself scrolls. */
function PastScans({scans}: {scans: PastScan[]}) {
  const navigation = useNavigation()
  const {renderFavoriteCTA, renderLoginAlert, renderMaxFavoriteAlert} = useFavorites()
  // Unwraps each scan to its bare product or coupon, in the same order as the rows, for the list
  // reports. `PastScan` has no type tag, so the present property tells the two apart.
  const items = scans.map(scan => ('product' in scan ? scan.product : scan.coupon))
  const {checkVisible, reportClick} = useListReports({items, title: '', keyword: ''})

  // The click is reported before the page check, so pressing a product without a page still counts
  // as a click but opens nothing.
  const onProductClick = (product: ProductRecord) => {
    reportClick(product)
    if (hasProductPage(product)) navigation.navigate(RouteNames.productDetail, {productId: product.id})
  }

  // The early return for coupons narrows the union, so `scan.product` is certain to exist below
  // it. Coupon tiles get neither `onProductClick` nor `checkVisible` from here.
  const renderScan = (scan: PastScan) => {
    if ('coupon' in scan) {
      return (
        <View style={styles.coupon}>
          <AvailableCoupons couponDetail={scan.coupon} isSingleCoupon whiteButton />
        </View>
      )
    }
    const tile = {item: scan.product, onProductClick, checkVisible}
    return isAppZV() ? (
      <ZVProductTile {...tile} heart={renderFavoriteCTA(scan.product)} />
    ) : (
      <KXPLPProductTile {...tile} />
    )
  }

  // The two favorite alerts are rendered once, after the rows, rather than once per tile. They are
  // limited to the same app check as the hearts from `renderFavoriteCTA`, which share their
  // `useFavorites` call.
  return (
    <>
      {scans.map(scan => (
        <RowBoundary key={scan.id} item={scan}>
          <ListSeparator />
          {renderScan(scan)}
        </RowBoundary>
      ))}
      {isAppZV() && renderLoginAlert()}
      {isAppZV() && renderMaxFavoriteAlert()}
    </>
  )
}

/**
 * The negative margin on `clear` lets the button reach WD(10) into the WD(20) side padding of the
 * section's header.
 */
const styles = StyleSheet.create({
  clear: {marginRight: -WD(10)},
  clearZV: {...KXStyle.preset08, textDecorationLine: 'none'},
  loader: {alignItems: 'center', paddingVertical: HD(12)},
  empty: {...KXStyle.preset07_bold, paddingVertical: HD(8), paddingHorizontal: WD(20), textAlign: 'center'},
  coupon: {paddingVertical: HD(16), paddingHorizontal: WD(20)},
})

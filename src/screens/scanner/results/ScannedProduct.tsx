/*
 * Shows a scanned product in one of two layouts, chosen by whether a verdict is given. With a
 * verdict, an outcome header comes first and the coupons below the product are those the verdict
 * carries. Without one, `Offers` asks `useProductOffers` for coupons and recommendations. `Offers`
 * is mounted only in that second case, so a checked product doesn't start those requests here.
 */
import {StyleSheet, View} from 'react-native'
import {RowBoundary} from '@/components/layout/RowBoundary'
import {AvailableCoupons} from '@/components/organisms/couponTiles/AvailableCoupons'
import {Text} from '@/components/text/Text'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {CouponListType} from '@/localStorage/constants'
import type {CouponRecord} from '@/types/coupon'
import type {ScannedProductRecord} from '../productRecord'
import type {Verdict} from '../useQualifyCheck'
import {NoAvailableCoupons} from './NoAvailableCoupons'
import {RenderCustomerAlsoBoughtProducts, RenderProductDetails} from './productTiles'
import {ResultSection} from './ResultSection'
import {useProductOffers} from './useProductOffers'

type ScannedProductProps = {
  productData: ScannedProductRecord
  /** Defined only if the product was checked against a coupon. */
  verdict?: Verdict
  /**
   * Reaches a button only when the product doesn't qualify and the verdict has no coupons; the
   * other layouts don't use it.
   */
  onScanAgain: () => void
}

export function ScannedProduct({productData, verdict, onScanAgain}: ScannedProductProps) {
  return (
    <>
      {verdict && <VerdictHeader qualifies={verdict.doesProductQualify} />}
      <RenderProductDetails productData={productData} />
      {verdict ? (
        <QualifyingCoupons {...verdict} onScanAgain={onScanAgain} />
      ) : (
        <Offers product={productData} />
      )}
    </>
  )
}

/**
 * The `alert` role lets screen readers announce the outcome when it appears, without the user
 * having to find it.
 */
const VerdictHeader = ({qualifies}: {qualifies: boolean}) => (
  <View accessibilityRole="alert" style={styles.verdict}>
    <Text style={KXStyle.preset06_bold}>
      {getLocalizedString(
        qualifies ? 'scannedProduct.productQualifiesHeader' : 'scannedProduct.productDoesNotQualifyHeader',
      )}
    </Text>
    <Text style={KXStyle.preset08}>
      {getLocalizedString(
        qualifies ? 'scannedProduct.productQualifiesBody' : 'scannedProduct.productDoesNotQualifyBody',
      )}
    </Text>
  </View>
)

/**
 * Chooses by both verdict fields. A product that doesn't qualify and has 0 coupons gets the
 * message with the scan-again action. One that doesn't qualify but has 2 coupons skips that return
 * and lists both as other available coupons. A qualifying product gets the scanned-coupon title.
 */
function QualifyingCoupons({
  doesProductQualify,
  qualifyingCoupons,
  onScanAgain,
}: Verdict & {onScanAgain: () => void}) {
  // No title is passed, so the section adds only its band above the message.
  if (!doesProductQualify && qualifyingCoupons.length === 0) {
    return (
      <ResultSection>
        <NoAvailableCoupons onScanAgain={onScanAgain} />
      </ResultSection>
    )
  }
  const title = getLocalizedString(
    doesProductQualify ? 'scannedProduct.scannedCoupon' : 'scannedProduct.otherCouponsAvailable',
  )
  return (
    <ResultSection title={title}>
      <Coupons coupons={qualifyingCoupons} listType="" />
    </ResultSection>
  )
}

function Offers({product}: {product: ScannedProductRecord}) {
  // The coupon section is left out when empty, but the recommendation section is always rendered.
  // With 2 coupons and 0 recommendations, the coupons are followed by a closing band without a
  // header; with none of either, a single band remains under the product.
  const {coupons, recommended} = useProductOffers(product)
  // An empty section renders only its grey band, and two bands in a row would look like a bug.
  return (
    <>
      {coupons.length > 0 && (
        <ResultSection title={getLocalizedString('scannedProduct.availableCoupons')}>
          <Coupons coupons={coupons} listType={CouponListType.COUPONS_BY_UPC_LIST} />
        </ResultSection>
      )}
      <ResultSection
        title={recommended.length > 0 ? getLocalizedString('scannedProduct.customerAlsoBought') : ''}
      >
        {recommended.map(item => (
          <RowBoundary key={item.id} item={item}>
            <RenderCustomerAlsoBoughtProducts item={item} />
          </RowBoundary>
        ))}
      </ResultSection>
    </>
  )
}

/**
 * `index` restarts at 0 for each list, and `listType` tells the tile which list it belongs to.
 * Verdict coupons pass an empty type, while coupons requested by product code pass
 * `COUPONS_BY_UPC_LIST`.
 */
const Coupons = ({coupons, listType}: {coupons: CouponRecord[]; listType: string}) => (
  <View style={styles.coupons}>
    {coupons.map((coupon, index) => (
      <RowBoundary key={coupon.id} item={coupon}>
        <View testID="ScanResult:AvailableCoupon">
          <AvailableCoupons
            couponDetail={coupon}
            couponIndex={index}
            couponListType={listType}
            isSingleCoupon
            whiteButton
          />
        </View>
      </RowBoundary>
    ))}
  </View>
)

const styles = StyleSheet.create({
  verdict: {gap: HD(4), paddingHorizontal: WD(20), paddingBottom: HD(16)},
  coupons: {gap: HD(12), paddingHorizontal: WD(20)},
})

/*
 * Shows one coupon's products under a header. One hook supplies the items with their load state
 * and paging, another the handler that opens a product. The tile list receives both, plus an
 * element to show while it has no items.
 */
import {LoadFailure} from '@/components/layout/LoadFailure'
import {KXLoader} from '@/components/loader/KXLoader'
import {ProductListTile} from '@/components/organisms/productList/ProductListTile'
import {getLocalizedString} from '@/localization/localization'
import type {QualifyingCoupon} from '@/types/routes'
import {ListEnd} from './ListEnd'
import {ListHeader} from './ListHeader'
import {NoProducts} from './NoProducts'
import {pageStyles} from './pageStyles'
import {useListPage} from './useListPage'
import {useQualifyingProducts} from './useQualifyingProducts'

/** The products that one coupon applies to. They can be neither sorted nor filtered. */
export function QualifyingProductList({coupon}: {coupon: QualifyingCoupon}) {
  const {items, isComplete, hasFailed, retry, paging} = useQualifyingProducts(coupon)
  const {onViewProduct} = useListPage({})
  const title = getLocalizedString('tavloCoupon.qualifyingProducts')

  // Failure is tested before completeness, so a failed load offers a retry instead of claiming
  // there are no products. With neither set, the answer is still awaited.
  const renderEmpty = () => {
    if (hasFailed) return <LoadFailure onRetry={retry} />
    return isComplete ? <NoProducts /> : <KXLoader style={pageStyles.loader} />
  }

  // The footer needs at least one item, so paging never appears under an empty state.
  return (
    <>
      <ListHeader title={title} />
      <ProductListTile
        testID="ProductList:List"
        items={items}
        title={title}
        onViewProduct={onViewProduct}
        empty={renderEmpty()}
        footer={items.length > 0 ? <ListEnd {...paging} /> : null}
      />
    </>
  )
}

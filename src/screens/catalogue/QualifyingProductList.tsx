import {ProductListTile} from '../../components/organisms/productList/ProductListTile'
import {getLocalizedString} from '../../localization/localization'
import {ListEnd} from './ListEnd'
import {ListHeader} from './ListHeader'
import {NoProducts} from './NoProducts'
import {useListPage} from './useListPage'
import {useQualifyingProducts} from './useQualifyingProducts'

/** The products that one coupon applies to. They can be neither sorted nor filtered. */
export function QualifyingProductList() {
  const {items, paging} = useQualifyingProducts()
  const {onViewProduct} = useListPage({})
  const title = getLocalizedString('tavloCoupon.qualifyingProducts')
  return (
    <>
      <ListHeader title={title} />
      <ProductListTile
        testID="ProductList:List"
        items={items}
        title={title}
        onViewProduct={onViewProduct}
        empty={<NoProducts />}
        footer={<ListEnd {...paging} />}
      />
    </>
  )
}

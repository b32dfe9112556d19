import type {ComponentProps} from 'react'
import {ListSeparator} from '@/components/organisms/productList/ListSeparator'
import {LoadMore} from '@/components/organisms/productList/LoadMore'
import {isAppZV} from '@/config/brand'
import {SEARCH_PLP_PAGE_SIZE} from '@/utils/constants/catalogue'

/** Rendered after a list's last product. A list with only one page has no paging footer. */
export const ListEnd = (paging: ComponentProps<typeof LoadMore>) => (
  <>
    {isAppZV() && <ListSeparator />}
    {(paging.isLoading || paging.hasMore || paging.count > SEARCH_PLP_PAGE_SIZE) && (
      <LoadMore {...paging} isProducts />
    )}
  </>
)

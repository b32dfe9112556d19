/*
 * Searches products by keyword and filters or by UPC, and fetches trending keywords. All three
 * calls share one repository, and only the product search can end without a request.
 */
import {GET_PRODUCTS_API, PRODUCT_SEARCH_BY_UPC_API, TRENDING_LIST_API} from '@/config/urls'
import {AppRepository} from '@/network/AppRepository'
import type {ProductListResponse, ProductsResponse, SearchPlpPayload} from '@/types/product'
import {couponHeaders} from '@/utils/couponStorage'
import {reportStorePassedOn} from './storePassedOn'

const repository = new AppRepository()

export type ProductsByUpcRequest = {
  upcs?: string | readonly string[]
  includeCoupons?: boolean
  cid?: string
  storeId?: string
  shopperToken?: string
}

/** The query must already be encoded. */
export const getTrendingData = async (encodedQuery: string) =>
  repository.getResponse<{keywords?: string[]}>(TRENDING_LIST_API(encodedQuery))

export const getProducts = async (search: SearchPlpPayload) => {
  // Stops only a keyword that is present but blank, such as '  '. A missing keyword gives
  // undefined, which isn't equal to '', so that search is sent.
  if (search.keyword?.trim() === '') return undefined
  // A null `sortBy` becomes undefined for the headers only; the URL builder gets the search
  // unchanged.
  return repository.getResponse<ProductListResponse>(
    GET_PRODUCTS_API(search),
    couponHeaders({...search, sortBy: search.sortBy ?? undefined}),
  )
}

export const getProductByUPC = async (request: ProductsByUpcRequest) => {
  reportStorePassedOn('getProductByUPC', request.storeId)
  return repository.getResponse<ProductsResponse>(PRODUCT_SEARCH_BY_UPC_API(request), couponHeaders(request))
}

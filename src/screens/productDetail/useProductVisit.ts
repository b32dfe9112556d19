/*
 * Does the bookkeeping of a product page and returns nothing. Gaining focus stores the visit and
 * reports it from the route's parameters alone, so it doesn't wait for the record. The record is
 * reported separately, whenever a new one arrives.
 */
import {useEffect, useEffectEvent} from 'react'
import {isKXApp} from '@/config/brand'
import {useOnFocus} from '@/hooks/useFocus'
import {reportScreen} from '@/hooks/useScreenView'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import type {ProductDetailRecord} from '@/types/product'
import type {ProductDetailRouteParams} from '@/types/routes'
import {screenName} from '@/utils/analyticsNames'
import {EpsilonEvents, sendEventToEpsilon} from '@/utils/epsilon'
import {saveRecentlyViewedProductInStorage} from '@/utils/recentlyViewed'
import {reportViewItem} from './productEvents'

/** Stores and reports each visit of the page and each newly loaded record. */
export const useProductVisit = (params: ProductDetailRouteParams, product?: ProductDetailRecord) => {
  const {productId, category, keyword, parentCategoryName, fromL3Category, l2Category} = params

  useOnFocus(() => {
    LocalStorage.saveItem(StorageKeys.PLPToPDP, true)
    if (isKXApp() && isUserAlreadyLoggedIn() && productId) saveRecentlyViewedProductInStorage(productId)
    reportScreen(screenName.PRODUCT_DETAIL)
    // With fromL3Category, the route's category is the lower level: l2Category "Dairy" and
    // category "Milk" are sent as category and subCategory. Without it, "Milk" is sent as the
    // category.
    sendEventToEpsilon(EpsilonEvents.Product, {
      department: parentCategoryName,
      category: (fromL3Category ? l2Category : category) ?? undefined,
      subCategory: fromL3Category ? (category ?? undefined) : '',
      productId,
    })
  })

  // Keyword and category are read at the time of the report, so a change of them alone reports
  // nothing.
  const onRecord = useEffectEvent((record: ProductDetailRecord) =>
    reportViewItem(record, keyword || category),
  )
  // Compares by reference, so a reload that keeps the same object isn't reported again.
  useEffect(() => {
    if (product) onRecord(product)
  }, [product])
}

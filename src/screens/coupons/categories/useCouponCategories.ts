/*
 * Copies the department list from the store into local state, requests it on mount, requests it
 * again on refocus while the copy is empty, and derives its loading and failure flags from both.
 */
import {useEffect, useState} from 'react'
import {useOnRefocus} from '@/hooks/useFocus'
import {CATEGORY_DATA_CALL} from '@/requests/actions'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'

/** The departments. The old ones stay while the category tree reloads, and if that fails. */
export const useCouponCategories = () => {
  const dispatch = useAppDispatch()
  const latest = useAppSelector(state => state.categoryReducer.couponsCategoryData)
  const dataLoading = useAppSelector(state => state.categoryReducer.dataLoading)
  const [categories, setCategories] = useState(latest ?? [])
  // An empty or missing list is skipped, so the copy survives a reload; the inequality stops the
  // render loop.
  if (latest?.length && latest !== categories) setCategories(latest)
  const [hasAsked, setHasAsked] = useState(false)
  // Until loading has been seen once, an empty list doesn't count as a failure.
  if (dataLoading && !hasAsked) setHasAsked(true)

  useEffect(() => {
    dispatch(CATEGORY_DATA_CALL())
  }, [dispatch])

  useOnRefocus(() => {
    if (categories.length === 0 && !dataLoading) dispatch(CATEGORY_DATA_CALL())
  })

  return {
    categories,
    withCoupons: categories.filter(({isCouponMapped}) => isCouponMapped),
    isLoading: dataLoading && categories.length === 0,
    hasFailed: hasAsked && !dataLoading && categories.length === 0,
    load: () => dispatch(CATEGORY_DATA_CALL()),
  }
}

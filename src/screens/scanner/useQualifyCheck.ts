/*
 * Sends a request whenever the looked-up product or the coupon changes, and stores the outcome
 * together with the lookup object it belongs to. Comparing that object with the present lookup
 * tells whether the check is still running or its verdict may be shown.
 */
import {useEffect, useEffectEvent, useState} from 'react'
import {isKXApp} from '@/config/brand'
import {useRequest} from '@/hooks/useRequest'
import {STATUS_CODE} from '@/network/statusCodes'
import {GET_COUPONS_WHEN_PRODUCT_QUALIFY} from '@/requests/actions'
import type {CouponRecord} from '@/types/coupon'
import {displayGenericErrorIfRequired} from '@/utils/alerts'
import type {Lookup} from './codes'

export type Verdict = {doesProductQualify: boolean; qualifyingCoupons: CouponRecord[]}

/** Whether the coupon applies to the product that was looked up. `verdict` is undefined if the check fails. */
export const useQualifyCheck = (lookup: Lookup | undefined, couponId: string | undefined) => {
  const [ended, setEnded] = useState<{lookup?: Lookup; verdict?: Verdict}>({})
  const checked = isKXApp() && couponId && lookup?.kind === 'product' ? lookup : undefined

  const {send} = useRequest(GET_COUPONS_WHEN_PRODUCT_QUALIFY, {
    select: state => state.couponsReducer,
    onReplaced: () => setEnded({lookup}),
    onAnswer: ({qualifyingCouponsError, doesProductQualify, qualifyingCoupons}, {upc}) => {
      // An answer for a code that is no longer being checked is dropped, so that it can't end the
      // present check.
      if (upc !== checked?.code) return
      setEnded({
        lookup,
        verdict: qualifyingCouponsError ? undefined : {doesProductQualify, qualifyingCoupons},
      })
      // A server failure has already shown its alert.
      const {statusCode = 0} = (qualifyingCouponsError ?? {}) as {statusCode?: number}
      // An error without a status code counts as 0 and shows no alert here.
      if (statusCode > 0 && statusCode < STATUS_CODE.SERVER_ERROR) displayGenericErrorIfRequired()
    },
  })

  const check = useEffectEvent(send)
  useEffect(() => {
    if (checked && couponId) check({upc: checked.code, couponId})
  }, [checked, couponId])

  // Compares objects, not codes: a new lookup of the same code hides the old verdict until the new
  // check ends.
  const hasEnded = ended.lookup === checked
  return {
    isChecking: checked !== undefined && !hasEnded,
    verdict: checked && hasEnded ? ended.verdict : undefined,
  }
}

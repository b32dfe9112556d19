import {useEffect, useEffectEvent} from 'react'
import {useStore} from 'react-redux'
import type {StoreState} from '@/slices/reducers'
import type {ClipAction} from '@/types/coupon'

export type ConfirmedClip = {
  couponId: string
  action: ClipAction
  /** The carousel or block that the press came from. */
  sourceName?: string
  isCouponList?: boolean
}

/** Calls `onResult` once for every confirmed clip or unclip in the app, without re-rendering the caller. */
export const useOnClipResult = (onResult: (clip: ConfirmedClip) => void) => {
  const store = useStore<StoreState>()
  const report = useEffectEvent(onResult)

  useEffect(() => {
    let lastId = store.getState().couponsReducer.couponClippedId
    return store.subscribe(() => {
      const {couponClippedId, actionSuccessful, sourceName, isCouponList} = store.getState().couponsReducer
      if (couponClippedId === lastId) return
      lastId = couponClippedId
      if (!couponClippedId || !actionSuccessful) return
      const clip = {couponId: couponClippedId, action: actionSuccessful, sourceName, isCouponList}
      // After the other store subscribers, because a request by the caller would change the slice before they read it.
      queueMicrotask(() => report(clip))
    })
  }, [store])
}

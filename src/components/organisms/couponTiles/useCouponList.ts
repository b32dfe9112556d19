import {useRef, useState} from 'react'
import {useRequest} from '@/hooks/useRequest'
import {GET_COUPONS} from '@/requests/actions'
import type {CouponListRequest} from '@/requests/payloads'
import type {CouponListEntry} from '@/utils/couponStorage'

type ListAction = {type: string} & ((request: CouponListRequest) => {
  type: string
  payload: CouponListRequest
})

type Options = {
  /** One of the request actions that load a coupon list. */
  action?: ListAction
  /** The entries until the first response. */
  initial?: () => CouponListEntry[] | null | undefined
}

type OwnRequest = Pick<CouponListRequest, 'onList'> & {isAnswered: boolean; keepOnFailure: boolean}

/**
 * The caller's own coupon list: requests of other screens change neither its entries nor `loading`. Clips don't change
 * it either, because the buttons read their coupon's state themselves.
 */
export const useCouponList = ({action = GET_COUPONS, initial}: Options = {}) => {
  const [entries, setEntries] = useState<CouponListEntry[]>(() => initial?.() ?? [])
  const [hasEnded, setHasEnded] = useState(false)
  const [failure, setFailure] = useState<{statusCode?: number}>()
  const latest = useRef<OwnRequest>(undefined)

  const {send, isBusy} = useRequest(action, {
    select: state => state.errorReducer.errorCode,
    evenWhenHidden: true,
    onReplaced: () => setHasEnded(true),
    onAnswer: (statusCode, request) => {
      setHasEnded(true)
      const own = latest.current
      const hasFailed = own && own.onList === request.onList && !own.isAnswered
      if (hasFailed) setFailure({statusCode})
      if (hasFailed && !own.keepOnFailure) setEntries([])
    },
  })

  /** The current entries stay until the response arrives. */
  const load = (request: CouponListRequest, {keepOnFailure = true} = {}) => {
    const onList = (list: CouponListEntry[]) => {
      if (latest.current?.onList !== onList) return
      latest.current.isAnswered = true
      setEntries(list)
    }
    latest.current = {onList, isAnswered: false, keepOnFailure}
    setFailure(undefined)
    send({...request, onList})
  }

  return {entries, loading: isBusy, hasEnded, failure, load}
}

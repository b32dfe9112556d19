/*
 * Sends the list request from an effect and copies the answer out of the shared slice into local
 * state, from which the returned values are derived. Two keys steer this: `subject` tells whether
 * the held answer may still be shown, and `trigger`, which contains it, tells when to ask again.
 * The ref `askedFor` keeps the trigger of the last request. It is emptied if the trigger changes
 * while the screen is hidden, so that even a change undone before the next focus leads to a
 * reload.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {useStore} from 'react-redux'
import {getCidValue} from '@/config/configuration'
import {useIsFocused} from '@/hooks/useFocus'
import {useRequest} from '@/hooks/useRequest'
import {usePreferredStore, useStored} from '@/hooks/useStored'
import {GET_SHOPPING_LIST_DETAIL} from '@/requests/actions'
import {resetDeleteFavoriteList, resetRenameFavoriteList} from '@/slices/favorite'
import {useAppSelector} from '@/slices/hooks'
import type {StoreState} from '@/slices/reducers'
import {favoriteProductSelector, getCouponsSelector, shoppingListDetailSelector} from '@/slices/selectors'

type Answer = ReturnType<typeof shoppingListDetailSelector>

/**
 * The products of one list, reloaded whenever a favourite or a clipped coupon changes. A hidden screen reloads them
 * when it gains focus. The slice only holds one list for all screens, so each caller keeps its own response. While
 * `loading`, the last response stays unless the list, the sort or the shopper has changed.
 */
export const useShoppingListDetail = (favoriteId: string, sortBy: string, excludeCoupons: boolean) => {
  const store = useStore<StoreState>()
  const isFocused = useIsFocused()
  const cid = useStored(getCidValue)
  const storeId = usePreferredStore()?.storeId ?? ''
  const hasSaved = useAppSelector(state => favoriteProductSelector(state).favoriteProductSuccess)
  const clippedId = useAppSelector(state => getCouponsSelector(state).couponClippedId)
  const subject = JSON.stringify([favoriteId, sortBy, cid])
  const trigger = JSON.stringify([subject, storeId, hasSaved, clippedId])
  const [held, setHeld] = useState<{subject: string; answer?: Answer; isFresh?: boolean}>({subject})
  // Ignores an answer held for another subject in the very render in which the subject changes,
  // before the effect has run.
  const answer = held.subject === subject ? held.answer : undefined
  const askedFor = useRef<string>(undefined)

  const {send, isBusy} = useRequest(GET_SHOPPING_LIST_DETAIL, {
    select: shoppingListDetailSelector,
    evenWhenHidden: true,
    onAnswer: fresh => setHeld(last => ({...last, answer: fresh, isFresh: true})),
  })

  const refresh = useEffectEvent((wanted: string) => {
    const slice = shoppingListDetailSelector(store.getState())
    // Skips a repeated run while the request is pending or the slice still holds this caller's own
    // answer. Once another screen has put a different answer there, regaining focus asks again.
    if (askedFor.current === wanted && (isBusy || slice === answer)) return
    askedFor.current = wanted
    store.dispatch(resetRenameFavoriteList())
    store.dispatch(resetDeleteFavoriteList())
    // Leaves out `isFresh`, so `loading` is true until the new answer arrives. After a change of
    // subject `answer` is already undefined, so the old list's products aren't carried over.
    setHeld({subject, answer})
    send({favoriteId, sortBy, excludeCoupons, storeId, cid})
  })
  useEffect(() => {
    if (isFocused) refresh(trigger)
    else if (askedFor.current !== trigger) askedFor.current = undefined
  }, [isFocused, trigger])

  const record = answer?.shoppingListDetailContentData
  const shoppingListData = record?.products?.filter(product => product?.id) ?? []
  return {
    shoppingListData,
    record,
    loading: !answer || !held.isFresh,
    hasFailed: answer !== undefined && !answer.shoppingListDetailContentSuccess,
    isWeeklyDeals: shoppingListData.some(({weeklyDeals}) => weeklyDeals?.length),
    defaultList: {name: record?.name, favoriteId: record?.favoriteId},
  }
}

/*
 * Sends the requests behind the home screen on three occasions: at mount and each new refresh
 * count, when the customer changes, and when the app returns to the foreground. Small fetch
 * functions hold the conditions on brand and login, and the three occasions combine them. The
 * answers go to the store, except for the boosted coupon IDs, which a callback saves in local
 * storage.
 */
import {useEffect, useEffectEvent} from 'react'
import {getListsRequest} from '@/components/organisms/saveFavorite/listsRequest'
import {isKXApp} from '@/config/brand'
import {getCidValue} from '@/config/configuration'
import {isAndroid} from '@/config/device'
import {useOnForeground} from '@/hooks/useOnForeground'
import {useProfile} from '@/hooks/useStored'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {readProfile} from '@/localStorage/profile'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import {
  FETCH_FAVORITE_LISTS_ACTION,
  GET_BOOSTED_COUPONS_CONTENT,
  GET_COUPON_WALLET,
  GET_HOME_CONTENT_API,
  GET_INSTACART_DATA,
  GET_WHATS_NEW_DATA,
} from '@/requests/actions'
import {useAppDispatch} from '@/slices/hooks'
import type {BoostedCouponsContent} from '@/types/content'
import {readContent} from '@/utils/contentDocument'

const storeBoostedIds = ({apiResponse}: {apiResponse: string}) => {
  const content = readContent<BoostedCouponsContent>(apiResponse, {boostedCouponIds: ['id']})
  // A readable document without IDs saves an empty string, which replaces older IDs. An unreadable
  // one leaves the stored value alone.
  if (content) LocalStorage.saveItem(StorageKeys.BOOSTED_COUPON_IDS, content.boostedCouponIds ?? '')
}

/** Loads the home screen's data, and data that other screens expect it to have loaded. */
export const useHomeRequests = (refreshCount: number) => {
  const dispatch = useAppDispatch()

  // Kept apart from the home content, so that the Android branch below can send both home requests
  // first.
  const fetchOtherDocuments = () => {
    dispatch(GET_INSTACART_DATA())
    if (isKXApp()) dispatch(GET_WHATS_NEW_DATA())
  }

  const fetchDocuments = () => {
    dispatch(GET_HOME_CONTENT_API())
    fetchOtherDocuments()
  }

  const fetchBoostedCoupons = () => {
    if (isKXApp()) dispatch(GET_BOOSTED_COUPONS_CONTENT({callback: storeBoostedIds}))
  }

  const fetchFavoriteLists = () => {
    // A login alone is not enough, because the profile may have no customer ID yet.
    if (isUserAlreadyLoggedIn() && readProfile()?.cid)
      dispatch(FETCH_FAVORITE_LISTS_ACTION(getListsRequest()))
  }

  const fetchWallet = () => {
    if (isUserAlreadyLoggedIn()) dispatch(GET_COUPON_WALLET({cid: getCidValue()}))
  }

  // The count is not used inside. It is a parameter so that the effect has a reason to list it as
  // a dependency.
  const getContentData = useEffectEvent((_refreshCount: number) => {
    // Android sends each request twice; the second cancels the first. Home goes first, as only five run at a time.
    if (isAndroid()) {
      // In the KX app the order is home, home, Instacart, What's New, Instacart, What's New.
      // Calling `fetchDocuments` twice would put the second home request behind the others.
      dispatch(GET_HOME_CONTENT_API())
      dispatch(GET_HOME_CONTENT_API())
      fetchOtherDocuments()
      fetchOtherDocuments()
    } else fetchDocuments()
    fetchBoostedCoupons()
  })
  useEffect(() => getContentData(refreshCount), [refreshCount])

  // A guest can sign in while the home stays mounted.
  const customerId = useProfile()?.cid
  // The ID only triggers the call. For a guest it is undefined, and the check in
  // `fetchFavoriteLists` then sends nothing.
  const onShopper = useEffectEvent((_customerId?: string) => fetchFavoriteLists())
  useEffect(() => onShopper(customerId), [customerId])

  // Here each document is requested once, on Android too, and this is the only place in the hook
  // that loads the wallet.
  useOnForeground(
    () => {
      fetchDocuments()
      fetchWallet()
      fetchBoostedCoupons()
      fetchFavoriteLists()
    },
    {evenWhenHidden: true},
  )
}

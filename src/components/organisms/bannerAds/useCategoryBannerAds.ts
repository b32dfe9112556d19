/*
 * Loads a category and asks for at most one thin banner while the hook stays mounted. A product
 * list needs the category's answer first, because the loaded name goes into the banner request;
 * other lists ask for the banner at mount with the name they were given. The category is loaded
 * when the screen gains focus, unless the shopper comes back from a product and it is already
 * there.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {useIsFocused} from '@/hooks/useFocus'
import {useNavigation} from '@/hooks/useNavigation'
import {useRequest} from '@/hooks/useRequest'
import {getLocalizedString} from '@/localization/localization'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {GET_BANNER_ADS, PLP_CATEGORY_DATA_CALL, POST_BANNER_ADS_IMPRESSION} from '@/requests/actions'
import {useAppDispatch} from '@/slices/hooks'
import {getPlpCategorySelector} from '@/slices/selectors'
import type {BannerAdSlot} from '@/types/bannerAd'
import type {CategoryRecord} from '@/types/category'
import {BANNER_EVENT_TYPE, BANNER_PLACEMENT, BANNER_TYPE} from '@/utils/constants/bannerAds'
import {CHANNEL_ID} from '@/utils/constants/catalogue'
import RouteNames from '@/utils/routeNames'
import {
  type BannerAdReporter,
  getBannerAdPayload,
  getBannerAdRequest,
  hasBannerAds,
  noteAdForAnalytics,
  openAdLink,
} from './adExchange'

type CategoryPage = {
  plpCategoryId?: string
  category?: {name?: string}
  isComingFromDeepLink?: boolean
  placement: string
}

/** Loads the category of a product or coupon list, and its one thin banner. */
export const useCategoryBannerAds = ({
  plpCategoryId,
  category,
  isComingFromDeepLink,
  placement,
}: CategoryPage) => {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const [bannerData, setBannerData] = useState<BannerAdSlot>()
  const [isBannerAwaited, setIsBannerAwaited] = useState(false)
  const [categoryData, setCategoryData] = useState<Partial<CategoryRecord>>({})
  const [loadedId, setLoadedId] = useState<string>()
  // Set by every answer, even an empty one, while loadedId needs data. Comparing both with the
  // current id tells a failed category from one still loading: after an empty answer the loading
  // state ends, and a retry brings it back through isBusy.
  const [answeredId, setAnsweredId] = useState<string>()
  const hasAskedForBanner = useRef(false)
  const isBelowProduct = useRef(false)
  const reportedIds = useRef(new Set<string>())

  const isProductList = placement === BANNER_PLACEMENT.CATEGORY
  // A coupon list that wasn't opened by a deep link has no id here, so it never requests a
  // category and never counts as loading.
  const categoryId = isProductList || isComingFromDeepLink ? plpCategoryId : undefined

  const requestBanner = (categoryName?: string) => {
    if (hasAskedForBanner.current) return
    // Set before the check for ads, so later category reloads don't ask again, whether or not a
    // request was sent.
    hasAskedForBanner.current = true
    if (!hasBannerAds()) return
    setIsBannerAwaited(true)
    const bannerSlotIds = [{slotId: BANNER_TYPE.THIN_BANNER, maxNumberOfAds: 1}]
    dispatch(
      GET_BANNER_ADS({
        ...getBannerAdRequest({placement, bannerSlotIds, category: categoryName}),
        callback: ({responseData}) => {
          setIsBannerAwaited(false)
          setBannerData(responseData[0])
        },
      }),
    )
  }

  const {send, isBusy} = useRequest(PLP_CATEGORY_DATA_CALL, {
    select: getPlpCategorySelector,
    onAnswer: ({plpCategoryData}, request) => {
      setAnsweredId(request.categoryId)
      // An empty object counts as a failure. The earlier data stays, and the banner isn't asked
      // for until a later answer has data.
      if (Object.keys(plpCategoryData).length === 0) return
      setLoadedId(request.categoryId)
      setCategoryData(plpCategoryData)
      requestBanner(plpCategoryData.name)
    },
  })

  const reloadCategory = () => {
    if (categoryId) send({categoryId, channel: CHANNEL_ID})
  }

  // After going back from a product, a category that is already loaded isn't reloaded. The stored flag alone isn't
  // enough, because it is cleared when the app returns from the background.
  const onShow = useEffectEvent((id: string) => {
    const isBack = isBelowProduct.current || LocalStorage.getItem(StorageKeys.PLPToPDP)
    if (loadedId !== id || !isBack) reloadCategory()
    return () => {
      // Runs when the screen loses focus, when the new top route is already known. If that is a
      // product, the next onShow skips the reload; after any other screen, the stored flag alone
      // decides.
      isBelowProduct.current = navigation.getState()?.routes.at(-1)?.name === RouteNames.productDetail
    }
  })
  useEffect(() => (isFocused && categoryId ? onShow(categoryId) : undefined), [isFocused, categoryId])

  const onMount = useEffectEvent(() => {
    const isAllCoupons = category?.name === getLocalizedString('CouponsCategory.allCoupons')
    // A product list is left out here, because its banner request is made from onAnswer once the
    // name is known.
    if (!isProductList) requestBanner(isAllCoupons ? '' : category?.name)
  })
  useEffect(() => onMount(), [])

  // The ad service gets each ad's first event, whatever its type, and additionally every click.
  const handleBannerAdImpression: BannerAdReporter = (ad, eventType) => {
    const report = () => {
      noteAdForAnalytics(ad.id, placement)
      dispatch(POST_BANNER_ADS_IMPRESSION(getBannerAdPayload(ad, eventType)))
    }
    // View, view, click makes two reports. A click that is the ad's first event makes two as well,
    // one here and one below.
    if (!reportedIds.current.has(ad.id)) report()
    reportedIds.current.add(ad.id)
    if (eventType !== BANNER_EVENT_TYPE.CLICK) return
    report()
    openAdLink(navigation, ad)
  }

  return {
    bannerData,
    isBannerAwaited,
    /** A new object after each successful response. A failed reload keeps it. */
    categoryData,
    /** True until the category has loaded or its request has failed. */
    isCategoryLoading:
      Boolean(categoryId) && loadedId !== categoryId && (isBusy || answeredId !== categoryId),
    reloadCategory,
    handleBannerAdImpression,
    getBannerAdPayload,
  }
}

/*
 * Looks up the coupon of a story once the story is selected, and handles a press on its link. A
 * story with a coupon id counts as having a coupon until the lookup comes back without one. The
 * callback settles the lookup either way, by storing the coupon or by withdrawing its
 * availability.
 */
import {useEffect, useState} from 'react'
import {useNavigation} from '@/hooks/useNavigation'
import type {CouponResult} from '@/normalize/coupons'
import {GET_COUPON_DETAIL} from '@/requests/actions'
import {readShopperToken} from '@/requests/shopperToken'
import {useAppDispatch} from '@/slices/hooks'
import type {WhatsNewItem} from '@/types/content'
import type {CouponListResponse, CouponRecord} from '@/types/coupon'
import {openStoryLink} from './storyLink'

type StoryPage = {item: WhatsNewItem; isSelected: boolean; onPress: (label: string) => void}

export const useWhatsNewCarouselItem = ({item, isSelected, onPress}: StoryPage) => {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const [isCouponAvailable, setIsCouponAvailable] = useState(Boolean(item.couponId))
  const [couponDetails, setCouponDetails] = useState<CouponRecord>()

  const couponId = item.couponId ? String(item.couponId) : undefined
  // Either outcome makes this false, so returning to a story with a settled lookup sends no second
  // request.
  const isCouponDue = isSelected && isCouponAvailable && !couponDetails

  useEffect(() => {
    if (!isCouponDue || !couponId) return
    // Reading the token takes time. If the story is left meanwhile, the cleanup stops the request
    // from being sent; one already sent still delivers its result.
    let isDue = true
    const callback = (result?: CouponResult<CouponListResponse>) => {
      const coupon = result?.isSuccess ? result.responseData.coupons?.[0] : undefined
      if (coupon) setCouponDetails(coupon)
      else setIsCouponAvailable(false)
    }
    readShopperToken().then((shopperToken = '') => {
      if (isDue) dispatch(GET_COUPON_DETAIL({couponId, shopperToken, callback}))
    })
    return () => {
      isDue = false
    }
  }, [dispatch, couponId, isCouponDue])

  const onPressDeepLink = () => {
    onPress(item.ctaTitle ?? '')
    // The carousel closes before the link opens, because going back afterwards could close the
    // page that the link has just opened.
    navigation.goBack()
    if (item.ctaURL) openStoryLink(item.ctaURL)
  }

  return {isCouponAvailable, couponDetails, onPressDeepLink}
}

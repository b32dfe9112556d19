import {useEffect, useEffectEvent} from 'react'
import {KXProductCarouselType} from '../../../components/organisms/productCarousel/carouselTypes'
import {isAppZV} from '../../../config/brand'
import {useStored} from '../../../hooks/useStored'
import type {DayPartEntry, HomeContentBlock} from '../../../types/content'
import {linkName} from '../../../utils/analyticsNames'
import {nativeUrlNavigation} from '../../../utils/callToAction'
import {GAManager} from '../../../utils/GAManager'
import {idsOf} from '../feed/blockFields'
import {useProductsByIds} from './useProductsByIds'
export const PartOfDay = {morning: 'morning', afternoon: 'afternoon', evening: 'evening'} as const

export const getPartOfDay = (hour: number) => {
  if (hour >= 6 && hour < 12) return PartOfDay.morning
  return hour >= 12 && hour < 17 ? PartOfDay.afternoon : PartOfDay.evening
}

export const useDayPartProductCarousel = (block: HomeContentBlock) => {
  // The home stays mounted for hours; the compiler would keep what the clock said at first.
  const part = useStored(() => getPartOfDay(new Date().getHours()))
  const entry = (block[part] ?? {}) as DayPartEntry
  const {products, isLoading, hasEnded, load} = useProductsByIds(isAppZV() ? 'productList' : 'dayPart')
  const hasProducts = idsOf(entry.productList).length > 0

  const request = useEffectEvent((productList: unknown) => {
    if (hasProducts) load(idsOf(productList))
  })
  useEffect(() => request(entry.productList), [entry.productList])

  const onLinkPress = () => {
    GAManager.trackLinkClick(linkName.VIEW_ALL, {event_parameter7: KXProductCarouselType.DAY_PART})
    nativeUrlNavigation(entry)
  }

  return {
    productList: hasProducts ? products : [],
    title: entry.carouselTitle,
    loading: hasProducts && (isLoading || !hasEnded),
    linkText: entry.ctaLabel,
    onLinkPress,
  }
}

/*
 * Picks the part of the day from the clock, takes that part's entry from the block and loads its
 * products through useProductsByIds. A request goes out when the screen is focused and the list
 * differs from the last one requested, or when the audience changes.
 */
import {useEffect, useEffectEvent, useRef} from 'react'
import {KXProductCarouselType} from '@/components/organisms/productCarousel/carouselTypes'
import {isAppZV} from '@/config/brand'
import {useIsFocused} from '@/hooks/useFocus'
import {useNavigation} from '@/hooks/useNavigation'
import {useOnNewAudience} from '@/hooks/useOnNewAudience'
import {useStored} from '@/hooks/useStored'
import {getTimeInZone} from '@/platform/clock'
import type {DayPartEntry, HomeContentBlock} from '@/types/content'
import {linkName} from '@/utils/analyticsNames'
import {nativeUrlNavigation} from '@/utils/callToAction'
import {GAManager} from '@/utils/GAManager'
import {idsOf} from '../feed/blockFields'
import {useProductsByIds} from './useProductsByIds'

export const PartOfDay = {morning: 'morning', afternoon: 'afternoon', evening: 'evening'} as const

/**
 * Expects an hour from 0 to 23. Hour 6 is morning, 12 afternoon and 17 evening; the hours before 6
 * also fall through to evening.
 */
export const getPartOfDay = (hour: number) => {
  if (hour >= 6 && hour < 12) return PartOfDay.morning
  return hour >= 12 && hour < 17 ? PartOfDay.afternoon : PartOfDay.evening
}

export const useDayPartProductCarousel = (block: HomeContentBlock) => {
  const navigation = useNavigation()
  // The home screen stays mounted for hours, and the React Compiler would memoize the first result.
  const part = useStored(() => getPartOfDay(getTimeInZone().hour))
  // A block without an entry for this part gives an empty object, hence no title, no link and no
  // products.
  const entry = (block[part] ?? {}) as DayPartEntry
  const {products, isLoading, hasEnded, load} = useProductsByIds(isAppZV() ? 'productList' : 'dayPart')
  const hasProducts = idsOf(entry.productList).length > 0

  // The list changes each time the app becomes active. A hidden home screen doesn't load it, because Zolvane's request
  // would cancel that of the product list above.
  const isFocused = useIsFocused()
  // The list last requested, compared by reference: returning to the screen with the same array
  // sends nothing, while a new array does, even with equal ids.
  const requested = useRef<unknown>(undefined)
  const request = useEffectEvent((productList: unknown) => {
    if (hasProducts && requested.current !== productList) load(idsOf(productList))
    requested.current = productList
  })
  useEffect(() => {
    if (isFocused) request(entry.productList)
  }, [isFocused, entry.productList])
  // Skips the comparison above, since the same ids have to be asked for again here.
  useOnNewAudience(() => {
    if (hasProducts) load(idsOf(entry.productList))
  })

  const onLinkPress = () => {
    GAManager.trackLinkClick(linkName.VIEW_ALL, {event_parameter7: KXProductCarouselType.DAY_PART})
    nativeUrlNavigation(entry, navigation)
  }

  // Without ids the products of the previous part are hidden, not shown under the new entry.
  // Checking hasEnded covers the time before the first request is sent.
  return {
    productList: hasProducts ? products : [],
    title: entry.carouselTitle,
    loading: hasProducts && (isLoading || !hasEnded),
    linkText: entry.ctaLabel,
    onLinkPress,
  }
}

/*
 * Lays occasion cards out in a row that scrolls sideways. The width of a card depends on how many
 * there are, and scrolling and presses are reported under the occasion driver's block type. A
 * press is counted before nativeUrlNavigation follows the card's link.
 */
import {ScrollView, StyleSheet, View} from 'react-native'
import {useCarouselScrollAnalytics} from '@/components/carousel/scrollAnalytics'
import {getListKeys} from '@/components/lists/listKeys'
import {HD, PAGE_WIDTH, WD} from '@/components/tokens/scaling'
import {useNavigation} from '@/hooks/useNavigation'
import type {OccasionDriverItem} from '@/types/content'
import {HomeBlockType} from '@/types/homeBlocks'
import {eventName} from '@/utils/analyticsNames'
import {nativeUrlNavigation} from '@/utils/callToAction'
import {GAManager} from '@/utils/GAManager'
import {OccasionBanner} from './OccasionBanner'

/** With several cards, part of the next one is visible at the edge. */
const getWidth = (count: number) => PAGE_WIDTH - (count > 1 ? 48 : 40)

export function OccasionCarousalComponent({carouselData}: {carouselData: OccasionDriverItem[]}) {
  const navigation = useNavigation()
  const {trackOnScrollEvent} = useCarouselScrollAnalytics({carouselName: HomeBlockType.OCCASION_DRIVER})
  if (carouselData.length === 0) return null

  // Positions are reported from 1, so the first card sends "1". A missing templateType becomes an
  // empty string, which keeps the word "undefined" out of the report.
  const open = (card: OccasionDriverItem, index: number) => {
    GAManager.trackEvent(eventName.CATEGORY_CAROUSAL_CLICK, {
      event_parameter3: String(index + 1),
      event_parameter4: card.title,
      event_parameter5: card.ctaTitle,
      event_parameter7: `${HomeBlockType.OCCASION_DRIVER} ${card.templateType ?? ''}`,
    })
    nativeUrlNavigation(card, navigation)
  }

  const keys = getListKeys(carouselData)
  // On a page 375 wide a single card gets 335, and several get 327 each. Where WD leaves its
  // numbers unscaled, the second card starts at 20 + 327 + 16 = 363, so 12 of it show.
  return (
    <View style={styles.block} testID="carousel">
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        onScroll={trackOnScrollEvent}
        scrollEventThrottle={30}
        contentContainerStyle={styles.cards}
        testID="OccasionDriver:OccasionDriverList"
      >
        {carouselData.map((card, index) => (
          <OccasionBanner
            key={keys[index]}
            itemData={card}
            itemWidth={getWidth(carouselData.length)}
            onBannerPress={() => open(card, index)}
          />
        ))}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  block: {paddingTop: HD(20)},
  cards: {gap: WD(16), paddingHorizontal: WD(20)},
})

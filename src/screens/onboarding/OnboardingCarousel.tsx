import {useRef, useState} from 'react'
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native'
import {GestureDetector, type PanGesture} from 'react-native-gesture-handler'
import {Carousel, type CarouselPanGesture, type CarouselRef} from 'react-native-reanimated-carousel'
import {Icons} from '../../assets/icons/Icons'
import KXPageIndicator from '../../components/carousel/KXPageIndicator'
import {PageTurner} from '../../components/carousel/PageTurner'
import {usePageDrag} from '../../components/carousel/usePageDrag'
import {Text} from '../../components/text/Text'
import {Core, readColor} from '../../components/tokens/colors'
import {HD, WD} from '../../components/tokens/scaling'
import {KXStyle} from '../../components/tokens/textPresets'
import {BASE_URL} from '../../config/urls'
import {RemoteImage} from '../../platform/RemoteImage'
import type {OnboardingPage} from '../../types/content'
import {isAppZV, isKXApp} from '../../utils/brand'

// `scrollEnabled` alone counts only from the second drawing on.
const switchOff = (ownDrag: CarouselPanGesture) => {
  ;(ownDrag as unknown as PanGesture).enabled(false)
}

/** The pages that introduce the app. The dots follow the finger. */
export function OnboardingCarousel({pages}: {pages: OnboardingPage[]}) {
  const {width} = useWindowDimensions()
  const carousel = useRef<CarouselRef>(null)
  const [current, setCurrent] = useState(0)
  const total = pages.length
  const {drag, offset} = usePageDrag({pageWidth: width, total, loop: false, onSettled: setCurrent})

  const followFinger = (progress: number) => {
    setCurrent(Math.min(Math.max(Math.round(progress), 0), total - 1))
  }

  if (total === 0) return <BrandPage />
  return (
    <View style={styles.carousel} testID="OnBoarding:carousel">
      {total > 1 && <PageTurner carousel={carousel} page={current} total={total} />}
      <GestureDetector gesture={drag} touchAction="pan-y">
        <View style={styles.pages}>
          <Carousel
            ref={carousel}
            data={pages}
            renderItem={({item}) => <Page page={item} />}
            itemSize={width}
            style={[styles.pages, {width}]}
            loop={false}
            scrollEnabled={false}
            onConfigurePanGesture={switchOff}
            scrollOffsetValue={offset}
            onProgressChange={followFinger}
          />
        </View>
      </GestureDetector>
      <View style={styles.dots}>
        <KXPageIndicator index={current} total={total} isOnboarding />
      </View>
    </View>
  )
}

function Page({page: {title, description, imageURL, imageTitle}}: {page: OnboardingPage}) {
  return (
    <View style={styles.page}>
      <View style={[styles.pictures, isKXApp() && styles.picturesKX]}>
        {isKXApp() && imageTitle && (
          <RemoteImage
            source={{uri: BASE_URL + imageTitle}}
            contentFit="contain"
            draggable={false}
            style={styles.titleImage}
          />
        )}
        {imageURL && (
          <RemoteImage
            source={{uri: BASE_URL + imageURL}}
            contentFit="contain"
            contentPosition="bottom"
            draggable={false}
            style={styles.illustration}
          />
        )}
      </View>
      <ScrollView
        bounces={false}
        style={styles.texts}
        contentContainerStyle={isAppZV() ? styles.textsZV : styles.textsKX}
      >
        <Text
          accessibilityLabel={title}
          accessibilityRole="header"
          style={[styles.title, isAppZV() && styles.centred]}
          testID="Onboarding:imageTitleTestId"
        >
          {title}
        </Text>
        <Text
          accessibilityLabel={description}
          style={[styles.description, isAppZV() && styles.centred]}
          testID="Onboarding:illustrationTestId"
        >
          {description}
        </Text>
      </ScrollView>
    </View>
  )
}

/** Stands in for the pages while they are on their way, and when they don't come. */
function BrandPage() {
  const Logo = isAppZV() ? Icons.HeaderIconZV : Icons.HeaderIcon
  return (
    <View style={styles.carousel} testID="OnBoarding:carousel">
      <View style={[styles.pictures, styles.sign, isKXApp() && styles.picturesKX]}>
        <Logo width={WD(96)} height={HD(96)} />
      </View>
    </View>
  )
}

// On the smallest phones a picture of the server just fits the page's width.
const picturesHeight = '56%'
const dotsHeight = HD(48)

const styles = StyleSheet.create({
  carousel: {flex: 1},
  pages: {height: '100%'},
  page: {flex: 1},
  pictures: {height: picturesHeight, alignItems: 'center', justifyContent: 'flex-end'},
  sign: {justifyContent: 'center'},
  picturesKX: {backgroundColor: readColor(Core.Primary.p10)},
  titleImage: {width: '50%', height: '10%'},
  illustration: {width: '100%', height: '86%'},
  dots: {position: 'absolute', top: picturesHeight, right: 0, left: 0, pointerEvents: 'none'},
  texts: {flex: 1, marginTop: dotsHeight},
  textsKX: {paddingHorizontal: WD(20), paddingBottom: HD(12), gap: HD(8)},
  textsZV: {paddingHorizontal: WD(20), paddingTop: HD(20), paddingBottom: HD(12), gap: HD(8)},
  title: KXStyle.preset07_bold,
  description: KXStyle.preset08,
  centred: {textAlign: 'center'},
})

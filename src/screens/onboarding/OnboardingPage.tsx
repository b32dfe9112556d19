/*
 * Draws the parts of the onboarding screen: a page with pictures above its texts, the dots that
 * lie over a row of pages, and a logo page for when there are no pages to show. They share one
 * height for the upper area, 56% of the parent: the dots are placed absolutely at that offset, and
 * the texts start below a gap as high as the dots. The dots therefore belong beside the pages, in
 * a parent as high as a page. The brand decides the logo, the tint, the title picture and the
 * alignment of the texts.
 */
import {ScrollView, StyleSheet, View} from 'react-native'
import {HeaderIcon, HeaderIconZV} from '@/assets/icons/logos'
import KXPageIndicator from '@/components/carousel/KXPageIndicator'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV, isKXApp} from '@/config/brand'
import {BASE_URL} from '@/config/urls'
import {RemoteImage} from '@/platform/RemoteImage'
import type {OnboardingPage as PageContent} from '@/types/content'

/** One of the pages that introduce the app. */
export function OnboardingPage({page: {title, description, imageURL, imageTitle}}: {page: PageContent}) {
  // Picture paths are appended to BASE_URL, and a missing path leaves its picture out. The title
  // picture takes 10% of the upper area and the illustration 86%, so both fit with 4% to spare,
  // pushed down towards the dots.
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

/** Positioned at the lower edge of the pictures. */
export function OnboardingDots({page, total}: {page: number; total: number}) {
  // The page counts from zero. Touches pass through the dots, so a drag that starts on them still
  // reaches the pages beneath.
  return (
    <View style={styles.dots}>
      <KXPageIndicator index={page} total={total} isOnboarding />
    </View>
  )
}

/** Shown until the pages have loaded, and if they can't be loaded. */
export function BrandPage() {
  // The capital letter matters: JSX takes a lower-case name for a built-in element, not for a
  // variable.
  const Logo = isAppZV() ? HeaderIconZV : HeaderIcon
  return (
    <View style={[styles.pictures, styles.sign, isKXApp() && styles.picturesKX]}>
      <Logo width={WD(96)} height={HD(96)} />
    </View>
  )
}

// With this height the server's pictures just fit the page's width on the smallest phones.
const picturesHeight = '56%'
/**
 * Kept free as a margin outside the scroll view, so that scrolled texts don't run under the dots.
 */
const dotsHeight = HD(48)

/**
 * The order in the style arrays counts: sign comes after pictures, and its centring replaces the
 * alignment to the bottom.
 */
const styles = StyleSheet.create({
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

/*
 * Draws a promotion as a bordered tile with texts and a button beside a picture. The block's
 * fields control the layout: the widths of both sides, their order, the button's look, and a
 * fullscreen form that shows the picture alone. Pressing the button tracks the click and then
 * opens the target, either in the web view or through the app's own link routing.
 */
import {StyleSheet, View} from 'react-native'
import KXButton from '@/components/buttons/KXButton'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {fontLimit, HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {BASE_URL} from '@/config/urls'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import {RemoteImage} from '@/platform/RemoteImage'
import type {ProductCarouselBlock} from '@/types/content'
import {HomeBlockType} from '@/types/homeBlocks'
import {eventName} from '@/utils/analyticsNames'
import {isWebAddress} from '@/utils/callToAction'
import {GAManager} from '@/utils/GAManager'
import {navigateToPage} from '@/utils/linkRouter'
import RouteNames from '@/utils/routeNames'
import {widthOf} from '../feed/blockFields'

/** The promotion above a product carousel. */
export function AdBannerTile({data}: {data: ProductCarouselBlock}) {
  const navigation = useNavigation()
  const {promoTitle, promoCopy, promoImage, ctaCopy, ctaURL, fullscreen, primaryCTA} = data
  // One of the three is enough to show the tile. A button label alone isn't, so such a block
  // renders nothing.
  if (!promoTitle && !promoCopy && !promoImage) return null

  // Tracking comes first, so the event is sent before navigation starts.
  const open = () => {
    GAManager.trackEvent(eventName.PROMOTED_PRODUCT_CLICK, {
      event_parameter1: promoTitle,
      event_parameter3: HomeBlockType.HOMEPAGE,
      promoted_product_click: 1,
      metric2: 1,
    })
    // The promotion's title becomes the web view's title. Targets that aren't web addresses go to
    // the link router, which needs the navigation object to act from this screen.
    if (isWebAddress(ctaURL)) navigation.navigate(RouteNames.webview, {url: ctaURL, title: promoTitle})
    else navigateToPage(ctaURL, {source: navigation})
  }

  // One colour serves two looks. A primary button uses it for border and background and keeps
  // KXButton's own text style; a secondary button uses it for border and text on white.
  const color = readColor(primaryCTA ? Core.brand : Core.Neutral.n90)
  // Each side falls back to half the width if the block gives no usable value, and a fullscreen
  // picture takes it all, ignoring its own setting. The RTL flag swaps the sides without touching
  // the texts. The picture's address is joined to the base address when a path exists; without one
  // the source stays empty and doesn't point at the base address itself.
  return (
    <View style={[styles.tile, data.RTL && styles.reversed]}>
      {!fullscreen && (
        <View
          role="group"
          accessibilityLabel={getLocalizedString('adBanner.moreSummer')}
          style={[styles.texts, {width: widthOf(data.leftSideWidth) ?? '50%'}]}
          testID="Home:BannerAd"
        >
          <Text
            numberOfLines={3}
            maxFontSizeMultiplier={fontLimit(1.1)}
            style={data.titleFontBold ? KXStyle.preset05_bold : KXStyle.preset05}
            testID="BannerAd:Title"
          >
            {promoTitle}
          </Text>
          <Text
            numberOfLines={4}
            maxFontSizeMultiplier={fontLimit(1.1)}
            style={styles.copy}
            testID="BannerAd:SubTitle"
          >
            {promoCopy}
          </Text>
          {ctaCopy ? (
            <KXButton
              type="emphasisBold"
              size="small"
              title={ctaCopy}
              accessibilityLabel={`${ctaCopy} Button`}
              onPress={open}
              style={[
                isAppZV() ? styles.buttonZV : styles.buttonKX,
                {width: widthOf(data.ctaButtonWidth), borderColor: color},
                {backgroundColor: primaryCTA ? color : readColor(Core.white)},
              ]}
              textStyle={!primaryCTA && {color}}
              testID="BannerAd:Button"
            />
          ) : null}
        </View>
      )}
      <RemoteImage
        alt=""
        source={{uri: promoImage && `${BASE_URL}${promoImage}`}}
        contentFit={isAppZV() ? 'fill' : 'cover'}
        style={[styles.picture, {width: fullscreen ? '100%' : (widthOf(data.rightSideWidth) ?? '50%')}]}
      />
    </View>
  )
}

/**
 * The picture may shrink while the texts keep their width, so settings that add up to more than
 * the tile still fit: in a room of 300, texts at 60% take 180 and a picture at 50% shrinks from
 * 150 to 120. Hiding the overflow clips the picture to the rounded corners, and the minimum height
 * lets longer texts stretch the tile.
 */
const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: HD(240),
    marginTop: HD(20),
    marginBottom: HD(4),
    marginHorizontal: WD(20),
    borderWidth: 1,
    borderRadius: WD(8),
    borderColor: readColor(Core.Neutral.n20),
    overflow: 'hidden',
  },
  reversed: {flexDirection: 'row-reverse'},
  texts: {justifyContent: 'center', gap: HD(8), paddingVertical: HD(12), paddingHorizontal: WD(16)},
  copy: {...KXStyle.preset08, color: readColor(Core.Neutral.n80)},
  buttonKX: {maxWidth: '100%', marginTop: HD(4), borderWidth: 1.5},
  buttonZV: {maxWidth: '100%', marginTop: HD(10), borderWidth: 1},
  picture: {flexShrink: 1, backgroundColor: readColor(Core.Neutral.n15)},
})

/*
 * Draws a picture banner and the empty place that stands in for it while an ad is awaited. Both
 * take their padding from `getBannerStyle` and their size from `boxes`, so a change to either
 * applies to the place and the banner alike. A press goes to the caller's reporter as a click; the
 * component itself doesn't open the link.
 */
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {Touchable} from '@/components/buttons/Touchable'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, PAGE_WIDTH, WD} from '@/components/tokens/scaling'
import type {BannerAdRecord} from '@/types/bannerAd'
import {BANNER_EVENT_TYPE, BANNER_TYPE} from '@/utils/constants/bannerAds'
import {ProductImage} from '../productInfo/ProductImage'
import type {BannerAdReporter} from './adExchange'
import {isInHouseAd} from './adKinds'
import {SponsoredCaption} from './SponsoredCaption'

type KXBannerAdImageProps = {
  data: BannerAdRecord
  type?: string
  isFromPDPBanner?: boolean
  onBannerAdClick?: BannerAdReporter
}

// The border has the colour of the band around it.
const thinBox = {width: 320, height: 100, borderWidth: 2, borderColor: readColor(Core.Neutral.n15)}

/**
 * A type that isn't listed gives undefined, and the picture then fills its parent. `styles.box`
 * keeps the fixed widths of 320 from exceeding the parent's width.
 */
const boxes: Record<string, ViewStyle> = {
  [BANNER_TYPE.MEDIUM_BANNER]: {width: WD(320), aspectRatio: 2},
  [BANNER_TYPE.THIN_BANNER]: thinBox,
  [BANNER_TYPE.STORE_LOCATOR_BANNER]: thinBox,
  [BANNER_TYPE.SQUARE_BANNER]: {width: PAGE_WIDTH - WD(40), aspectRatio: 1},
  [BANNER_TYPE.PENCIL_BANNER]: {width: 320, height: 36},
}

/**
 * Used both as the caption's minimum height and in the padding of a banner without a caption. The
 * two heights agree only while it is the same value.
 */
const CAPTION_HEIGHT = HD(20)

/**
 * Typed as plain strings because `includes` is called with a `type` that can be any string.
 */
const sizesOnBand: string[] = [
  BANNER_TYPE.THIN_BANNER,
  BANNER_TYPE.ADDITIONAL_THIN,
  BANNER_TYPE.STORE_LOCATOR_BANNER,
]

// The caption's line replaces most of the bottom margin. Without a caption, a banner is as high, and in the middle.
const getBannerStyle = (type: string, isFromPDPBanner = false, hasCaption = true) => {
  // With all scales at 1, a captioned banner adds 20 above, 5 below and a caption of 20, together
  // 45. Without a caption it gets 22.5 above and 22.5 below, again 45.
  const top = WD(isFromPDPBanner ? 5 : 20)
  const bottom = WD(5)
  return [
    styles.banner,
    hasCaption
      ? {paddingTop: top, paddingBottom: bottom}
      : {paddingVertical: (top + CAPTION_HEIGHT + bottom) / 2},
    sizesOnBand.includes(type) && styles.band,
  ]
}

type BannerAdPlaceProps = Pick<KXBannerAdImageProps, 'type' | 'isFromPDPBanner'> & {
  isAwaited: boolean
  style?: StyleProp<ViewStyle>
}

/** As high as a picture banner, so that the page below doesn't jump when the banner arrives. Tinted until the response. */
export function BannerAdPlace({isAwaited, type = '', isFromPDPBanner, style}: BannerAdPlaceProps) {
  // The caption is an empty view here, so its minimum height still counts. After the response
  // `empty` makes the place transparent, but it goes on taking up its room.
  return (
    <View
      testID="BannerAdPlace"
      style={[getBannerStyle(type, isFromPDPBanner), !isAwaited && styles.empty, style]}
    >
      <ProductImage styles={[styles.box, boxes[type]]} />
      <View style={styles.caption} />
    </View>
  )
}

export function KXBannerAdImage({data, type = '', isFromPDPBanner, onBannerAdClick}: KXBannerAdImageProps) {
  // An ad without `inHouseAd` is not in-house and therefore gets the caption.
  const isSponsored = !isInHouseAd(data)
  // Without a box both the outer view and the touchable must stretch, since the image takes its
  // size from them. A banner without `appCTAUrl` is disabled and so reports no clicks.
  const box = boxes[type]
  return (
    <View style={[getBannerStyle(type, isFromPDPBanner, isSponsored), !box && styles.filling]}>
      <Touchable
        testID="BannerAdClickTestID"
        accessibilityLabel={data.altText || data.name || 'Banner Ad'}
        disabled={!data.appCTAUrl}
        activeOpacity={0.8}
        onPress={() => onBannerAdClick?.(data, BANNER_EVENT_TYPE.CLICK)}
        style={[styles.box, box ?? styles.filling]}
      >
        <ProductImage testID="BannerImageTestID" imageURL={data.appImage} styles={styles.filling} />
      </Touchable>
      {isSponsored && <SponsoredCaption style={styles.caption} />}
    </View>
  )
}

const styles = StyleSheet.create({
  banner: {alignItems: 'center'},
  band: {backgroundColor: readColor(Core.Neutral.n15)},
  empty: {opacity: 0},
  box: {maxWidth: '100%'},
  filling: {flex: 1, alignSelf: 'stretch'},
  caption: {width: 300, maxWidth: '100%', minHeight: CAPTION_HEIGHT},
})

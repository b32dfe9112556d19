/*
 * Supplies the shared frame of the text ads: the band, the card with its two halves, the shortened
 * texts and the button. Each kind of ad passes its texts as children, and `TextBanner` adds the
 * picture and the logo from the same record. The button hands that record to the reporter as a
 * click.
 */
import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle} from 'react-native'
import KXButton from '@/components/buttons/KXButton'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {RemoteImage} from '@/platform/RemoteImage'
import type {BannerAdRecord} from '@/types/bannerAd'
import {BANNER_EVENT_TYPE} from '@/utils/constants/bannerAds'
import {ProductImage} from '../productInfo/ProductImage'
import type {BannerAdReporter} from './adExchange'

export type TextBannerProps = {data: BannerAdRecord; onBannerAdClick?: BannerAdReporter}

/** Shortened to fit beside the picture. */
export const shortHeading = ({headingText}: BannerAdRecord) => headingText?.slice(0, 43)
/**
 * Cuts at a fixed number of characters without an ellipsis, even inside a word. A heading of 50
 * characters keeps its first 43, and a missing text stays undefined.
 */
export const shortSubHeading = ({bannerText}: BannerAdRecord) => bannerText?.slice(0, 29)

/**
 * The picture and logo options aren't destructured by name in `TextBanner`; they arrive there
 * together as `picture`.
 */
type FrameProps = {
  data: BannerAdRecord
  card?: ViewProps
  pictureStyle?: StyleProp<ViewStyle>
  pictureTestID?: string
  logoTestID?: string
  logoLabel?: string
  caption?: ReactNode
  children: ReactNode
}

/** A card on a grey band: the texts on the left, the picture and the advertiser's logo on the right. */
export function TextBanner({data, card, caption, children, ...picture}: FrameProps) {
  // `card` is spread before `style`, and its own style is merged in last. In the other order, a
  // card with a style would lose the shared layout.
  return (
    <View style={[styles.band, caption ? styles.bandWithCaption : undefined]}>
      <View {...card} style={[styles.card, card?.style]}>
        <View style={styles.half}>
          <View style={styles.texts}>{children}</View>
        </View>
        <View style={styles.half}>
          <View style={[styles.picture, picture.pictureStyle]}>
            <ProductImage
              testID={picture.pictureTestID}
              imageURL={data.heroImage}
              resizeMode="cover"
              styles={StyleSheet.absoluteFill}
            />
            <RemoteImage
              testID={picture.logoTestID}
              source={{uri: data.logo}}
              alt={picture.logoLabel}
              contentFit="contain"
              draggable={false}
              style={styles.logo}
            />
          </View>
        </View>
      </View>
      {caption}
    </View>
  )
}

type ButtonProps = TextBannerProps & {style?: StyleProp<ViewStyle>; testID?: string}

/**
 * `style` comes last, so a caller can replace the width or the background. Without a reporter a
 * press does nothing.
 */
export function TextBannerButton({data, onBannerAdClick, style, testID}: ButtonProps) {
  return (
    <KXButton
      testID={testID}
      type="emphasisSubtle"
      size="small"
      title={data.ctaText}
      accessibilityLabel={data.ctaTextAccessibility}
      onPress={() => onBannerAdClick?.(data, BANNER_EVENT_TYPE.CLICK)}
      style={[styles.button, style]}
      textStyle={KXStyle.preset08_bold}
    />
  )
}

/**
 * The heights fit together. At a scale of 1, a captioned banner takes 16 above, 164 for the card,
 * 20 for the caption and 4 below, which is exactly the minimum of 204. Without a caption it needs
 * 16 + 164 + 16 = 196, and the band centres the card in the remaining 8. A change to one of these
 * numbers, or to the caption's line height, makes the two variants differ in height.
 */
const styles = StyleSheet.create({
  band: {
    minHeight: HD(204),
    justifyContent: 'center',
    paddingVertical: HD(16),
    paddingHorizontal: WD(20),
    backgroundColor: readColor(Core.Neutral.n15),
  },
  bandWithCaption: {paddingBottom: HD(4)},
  card: {
    flexDirection: 'row',
    minHeight: HD(164),
    borderRadius: WD(8),
    overflow: 'hidden',
    backgroundColor: readColor(Core.white),
  },
  half: {width: '50%'},
  texts: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: HD(4),
    paddingVertical: HD(8),
    paddingHorizontal: WD(12),
  },
  picture: {flex: 1, overflow: 'hidden'},
  logo: {position: 'absolute', right: 3, bottom: 3, width: '25%', height: '22%'},
  button: {width: '90%', marginTop: HD(4), backgroundColor: readColor(Core.white)},
})

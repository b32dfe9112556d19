/*
 * Draws a coupon programme ad as a `TextBanner` with a coloured card, light texts and a white
 * panel behind the picture. The advertiser's logo appears twice: small in the title line here, and
 * again over the picture, where `TextBanner` puts it.
 */
import {StyleSheet, View} from 'react-native'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {RemoteImage} from '@/platform/RemoteImage'
import {SponsoredCaption} from './SponsoredCaption'
import {shortHeading, shortSubHeading, TextBanner, TextBannerButton, type TextBannerProps} from './TextBanner'

export function KXTavloCouponBannerAd({data, onBannerAdClick}: TextBannerProps) {
  // Heading and subheading are cut for the eye, while their accessibility labels carry the full
  // texts, so a screen reader reads out what the card leaves out.
  return (
    <TextBanner
      data={data}
      card={{style: styles.card}}
      pictureStyle={styles.panel}
      caption={<SponsoredCaption testID="KXTavloCouponBannerAd:SponsoredText" />}
    >
      <View style={styles.titleLine}>
        <RemoteImage source={{uri: data.logo}} contentFit="contain" style={styles.logo} />
        <Text testID="KXTavloCouponBannerAd:Title" style={[KXStyle.preset09_bold, styles.light]}>
          {getLocalizedString('couponDetail.tavloCoupon')}
        </Text>
      </View>
      <Text
        testID="KXTavloCouponBannerAd:Heading"
        accessibilityLabel={data.headingText}
        style={[KXStyle.preset07_bold, styles.light]}
      >
        {shortHeading(data)}
      </Text>
      <Text
        testID="KXTavloCouponBannerAd:SubHeading"
        accessibilityLabel={data.bannerText}
        style={[KXStyle.preset09, styles.light]}
      >
        {shortSubHeading(data)}
      </Text>
      <TextBannerButton testID="KXTavloCouponBannerAd:Button" data={data} onBannerAdClick={onBannerAdClick} />
    </TextBanner>
  )
}

/**
 * `card` replaces the white background of the shared card, which is why the texts need `light`.
 * The margin of `panel` lets the card's colour show as a frame around the picture.
 */
const styles = StyleSheet.create({
  card: {backgroundColor: readColor(Core.Support.brandEmphasis)},
  panel: {margin: WD(4), borderRadius: WD(6), backgroundColor: readColor(Core.white)},
  titleLine: {flexDirection: 'row', alignItems: 'center', gap: WD(4)},
  logo: {width: WD(14), height: HD(14)},
  light: {color: readColor(Core.white)},
})

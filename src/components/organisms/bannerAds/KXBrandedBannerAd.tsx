/*
 * Draws a branded ad by filling `TextBanner` with a heading, an optional description and a button,
 * with the sponsored caption below the card. Unlike the other text banners, it shows both texts at
 * full length.
 */
import {StyleSheet} from 'react-native'
import {Text} from '@/components/text/Text'
import {WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {SponsoredCaption} from './SponsoredCaption'
import {TextBanner, TextBannerButton, type TextBannerProps} from './TextBanner'

export function KXBrandedBannerAd({data, onBannerAdClick}: TextBannerProps) {
  // A missing or empty `bannerText` must give null: an empty text would still add a gap to the
  // column.
  return (
    <TextBanner
      data={data}
      card={{testID: 'BrandedBanner:Medium', role: 'group', accessibilityLabel: 'Banner Ad'}}
      pictureTestID="MediumBrandedBanner:BigImage"
      logoTestID="MediumBrandedBanner:Logo"
      caption={<SponsoredCaption />}
    >
      <Text testID="MediumBrandedBanner:Headline" style={KXStyle.preset07_bold}>
        {data.headingText}
      </Text>
      {data.bannerText ? (
        <Text testID="MediumBrandedBanner:Description" style={KXStyle.preset09}>
          {data.bannerText}
        </Text>
      ) : null}
      <TextBannerButton
        testID="MediumBrandedBanner:SubtleBtn"
        data={data}
        onBannerAdClick={onBannerAdClick}
        style={styles.button}
      />
    </TextBanner>
  )
}

/**
 * Replaces the button's usual 90% width, because `TextBannerButton` applies this style last.
 */
const styles = StyleSheet.create({button: {width: WD(93)}})

/*
 * Draws a promotion in a `TextBanner`: a sale badge, the shortened texts and the button. It passes
 * no caption, so the ad isn't marked as sponsored here.
 */
import {StyleSheet} from 'react-native'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {KXStyle} from '@/components/tokens/textPresets'
import {Sale} from '../productInfo/badges'
import {shortHeading, shortSubHeading, TextBanner, TextBannerButton, type TextBannerProps} from './TextBanner'

export function KXPromoAd({data, onBannerAdClick}: TextBannerProps) {
  return (
    <TextBanner data={data} logoLabel={data.altText}>
      <Sale />
      <Text style={styles.heading}>{shortHeading(data)}</Text>
      <Text style={KXStyle.preset09}>{shortSubHeading(data)}</Text>
      <TextBannerButton data={data} onBannerAdClick={onBannerAdClick} />
    </TextBanner>
  )
}

/**
 * The colour has to follow the spread, or a colour in the preset would win.
 */
const styles = StyleSheet.create({heading: {...KXStyle.preset07_bold, color: readColor(Core.Support.sale)}})

/*
 * Covers its parent with a page that centres one of two logos, chosen by `isAppZV()`, and presents
 * itself to screen readers as a progress bar.
 */
import {StyleSheet, View} from 'react-native'
import {HeaderIcon, HeaderIconZV} from '@/assets/icons/logos'
import {isAppZV} from '@/config/brand'
import {Core, readColor} from '../tokens/colors'
import {WD} from '../tokens/scaling'

/**
 * Width and height share this one horizontally scaled value, so the logo's box stays square.
 */
const size = WD(96)

/** Shown while the app starts: the brand's logo on white. */
export function BrandSplash() {
  const Logo = isAppZV() ? HeaderIconZV : HeaderIcon
  return (
    <View accessibilityLabel="loading" accessibilityRole="progressbar" style={styles.page} testID="Splash">
      <Logo width={size} height={size} />
    </View>
  )
}

const styles = StyleSheet.create({
  page: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: readColor(Core.white),
  },
})

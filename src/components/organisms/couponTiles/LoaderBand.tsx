import {StyleSheet} from 'react-native'
import {KXLoader} from '@/components/loader/KXLoader'
import {Core, readColor} from '@/components/tokens/colors'
import {HD} from '@/components/tokens/scaling'

/** The height of a carousel of compact tiles with its title. */
export const CAROUSEL_HEIGHT = HD(388)

/** A loader in the place of coupons that are still loading. */
export const LoaderBand = ({height = HD(120)}: {height?: number}) => (
  <KXLoader style={[styles.band, {height}]} />
)

const styles = StyleSheet.create({
  band: {alignItems: 'center', justifyContent: 'center', backgroundColor: readColor(Core.white)},
})

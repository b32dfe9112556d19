import {StyleSheet} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {KXLoader} from '@/components/loader/KXLoader'
import {Core, readColor} from '@/components/tokens/colors'
import {WD} from '@/components/tokens/scaling'

const white = readColor(Core.white)
const blue = readColor(Core.Support.brandEmphasis)

export const WhiteScissors = () => <Glyphs.ScissorsIcon size={18} color={white} />

/** A loader that fits into the smallest button. */
export const ClipLoader = () => <KXLoader style={styles.loader} />

/** Added to an `emphasisSubtle` button: filled while the coupon can be clipped, outlined once it is clipped. */
export const clipLooks = StyleSheet.create({
  filled: {borderWidth: WD(2), borderColor: blue, backgroundColor: blue},
  filledTitle: {color: white},
  outlined: {borderWidth: WD(2), borderColor: blue, backgroundColor: white},
  outlinedTitle: {color: blue},
})

const styles = StyleSheet.create({
  loader: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    transform: [{scale: 0.7}],
  },
})

/*
 * Renders the loading indicator, centred over its parent by default: the platform's large spinner
 * if `isAppZV()` holds, else a ring with one side in the brand colour. The brand is asked on each
 * render, and the ring also follows the reduced motion setting.
 */
import {ActivityIndicator, StyleSheet, View, type ViewProps} from 'react-native'
import {isAppZV} from '@/config/brand'
import {useReducedMotion} from '@/hooks/useReducedMotion'
import {Core, readColor, ringTrack} from '../tokens/colors'
import {HD, WD} from '../tokens/scaling'
import {LoaderRing} from './LoaderRing'

const loading = 'loading'

/** `style` replaces the overlay's style, for a loader inside a list or page. */
export function KXLoader(props: ViewProps) {
  // The props are spread after the default style, so a passed `style` drops the absolute position
  // too, and even an explicit `undefined` removes it.
  return (
    <View style={styles.overlay} {...props}>
      {isAppZV() ? (
        <ActivityIndicator
          size="large"
          color={readColor(Core.black)}
          accessibilityLabel={loading}
          accessibilityHint={loading}
        />
      ) : (
        <Ring />
      )}
    </View>
  )
}

function Ring() {
  // With reduced motion the ring pulses in place of rotating, so it still shows activity.
  const isMotionReduced = useReducedMotion()
  return (
    <LoaderRing
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={loading}
      motion={isMotionReduced ? 'glowing' : 'turning'}
      style={styles.ring}
    />
  )
}

const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    opacity: 1,
    backgroundColor: readColor(Core.Common.transparent),
    zIndex: 10,
  },
  ring: {
    width: WD(30),
    height: HD(30),
    borderWidth: WD(5),
    borderRadius: WD(15),
    borderColor: readColor(ringTrack),
    borderTopColor: readColor(Core.brand),
  },
})

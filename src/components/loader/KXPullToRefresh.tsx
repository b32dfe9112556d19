import {Animated, StyleSheet} from 'react-native'
import {HD} from '../tokens/scaling'
import {KXLoader} from './KXLoader'

/** The loader at the top of a list while it refreshes. */
export default function KXPullToRefresh({translateY}: {translateY: Animated.Value}) {
  return (
    <Animated.View style={[styles.band, {transform: [{translateY}]}]}>
      <KXLoader />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: HD(60),
    alignItems: 'center',
    justifyContent: 'center',
  },
})

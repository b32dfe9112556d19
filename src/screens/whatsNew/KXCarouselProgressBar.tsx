/*
 * Draws the progress through the stories as a row of equal tracks and leaves the clock to the
 * caller, because the end of a fill reports nothing.
 */
import {StyleSheet, View} from 'react-native'
import Animated from 'react-native-reanimated'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {useReducedMotion} from '@/hooks/useReducedMotion'

type KXCarouselProgressBarProps = {
  items: unknown[]
  selectedIndex: number
  /** Milliseconds. */
  timePerItem: number
}

/** One segment per story; the selected one fills while its time runs. */
export function KXCarouselProgressBar({items, selectedIndex, timePerItem}: KXCarouselProgressBarProps) {
  // With 4 items and index 1, the first track is full, the second fills and the last two stay
  // empty. With reduced motion the second is full at once. A new `timePerItem` changes the key, so
  // the fill mounts again and starts from zero.
  const isMotionReduced = useReducedMotion()
  return (
    <View style={styles.row}>
      {items.map((_, index) => (
        <View key={index} style={styles.track}>
          {index === selectedIndex && !isMotionReduced ? (
            <Animated.View
              key={timePerItem}
              style={[styles.fill, filling, {animationDuration: timePerItem}]}
              testID="ProgressBar:Filling"
            />
          ) : (
            index <= selectedIndex && <View style={styles.fill} testID="ProgressBar:Full" />
          )}
        </View>
      ))}
    </View>
  )
}

const filling = {
  animationName: {from: {width: '0%'}, to: {width: '100%'}},
  animationTimingFunction: 'linear',
} as const

/**
 * `fill` is at full width by itself, so a segment stays full when its animation has ended.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: WD(2), height: HD(3), marginHorizontal: WD(8), marginTop: HD(8)},
  track: {flex: 1, overflow: 'hidden', borderRadius: WD(3), backgroundColor: readColor(Core.white)},
  fill: {width: '100%', height: '100%', borderRadius: WD(3), backgroundColor: readColor(Core.brand)},
})

/*
 * Draws a horizontal bar whose filled part is a percentage of the track's width.
 */
import {StyleSheet, View} from 'react-native'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'

export const customProgressBarFilledItemTestId = 'CustomProgressBar:FilledItem'
export const customProgressBarUnfilledItemTestId = 'CustomProgressBar:UnfilledItem'

type CustomProgressBarProps = {
  /** From 0 to 1. The bar is empty for NaN. */
  progress: number
  /** The bar shrinks if its row has less space. */
  width: number
}

/**
 * A progress of 0.5 fills 50%. The check for a positive, finite number leaves the bare track for 0
 * / 0. Nothing is capped here, so callers keep the value at 1 or below.
 */
export const CustomProgressBar = ({progress, width}: CustomProgressBarProps) => (
  <View style={[styles.track, {width}]} testID={customProgressBarFilledItemTestId}>
    {progress > 0 && Number.isFinite(progress) && (
      <View
        style={[styles.bar, {width: `${progress * 100}%`}]}
        testID={customProgressBarUnfilledItemTestId}
      />
    )}
  </View>
)

/**
 * The fill is higher than the track, 8 against 4 before scaling, and is centred on it.
 */
const styles = StyleSheet.create({
  track: {
    flexShrink: 1,
    justifyContent: 'center',
    height: HD(4),
    borderRadius: WD(8),
    backgroundColor: readColor(Core.Neutral.n20),
  },
  bar: {height: HD(8), borderRadius: WD(8), backgroundColor: readColor(Core.Neutral.n90)},
})

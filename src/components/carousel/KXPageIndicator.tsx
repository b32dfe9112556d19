/*
 * Draws a row with one dot for each page and centres it in the middle 60 percent of the screen.
 * `getDot` names the state of a dot from its distance to the current page, and the brand's table
 * turns that name into a style. Dots out of view are rendered too, so each keeps its key and can
 * animate between looks.
 */
import {StyleSheet, View} from 'react-native'
import {isAppZV} from '@/config/brand'
import {SCREEN_WIDTH} from '@/config/device'
import {useReducedMotion} from '@/hooks/useReducedMotion'
import {getLocalizedString} from '@/localization/localization'
import {HD, WD} from '../tokens/scaling'
import {PageDot} from './PageDot'
import {dotsKX, dotsZV, getDot, largeIndicatorSize, margin} from './pageDots'

export const dotsRenderTestID = 'dotsRender:TestID'

type KXPageIndicatorProps = {
  /** The current page, from 0. */
  index: number
  total: number
  isOnboarding?: boolean
}

export default function KXPageIndicator({index, total, isOnboarding = false}: KXPageIndicatorProps) {
  const isMotionReduced = useReducedMotion()
  const looks = isAppZV() ? dotsZV : dotsKX
  // Five dots take 5 * 9 + 4 * 8 = 77. The space left over is split between both sides.
  const widthOfDots = total * largeIndicatorSize + (total - 1) * margin
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={`${total}${getLocalizedString('KXPageIndicator.title')}`}
      style={[styles.row, {marginHorizontal: WD((spaceForDots - widthOfDots) / 2)}]}
      testID={dotsRenderTestID}
    >
      {Array.from({length: total}, (_, page) => (
        <PageDot
          key={page}
          look={looks[getDot(page, index, total, isOnboarding ? 2 : 1)]}
          isSmooth={!isMotionReduced}
        />
      ))}
    </View>
  )
}

/**
 * Computed once, when the module loads: on a screen 390 wide it is 390 - 2 * 78 = 234.
 */
const spaceForDots = SCREEN_WIDTH - 2 * (0.2 * SCREEN_WIDTH)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: HD(16),
    marginVertical: HD(16),
  },
})

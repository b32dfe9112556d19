/*
 * Draws the round knob with an up and a down arrow that toggles the category overlay. It holds no
 * state: the caller says whether the overlay is showing and handles the toggle. The floating look
 * is exported for the category box to share.
 */
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Touchable} from '@/components/buttons/Touchable'
import {dragGrip} from '@/components/sheet/dragGrip'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {getLocalizedString} from '@/localization/localization'

const boxSize = {width: WD(36), height: HD(36)}

export const floating = {
  backgroundColor: readColor(Core.white),
  boxShadow: `0 2px 8px ${readColor(Core.Common.headerTransparentBlack)}`,
}

/**
 * Toggles as soon as the finger goes down, with no delay, so it doesn't depend on the touch ending
 * as a press. This matters because the same touch may become a drag.
 */
export function ScrollCircle({isNavShowing, onToggle}: {isNavShowing: boolean; onToggle: () => void}) {
  const color = readColor(Core.Neutral.n90)
  return (
    <Touchable
      testID="ScrollCircleTouchableOpacityWrapperTestID"
      accessibilityLabel={getLocalizedString('adsAndBook.categoriesKnob')}
      aria-expanded={isNavShowing}
      delayPressIn={0}
      activeOpacity={1}
      onPressIn={onToggle}
      // A screen reader's double tap doesn't call `onPressIn`.
      accessibilityActions={[{name: 'activate'}]}
      onAccessibilityAction={onToggle}
      style={[styles.reach, dragGrip]}
    >
      <View testID="ScrollCircleTouchableViewWrapperTestID" style={styles.circle}>
        <Glyphs.UpCaratIcon size={14} color={color} />
        <Glyphs.DownCaratIcon size={14} color={color} />
      </View>
    </Touchable>
  )
}

/**
 * The padding enlarges the touch area around the circle: 36 plus 4 on both sides makes 44 units
 * before scaling.
 */
const styles = StyleSheet.create({
  reach: {padding: WD(4)},
  circle: {...boxSize, ...floating, alignItems: 'center', justifyContent: 'center', borderRadius: WD(18)},
})

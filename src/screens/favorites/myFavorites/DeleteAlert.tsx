/*
 * Tells how many favourites were removed and offers to bring them back. A press calls onUndoPress,
 * and onTimeUp is called once toastMessageDurationMs has passed. The alert keeps no state of its
 * own, so it stays on screen until its parent stops rendering it.
 */
import {useEffect, useEffectEvent} from 'react'
import {StyleSheet, View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import {reachBeyond, Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {toastMessageDurationMs} from '@/utils/constants/display'
import {itemCountText} from './itemCountText'

type DeleteAlertProps = {count: number; onUndoPress: () => void; onTimeUp: () => void}

/** The timer starts when the alert appears. Further removals only change the number. */
export function DeleteAlert({count, onUndoPress, onTimeUp}: DeleteAlertProps) {
  // An effect event calls the latest onTimeUp, so the effect below needs no dependencies. With
  // onTimeUp as a dependency, a parent that passes a new function on each render would restart the
  // timer each time.
  const leave = useEffectEvent(onTimeUp)
  useEffect(() => {
    const timer = setTimeout(() => leave(), toastMessageDurationMs)
    // Runs on unmount. Without it the timer of an alert closed by an undo would still fire and
    // could hide a later one.
    return () => clearTimeout(timer)
  }, [])

  return (
    <View accessibilityRole="alert" style={styles.toast}>
      <Icons.SuccessIcon width={18} height={18} />
      <Text
        style={styles.text}
      >{`${itemCountText(count)} ${getLocalizedString('myFavorites.deleted')}`}</Text>
      <Touchable onPress={onUndoPress} style={reachBeyond(WD(12))} testID="MyFavorite:Undo">
        <Text style={styles.undo}>{getLocalizedString('myFavorites.undo')}</Text>
      </Touchable>
    </View>
  )
}

const styles = StyleSheet.create({
  toast: {
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(8),
    minHeight: HD(32),
    paddingLeft: WD(16),
    paddingRight: WD(20),
    borderLeftWidth: WD(4),
    borderLeftColor: readColor(Core.Support.success),
    borderBottomWidth: 1,
    borderBottomColor: readColor(Core.Neutral.n20),
  },
  text: {...KXStyle.preset08_bold, flex: 1},
  undo: {...KXStyle.preset08_bold, color: readColor(Core.Primary.p70), textDecorationLine: 'underline'},
})

/*
 * Offers the save button for a set of switches, with its enabled state kept apart from the
 * switches themselves.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'
import KXButton from '@/components/buttons/KXButton'
import {Core, readColor} from '@/components/tokens/colors'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'

type SaveChoicesButtonProps = {isAnyChoiceOn: boolean; onPress: () => void; testID: string}

/** Enabled by the first choice that is on, and then stays enabled, so that switching everything off can be saved. */
export function SaveChoicesButton({isAnyChoiceOn, onPress, testID}: SaveChoicesButtonProps) {
  const [isEnabled, setIsEnabled] = useState(isAnyChoiceOn)
  // Setting state during render makes React render again at once, before the children. The
  // `!isEnabled` check stops this after one round. Nothing sets the state back to false; only a
  // new mount starts over from `isAnyChoiceOn`.
  if (isAnyChoiceOn && !isEnabled) setIsEnabled(true)
  const title = getLocalizedString('signUpSmsUpdates.save')
  return (
    <KXButton
      type="emphasisBrand"
      size="medium"
      title={title}
      accessibilityLabel={title}
      disable={!isEnabled}
      onPress={() => onPress()}
      style={{backgroundColor: readColor(isEnabled ? Core.brand : Core.Neutral.n40)}}
      textStyle={styles.title}
      testID={testID}
    />
  )
}

const styles = StyleSheet.create({title: {...KXStyle.preset06_bold, color: readColor(Core.white)}})

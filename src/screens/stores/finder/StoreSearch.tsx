/*
 * A search field that keeps its own draft and hands it to the parent when the shopper submits it.
 * Text with a special character also brings up an error, in a form that depends on the app. Focus
 * is tracked only to draw the ring round the field.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {getFocusRing, noRing} from '@/components/inputs/focusRing'
import {TextInput} from '@/components/text/Text'
import {showApiErrorAlert} from '@/components/toasts/KXErrorView'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, KX, WD} from '@/components/tokens/scaling'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import {containsSpecialChar} from '@/utils/validators'
import {FinderAlert} from './FinderAlert'

type StoreSearchProps = {
  /**
   * Called on submit, not on each keystroke. The text may be empty or contain special characters.
   */
  setSearchValue: (text: string) => void
  /** Focuses the field on mount. */
  isFocused?: boolean
}

export function StoreSearch({setSearchValue, isFocused = false}: StoreSearchProps) {
  const [text, setText] = useState('')
  const [hasKeyboard, setHasKeyboard] = useState(false)
  // Used only where `isAppZV()` holds. The other alert needs no state here.
  const [isAlertOpen, setIsAlertOpen] = useState(false)

  const submit = () => {
    if (containsSpecialChar(text)) {
      if (isAppZV()) setIsAlertOpen(true)
      else showApiErrorAlert(getLocalizedString('store.specialCharError'))
    }
    // Runs after an error too, so the receiver has to check the text itself before it sends a
    // request, as `callStoreSearch` does.
    setSearchValue(text)
  }

  return (
    <View style={styles.search} testID="StoreSearch:MainView">
      <View style={[styles.field, isAppZV() ? styles.edgeZV : styles.edgeKX, getFocusRing(hasKeyboard)]}>
        <Glyphs.MagnifyIcon size={16} color={readColor(Core.Neutral.n90)} />
        <TextInput
          accessibilityLabel={getLocalizedString('accessibilityLabel.search')}
          autoCorrect={false}
          autoFocus={isFocused}
          onBlur={() => setHasKeyboard(false)}
          onChangeText={setText}
          onFocus={() => setHasKeyboard(true)}
          onSubmitEditing={submit}
          placeholder={getLocalizedString('store.searchPlaceholder')}
          placeholderTextColor={readColor(Core.Neutral.n70)}
          returnKeyType="search"
          style={[styles.input, noRing]}
          testID="StoreFinder:SearchBarTextInput"
          value={text}
        />
      </View>
      {isAlertOpen && (
        <FinderAlert
          title="error.title"
          subtitle="store.specialCharError"
          button="error.okBtnTitle"
          onClose={() => setIsAlertOpen(false)}
          testID="StoreFind:noStoreAlert"
        />
      )}
    </View>
  )
}

/**
 * The radius of 18 is half the height of 36, which makes the ends of the field fully round.
 * `minWidth: 0` lets the input shrink beside the icon instead of running over the edge.
 */
const styles = StyleSheet.create({
  search: {flex: 1, maxWidth: WD(232)},
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(8),
    height: HD(36),
    paddingHorizontal: WD(12),
    borderRadius: HD(18),
  },
  edgeKX: {borderWidth: 2, borderColor: readColor(Core.Neutral.n20)},
  edgeZV: {borderWidth: 1, borderColor: readColor(Core.Neutral.n80)},
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    fontSize: KX(13),
    color: readColor(Core.Neutral.n90),
  },
})

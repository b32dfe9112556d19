import {useEffect, useEffectEvent} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAndroid} from '@/config/device'
import {isBrowser} from '@/platform/system'
import type {AddressSuggestion} from '@/types/address'

type AddressSuggestionsProps = {
  suggestions: AddressSuggestion[]
  onShow: () => void
  onChoose: (entry: AddressSuggestion) => void
}

// In a browser a press or the tab key would take the focus from the field, which closes the list.
const keepingFocus = isBrowser ? {onMouseDown: (event: Event) => event.preventDefault()} : undefined

/**
 * Hangs under its field and over the next ones, so that nothing moves when it comes and goes. On Android it pushes
 * them down instead: a list that lies outside its parent can't be scrolled there.
 */
export function AddressSuggestions({suggestions, onShow, onChoose}: AddressSuggestionsProps) {
  const show = useEffectEvent(onShow)
  useEffect(() => show(), [])

  return (
    <View
      {...(keepingFocus as object)}
      style={[styles.list, !isAndroid() && styles.floating]}
      testID="Address:SearchSuggestions"
    >
      <ScrollView
        nestedScrollEnabled
        keyboardShouldPersistTaps="handled"
        tabIndex={isBrowser ? -1 : undefined}
      >
        {suggestions.map((entry, index) => (
          <Touchable
            key={`${entry.id} ${entry.suggestion}`}
            accessibilityLabel={entry.suggestion}
            focusable={!isBrowser}
            onPress={() => onChoose(entry)}
            style={[styles.entry, index > 0 && styles.ruled]}
            testID={`Address:SearchSuggestion_${entry.id}`}
          >
            <Text numberOfLines={1} style={KXStyle.preset08}>
              {entry.suggestion}
            </Text>
          </Touchable>
        ))}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  floating: {position: 'absolute', top: '100%', left: 0, right: 0},
  list: {
    maxHeight: HD(200),
    marginTop: HD(4),
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: WD(4),
    borderColor: readColor(Core.Neutral.n40),
    backgroundColor: readColor(Core.white),
    boxShadow: `0 4px 12px ${readColor(Core.Common.headerTransparentBlack)}`,
  },
  entry: {minHeight: HD(44), justifyContent: 'center', paddingHorizontal: WD(12)},
  ruled: {borderTopWidth: 1, borderTopColor: readColor(Core.Neutral.n20)},
})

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

// In browsers a press or the Tab key would blur the field, which closes the list.
const keepingFocus = isBrowser ? {onMouseDown: (event: Event) => event.preventDefault()} : undefined

/**
 * Covers the fields below, so that they don't move when it opens or closes. On Android it pushes them down instead,
 * because a list outside its parent's bounds can't be scrolled there.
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

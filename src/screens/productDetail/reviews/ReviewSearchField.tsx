/*
 * Draws a search box around a text input whose text belongs to the parent. Each change is passed
 * on at once, without a delay; only the focus is kept here.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {getFocusRing, noRing} from '@/components/inputs/focusRing'
import {TextInput} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'

export const ProductReviewFilter_SearchTestID = 'ReviewSearchTestID'

/**
 * The whole object is spread onto the input, so a prop added to this type reaches it too, unless
 * an attribute after the spread has the same name.
 */
export function ReviewSearchField(field: {value: string; onChangeText: (text: string) => void}) {
  // Needed because the ring surrounds the whole box with its glyph, while the focus events come
  // from the input inside.
  const [hasFocus, setHasFocus] = useState(false)
  // The ring's style comes last and so wins over the box's own border where both set the same
  // property.
  return (
    <View style={[styles.box, isAppZV() && styles.rounder, getFocusRing(hasFocus)]}>
      <View style={isAppZV() && styles.glyphBox}>
        <Glyphs.MagnifyIcon size={16} color={readColor(Core.Neutral.n70)} />
      </View>
      <TextInput
        {...field}
        accessibilityLabel={getLocalizedString('productReviewAccessibility.searchFieldAccessibilityLabel')}
        accessibilityHint={getLocalizedString('productReviewAccessibility.searchFieldAccessibilityHint')}
        placeholder={getLocalizedString('reviewsSearchAndFilter.searchHintText')}
        placeholderTextColor={readColor(Core.Neutral.n70)}
        autoCapitalize="none"
        returnKeyType="search"
        onFocus={() => setHasFocus(true)}
        onBlur={() => setHasFocus(false)}
        style={[styles.input, noRing]}
        testID={ProductReviewFilter_SearchTestID}
      />
    </View>
  )
}

/**
 * minWidth: 0 lets the input become narrower than its content in a browser, so it can't push out
 * of the box.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(8),
    paddingHorizontal: WD(12),
    borderWidth: 1,
    borderRadius: WD(8),
    borderColor: readColor(Core.Neutral.n40),
  },
  rounder: {marginTop: HD(8), borderRadius: WD(24)},
  glyphBox: {padding: WD(4)},
  input: {...KXStyle.preset08, flex: 1, minWidth: 0, minHeight: HD(44), padding: 0},
})

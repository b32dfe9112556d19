/*
 * Shows a pressable row that leads to the store's ads, followed by a divider.
 */
import {View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {glyphColor, rowStyles} from './rowStyles'

/**
 * The press is wrapped, so `onPress` is called without the touch event.
 */
export function AdsAndBooksCTA({onPress}: {onPress: () => void}) {
  // The fragment makes the row and its divider direct children of the parent, so they take part in
  // its layout without a box of their own. The divider comes after the row, unlike in the contact
  // rows, where it comes first.
  return (
    <>
      <Touchable
        onPress={() => onPress()}
        style={rowStyles.row}
        testID="AddsAndBooksCTA:TouchableOpacityRightIcon"
      >
        <View style={rowStyles.glyph}>
          <Glyphs.TagIcon size={16} color={glyphColor} testID="AddsAndBooksCTA:LeftIcon" />
        </View>
        <Text style={[KXStyle.preset08_bold, rowStyles.middle]} testID="AddsAndBooksCTA:Text">
          {getLocalizedString('adsAndBookCTA.heading')}
        </Text>
        <Glyphs.RightCaratIcon size={14} color={glyphColor} testID="AddsAndBooksCTA:RightIcon" />
      </Touchable>
      <View
        role="separator"
        accessibilityLabel={getLocalizedString('adsAndBookCTA.divider')}
        style={rowStyles.divider}
      />
    </>
  )
}

/*
 * Renders one pressable menu row: a text on the left, and on the right either an underlined link
 * text or a chevron. It knows nothing of destinations and leaves the press to its caller.
 */
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'

type MenuRowProps = {
  /**
   * Also part of the row's test id, so two rows with the same text in one section would share an
   * id.
   */
  text: string
  linkText?: string
  hasRuleAbove?: boolean
  onPress: () => void
  /** The test id of the row's section. */
  sectionId: string
}

/**
 * An empty `linkText` counts as none and gives the chevron. The rule lies outside the touchable,
 * so it isn't part of the pressable area. `onPress` is wrapped so that the caller's handler
 * doesn't receive the press event.
 */
export function MenuRow({text, linkText, hasRuleAbove, onPress, sectionId}: MenuRowProps) {
  return (
    <>
      {hasRuleAbove && <View style={styles.rule} />}
      <Touchable
        accessibilityLabel={`${text} ${linkText ?? ''}`}
        onPress={() => onPress()}
        style={styles.row}
        testID={`${sectionId}:${text}`}
      >
        <Text numberOfLines={2} style={styles.text} testID={`${sectionId}:SectionList:LabelTitle`}>
          {text}
        </Text>
        {linkText ? (
          <Text style={styles.link} testID={`${sectionId}:SectionList:LabelTitle:${linkText}`}>
            {linkText}
          </Text>
        ) : (
          <View testID={`${sectionId}:SectionList:RightArrow`}>
            <Glyphs.RightCaratIcon size={14} color={readColor(Core.Neutral.n90)} />
          </View>
        )}
      </Touchable>
    </>
  )
}

/**
 * `flex: 1` gives the text all the spare width, which pushes the link or chevron to the right
 * edge.
 */
const styles = StyleSheet.create({
  rule: {height: 1, marginHorizontal: WD(20), backgroundColor: readColor(Core.Neutral.n20)},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(16),
    minHeight: HD(48),
    paddingHorizontal: WD(20),
    paddingVertical: HD(8),
  },
  text: {...KXStyle.preset07, flex: 1},
  link: {
    ...KXStyle.preset08_bold,
    color: readColor(Core.Support.informationLink),
    textDecorationLine: 'underline',
  },
})

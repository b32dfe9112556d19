/*
 * Shows a link row that opens and closes a text below it. The open state lives in the component: a
 * press flips it, and the arrow, the `aria-expanded` value and the presence of the text all follow
 * from it. The parent can neither control the state nor learn of a change.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Touchable} from '../buttons/Touchable'
import {Text} from '../text/Text'
import {Core, readColor} from '../tokens/colors'
import {HD, KX, WD} from '../tokens/scaling'
import {KXStyle} from '../tokens/textPresets'

export const collapsibleWrapper = 'collapsible:Wrapper'
export const collapsibleTestId = 'collapsible:Component'
export const collapsibleLinkTestId = 'collapsible:link'
export const collapsibleArrowId = 'arrowTestId'
export const collapsibleContentTestId = 'collapsible:content'

type CollapsibleProps = {
  contentText?: string
  linkText?: string
  /** Only read at mount. */
  isOpenOnStart?: boolean
}

/**
 * While closed, the content isn't rendered at all, so a test or screen reader finds no content
 * element until the row is pressed.
 */
export function Collapsible({
  contentText,
  linkText = 'Collapsible Element',
  isOpenOnStart = false,
}: CollapsibleProps) {
  const [isOpen, setIsOpen] = useState(isOpenOnStart)
  // The arrow shows what a press will do: up while open, down while closed.
  const Carat = isOpen ? Glyphs.UpCaratIcon : Glyphs.DownCaratIcon
  return (
    <View style={styles.wrapper} testID={collapsibleWrapper}>
      <Touchable
        accessibilityLabel={linkText}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.row}
        testID={collapsibleTestId}
      >
        <Text accessibilityLabel={linkText} style={styles.link} testID={collapsibleLinkTestId}>
          {linkText}
        </Text>
        <Carat size={14} color={readColor(Core.Neutral.n80)} testID={collapsibleArrowId} />
      </Touchable>
      {isOpen && (
        <Text accessibilityLabel={contentText} style={styles.content} testID={collapsibleContentTestId}>
          {contentText}
        </Text>
      )}
    </View>
  )
}

/**
 * `flexShrink` on the link makes a long text wrap instead of pushing the arrow out of the row.
 */
const styles = StyleSheet.create({
  wrapper: {flex: 1, paddingHorizontal: WD(20), backgroundColor: readColor(Core.white)},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: WD(16),
    paddingVertical: HD(12),
  },
  link: {...KXStyle.preset07, flexShrink: 1, color: readColor(Core.Neutral.n80)},
  content: {...KXStyle.preset08, fontSize: KX(14), paddingBottom: HD(12)},
})

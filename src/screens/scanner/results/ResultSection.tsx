/*
 * Wraps one block of scan results in a divider band, an optional header row and the block's own
 * content. The header row depends on `title`: without one, or with an empty string, neither the
 * title nor `action` is rendered, while `children` still are.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {ViewDivider} from '@/components/layout/ViewDivider'
import {Text} from '@/components/text/Text'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'

type ResultSectionProps = {title?: string; titleTestID?: string; action?: ReactNode; children?: ReactNode}

/** A block of the sheet, below a grey band. */
export const ResultSection = ({title, titleTestID, action, children}: ResultSectionProps) => (
  <View>
    <ViewDivider style={styles.band} />
    {title ? (
      <View style={styles.header}>
        <Text
          accessibilityRole="header"
          style={isAppZV() ? styles.titleZV : styles.title}
          testID={titleTestID}
        >
          {title}
        </Text>
        {action}
      </View>
    ) : null}
    {children}
  </View>
)

/**
 * `flexShrink: 1` on both title styles lets a long title give way to the action beside it instead
 * of pushing it off the row.
 */
const styles = StyleSheet.create({
  band: {marginTop: HD(16), marginBottom: 0},
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: HD(52),
    paddingHorizontal: WD(20),
  },
  title: {...KXStyle.preset06_bold, flexShrink: 1},
  titleZV: {...KXStyle.preset05, flexShrink: 1},
})

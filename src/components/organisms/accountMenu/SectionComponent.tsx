/*
 * Turns a list of menu items into rows under an optional title and divider. A press hands the item
 * to `openMenuRow` together with the navigation object and the store callback, so the choice of
 * how to open a route is made there.
 */
import {StyleSheet, View} from 'react-native'
import {ViewDivider} from '@/components/layout/ViewDivider'
import {Text} from '@/components/text/Text'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {useNavigation} from '@/hooks/useNavigation'
import {MenuRow} from './MenuRow'
import type {AccountSettingsItem} from './menuRows'
import {openMenuRow} from './openMenuRow'

type SectionComponentProps = {
  items: AccountSettingsItem[]
  title?: string
  titleTestID?: string
  /** A thick divider above the section. */
  showDivider?: boolean
  /** Thin dividers between the rows. */
  showInnerDivider?: boolean
  /** Called by the rows that open the store finder. */
  navigateToStore?: () => void
  /**
   * Passed to each row as the prefix of its test ids, and used for the title's id if `titleTestID`
   * is missing.
   */
  testID: string
}

/** A group of menu rows. Each item contains its own destination. */
export function SectionComponent({
  items,
  title,
  titleTestID,
  showDivider,
  showInnerDivider,
  navigateToStore,
  testID,
}: SectionComponentProps) {
  // The navigation object is fetched here because `openMenuRow` is called from a press handler,
  // where hooks can't run. Item ids serve as keys, so they must be unique within `items`. Rules
  // are drawn from the second row on: three items get two. An empty list still shows its title.
  const navigation = useNavigation()
  return (
    <View testID={testID}>
      {showDivider && <ViewDivider />}
      {title ? (
        <Text
          accessibilityRole="header"
          accessibilityLabel={title}
          style={styles.title}
          testID={titleTestID ?? `${testID}:SectionList:HeaderTitle`}
        >
          {title}
        </Text>
      ) : null}
      {items.map((item, index) => (
        <MenuRow
          key={item.id}
          text={item.settingText}
          linkText={item.linkText}
          hasRuleAbove={showInnerDivider && index > 0}
          onPress={() => openMenuRow(item, navigation, navigateToStore)}
          sectionId={testID}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  title: {...KXStyle.preset06_bold, marginHorizontal: WD(20), marginTop: HD(8), marginBottom: HD(4)},
})

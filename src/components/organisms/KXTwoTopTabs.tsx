/*
 * Shows one or two tabs with a bar under the active one, and optionally the active tab's view
 * below them. The active index lives here, and the parent learns of it through callbacks at mount
 * and on each press. `selectedTab` has two roles: it is told about a selection, and with
 * `showActiveViews` it is also called during render to supply the view.
 */
import {type ReactNode, useEffect, useEffectEvent, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Touchable} from '../buttons/Touchable'
import {Text} from '../text/Text'
import {Core, readColor} from '../tokens/colors'
import {HD, WD} from '../tokens/scaling'
import {KXStyle} from '../tokens/textPresets'

export const KXTwoTopTabsTestId = {tab1: 'KXTwoTopTabs:Tab1', tab2: 'KXTwoTopTabs:Tab2'}

type KXTwoTopTabsProps = {
  tab1Title: string
  tab2Title?: string
  /** Called with the tab's index at mount and on each press. With `showActiveViews` it also renders the tab's view. */
  selectedTab: ((index: number) => ReactNode) | ((index: number) => void)
  initialTab?: number
  onTabChange?: (isSecondTab: boolean) => void
  onViewChange?: () => void
  showActiveViews?: boolean
  /** If true, `onViewChange` isn't called. */
  showDescriptionAndSpecifications?: boolean
  /** Have no effect: the titles' colours are fixed. */
  activeTabTextColor?: string
  idleTabTextColor?: string
}

export function KXTwoTopTabs({
  tab1Title,
  tab2Title,
  selectedTab,
  initialTab = 0,
  onTabChange,
  onViewChange,
  showActiveViews = false,
  showDescriptionAndSpecifications = false,
}: KXTwoTopTabsProps) {
  // `initialTab` counts only for the first render; a later change of the prop doesn't move the
  // selection.
  const [activeIndex, setActiveIndex] = useState(initialTab)

  // As an effect event it can use the props while the effect below keeps an empty dependency list
  // and so isn't repeated when they change.
  const reportFirstTab = useEffectEvent(() => {
    selectedTab(initialTab)
  })
  useEffect(() => reportFirstTab(), [])

  // The index is passed on explicitly, because `activeIndex` keeps its old value until the next
  // render. Pressing the tab that is already active calls the callbacks again. For the second tab,
  // `onTabChange` gets true and `selectedTab` gets 1.
  const select = (index: number) => {
    setActiveIndex(index)
    onTabChange?.(index === 1)
    selectedTab(index)
    if (!showDescriptionAndSpecifications) onViewChange?.()
  }

  // With `showActiveViews`, `selectedTab` runs on every render, so it must not set state
  // unconditionally. Without a second title the first tab takes the whole row.
  return (
    <View>
      <View style={styles.row}>
        <Tab
          title={tab1Title}
          isActive={activeIndex === 0}
          onPress={() => select(0)}
          testID={KXTwoTopTabsTestId.tab1}
        />
        {tab2Title ? (
          <Tab
            title={tab2Title}
            isActive={activeIndex === 1}
            onPress={() => select(1)}
            testID={KXTwoTopTabsTestId.tab2}
          />
        ) : null}
      </View>
      {showActiveViews && (selectedTab(activeIndex) as ReactNode)}
    </View>
  )
}

type TabProps = {
  title: string
  isActive: boolean
  onPress: () => void
  testID: string
}

function Tab({title, isActive, onPress, testID}: TabProps) {
  return (
    <Touchable accessibilityState={{selected: isActive}} onPress={onPress} style={styles.tab} testID={testID}>
      <Text numberOfLines={2} style={[styles.title, !isActive && styles.idle]}>
        {title}
      </Text>
      {isActive && <View style={styles.bar} />}
    </Touchable>
  )
}

/**
 * The minimum height lets a title of two lines make its tab taller. The bar is positioned
 * absolutely, so it doesn't shift the title when it appears.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderBottomColor: readColor(Core.Neutral.n20),
    backgroundColor: readColor(Core.white),
  },
  tab: {
    flex: 1,
    justifyContent: 'center',
    minHeight: HD(48),
    paddingVertical: HD(8),
    paddingHorizontal: WD(4),
  },
  title: {...KXStyle.preset07_bold, textAlign: 'center'},
  idle: {color: readColor(Core.Neutral.n70)},
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: HD(4),
    backgroundColor: readColor(Core.Primary.p60),
  },
})

/*
 * Draws the row of tabs and reports the chosen index to the parent, which owns activeTab. Whether
 * the shopper sees associate offers decides the layout: three tabs of equal width that fill the
 * page, or four wider ones in a row that scrolls and keeps the active tab near the middle. The
 * position in tabs is the tab's number throughout, so the order of the labels must match HubTab.
 */
import {memo, useEffect, useRef} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {Touchable} from '@/components/buttons/Touchable'
import {seesAssociateOffers} from '@/components/organisms/couponClip/couponRules'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, isNarrowScreen, PAGE_WIDTH} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {useStored} from '@/hooks/useStored'
import {eventName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import {HubTab} from './hubTabs'

type KXTopTabsProps = {
  tabs: string[]
  activeTab: number
  selectedTab: (index: number) => void
  testID: string
}

/**
 * On a page 390 wide this gives 162, so four tabs take 648 and the row has to scroll. To centre
 * tab 2, its middle at 2.5 * 162 = 405 less half a page gives x = 210. For tab 0 the result is 81
 * - 195 = -114, which is raised to 0.
 */
const scrollingTabWidth = PAGE_WIDTH / 3 + 32

/** Scrolls the active tab to the middle as far as possible, because four tabs are wider than the screen. */
const centre = (row: ScrollView | null, tab: number) =>
  row?.scrollTo({x: Math.max(0, (tab + 0.5) * scrollingTabWidth - PAGE_WIDTH / 2), animated: false})

/** The hub's row of tabs. Only associates see the one with associate offers. */
export function KXTopTabs({tabs, activeTab, selectedTab, testID}: KXTopTabsProps) {
  const row = useRef<ScrollView>(null)
  const isAssociate = useStored(seesAssociateOffers)

  // The parent switches first, then the press is reported. Stripping everything but letters
  // removes the count, so "Clipped (5)" is reported as "Clipped" however many coupons are clipped.
  const onTabSelection = (index: number, label: string) => {
    selectedTab(index)
    GAManager.trackEvent(eventName.TAB_CLICK, {event_parameter3: label.replace(/[^a-z]/gi, '')})
  }

  // Handles a change of tab or of associate status. At the first run the content may not be laid
  // out yet, so onContentSizeChange centres the tab again once its width is known.
  useEffect(() => {
    if (isAssociate) centre(row.current, activeTab)
  }, [isAssociate, activeTab])

  // A hidden tab yields null instead of being filtered out, so the indexes of the tabs after it,
  // and with them their keys and the values passed to selectedTab, stay the same.
  return (
    <View testID={testID} style={styles.row}>
      <ScrollView
        ref={row}
        onContentSizeChange={() => isAssociate && centre(row.current, activeTab)}
        testID={`${testID}:subContainer`}
        horizontal
        scrollEnabled={isAssociate}
        showsHorizontalScrollIndicator={false}
      >
        {tabs.map((label, index) =>
          index === HubTab.ASSOCIATE_OFFERS && !isAssociate ? null : (
            <Tab
              key={index}
              index={index}
              label={label}
              isActive={index === activeTab}
              isAssociate={isAssociate}
              onSelect={onTabSelection}
            />
          ),
        )}
      </ScrollView>
    </View>
  )
}

type TabProps = {
  index: number
  label: string
  isActive: boolean
  isAssociate: boolean
  onSelect: (index: number, label: string) => void
}

/** Memoized, because each clip changes the count in one label, and the other tabs needn't re-render. */
const Tab = memo(function Tab({index, label, isActive, isAssociate, onSelect}: TabProps) {
  // The label doubles as the test ID, so the ID of the clipped tab changes with its count. Fixed
  // tabs have less room for a line of text, so their font may grow by 5% only, against 20% in the
  // scrolling row.
  return (
    <View testID={`${label}:container`} style={isAssociate ? styles.scrollingTab : styles.fixedTab}>
      <Touchable
        testID={label}
        accessibilityLabel={label}
        onPress={() => onSelect(index, label)}
        style={styles.tab}
      >
        <Text
          numberOfLines={1}
          maxFontSizeMultiplier={isAssociate ? 1.2 : 1.05}
          style={[styles.label, !isActive && styles.otherLabel]}
        >
          {label}
        </Text>
      </Touchable>
      <View style={[styles.bar, isActive && styles.activeBar]} />
    </View>
  )
})

/**
 * Each tab has a bar of the same height and only the active one colours it, so switching tabs
 * doesn't shift the layout.
 */
const styles = StyleSheet.create({
  row: {
    borderBottomWidth: 1,
    borderColor: readColor(Core.Neutral.n20),
    backgroundColor: readColor(Core.white),
  },
  fixedTab: {width: PAGE_WIDTH / 3},
  scrollingTab: {width: scrollingTabWidth},
  tab: {height: HD(44), paddingTop: HD(8), alignItems: 'center', justifyContent: 'center'},
  label: isNarrowScreen ? KXStyle.preset08_bold : KXStyle.preset07_bold,
  otherLabel: {color: readColor(Core.Neutral.n70)},
  bar: {height: HD(4)},
  activeBar: {backgroundColor: readColor(Core.Primary.p60)},
})

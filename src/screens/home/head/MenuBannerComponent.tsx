/*
 * Shows the menu as a band of text links that scrolls sideways. The items come from a hook
 * together with a flag that tells whether loading has ended. Until then an empty band stands in
 * for the menu, and if loading ends without items, the band disappears. A press opens the item's
 * link, either in the iframe screen or elsewhere, and is then reported to analytics.
 */
import {ScrollView, StyleSheet, View} from 'react-native'
import {Touchable} from '@/components/buttons/Touchable'
import {getListKeys} from '@/components/lists/listKeys'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {useNavigation} from '@/hooks/useNavigation'
import type {MenuItem} from '@/types/content'
import {eventName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import {openFrameOrLink} from '../feed/blockLinks'
import {useMenuBanner} from './useMenuBanner'

export function MenuBannerComponent(props: {menuName?: string; refreshing?: boolean}) {
  const navigation = useNavigation()
  const {menuData, hasEnded} = useMenuBanner(props)
  // Reserves the menu's space, because everything below it would move when it loads.
  if (menuData.length === 0) return hasEnded ? null : <View style={styles.band} />

  // The position counts from 0 and is sent as a string together with the number of items, so the
  // third of five items reports "2" and "5".
  const open = (item: MenuItem, index: number) => {
    openFrameOrLink(navigation, item)
    GAManager.trackEvent(eventName.MENU_BANNER_CLICKS, {
      event_parameter11: item.title,
      event_parameter3: String(index),
      event_parameter4: String(menuData.length),
    })
  }

  // Derived from the titles and read by index below, so the keys must come from the same list that
  // is mapped.
  const keys = getListKeys(menuData, ({title}) => title)
  return (
    <View style={styles.band} testID="MenuBannerComponent:TestId">
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.items}
        testID="Menu:FlatList"
      >
        {menuData.map((item, index) => (
          <Touchable
            key={keys[index]}
            accessibilityLabel={item.title}
            onPress={() => open(item, index)}
            style={styles.item}
            testID={`MenuBannerComponent:MenuButton${item.title}`}
          >
            <Text style={styles.title}>{item.title}</Text>
          </Touchable>
        ))}
      </ScrollView>
    </View>
  )
}

/**
 * `flexGrow` stretches the content to the full width of the band, so a few items spread out
 * evenly, while a longer menu grows past the edge and scrolls. `minHeight` lets the band grow with
 * larger text. The paddings of list and item add up, so the first title starts WD(20) from the
 * edge.
 */
const styles = StyleSheet.create({
  band: {minHeight: HD(32), backgroundColor: readColor(Core.Neutral.n15)},
  items: {flexGrow: 1, justifyContent: 'space-between', paddingHorizontal: WD(10)},
  item: {paddingVertical: HD(8), paddingHorizontal: WD(10)},
  title: {...KXStyle.preset09_bold, textAlign: 'center', color: readColor(Core.Support.brandEmphasis)},
})

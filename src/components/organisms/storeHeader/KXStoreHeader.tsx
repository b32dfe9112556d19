/*
 * Shows the current store and leads to the store finder. `useRestoredStore` supplies the store
 * and, on each focus, also copies it into the slice, so mounting this header affects more than its
 * own display. One press handler serves every layout: the ZV brand gets one of two bars, depending
 * on whether a store is kept, and other brands get the title, address and link built here.
 */
import {StyleSheet, View} from 'react-native'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {StoreLink} from './StoreLink'
import {useRestoredStore} from './useRestoredStore'
import {ZVStoreNotSelected} from './ZVStoreNotSelected'
import {ZVStoreSelected} from './ZVStoreSelected'

type KXStoreHeaderProps = {
  /** Only with `hideChangeStore`: the address of a store other than the shopper's. */
  storeAddress?: string
  hideChangeStore?: boolean
}

/** Shows for which store a screen's content is, with a link to the store finder. */
export function KXStoreHeader({storeAddress, hideChangeStore = false}: KXStoreHeaderProps) {
  const navigation = useNavigation()
  // Called even when `storeAddress` replaces the shown address, since the copy into the slice is
  // still needed then.
  const store = useRestoredStore()
  // Used both as the link's title and as the tracked name, so analytics gets the localized text
  // that the shopper pressed.
  const linkText = getLocalizedString(store ? 'store.change' : 'store.selectAStore')

  const onPressChangeStore = () => {
    GAManager.trackButtonClick(linkText)
    // The finder's param is optional rather than nullable, hence null becomes undefined.
    navigation.push(RouteNames.storeFinder, {currentStore: store ?? undefined})
  }

  // This return has to stay below the hooks, whose order must be the same in each render. The ZV
  // bars take neither `storeAddress` nor `hideChangeStore`.
  if (isAppZV()) {
    return store ? (
      <ZVStoreSelected currentStore={store} onPressChangeStore={onPressChangeStore} />
    ) : (
      <ZVStoreNotSelected onSelectAStorePress={onPressChangeStore} />
    )
  }

  // A kept store without an address gives undefined and so an empty line; the "no store" text is
  // only for a missing store. `storeAddress` wins over both if `hideChangeStore` is set and it
  // isn't empty: with "12 Market Street" and no link, that is the text shown.
  const ownAddress = store ? store.address?.address1 : getLocalizedString('store.noStoreSelected')
  return (
    <View style={styles.bar} testID="StoreHeaderView:MainView">
      <View style={styles.store}>
        <Text style={styles.title} testID="StoreYourStoreTitle:Text">
          {getLocalizedString(hideChangeStore ? 'store.storeHeaderTitle' : 'store.storeHeaderTitleUser')}
        </Text>
        <Text numberOfLines={1} style={KXStyle.preset08_bold} testID="StoreAddressTextView:TextCopy">
          {(hideChangeStore && storeAddress) || ownAddress}
        </Text>
      </View>
      {!hideChangeStore && (
        <View style={styles.change}>
          <StoreLink
            title={linkText}
            onPress={onPressChangeStore}
            textStyle={styles.link}
            testID="StoreChangeCTA:ChangeButton"
            textTestID="storeHeaderLinkText:TestID"
          />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(8),
    minHeight: HD(52),
    paddingVertical: HD(8),
    paddingHorizontal: WD(20),
    backgroundColor: readColor(Core.Neutral.n15),
  },
  store: {flex: 1},
  title: {...KXStyle.preset09, color: readColor(Core.Neutral.n80)},
  change: {minWidth: '25%', alignItems: 'flex-end'},
  link: {...KXStyle.preset08_bold, color: readColor(Core.Support.informationLink)},
})

/*
 * Shows the selected store's name, its opening state and today's hours in the shared bar, with a
 * link to change it. The record passed in decides which parts appear, so a store with few fields
 * still gives a usable bar. The status is worked out in a component of its own, which exists only
 * when the record says whether the store is temporarily closed.
 */
import {StyleSheet, View} from 'react-native'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {useStored} from '@/hooks/useStored'
import {getLocalizedString, type LocalizationKey} from '@/localization/localization'
import type {StoreRecord} from '@/types/store'
import {getOpeningHours, getTodayHours, isClosingSoon} from '@/utils/stores'
import {StoreBar} from './StoreBar'
import {StoreLink} from './StoreLink'

type ZVStoreSelectedProps = {currentStore: StoreRecord; onPressChangeStore?: () => void}

export function ZVStoreSelected({currentStore, onPressChangeStore}: ZVStoreSelectedProps) {
  // A missing or empty name leaves out its line. The `typeof` check separates false from
  // undefined: false means the state is known and shows the row, undefined hides it.
  return (
    <StoreBar
      link={
        <StoreLink
          title={getLocalizedString('storeSelectedBannerHomeScreen.linkText')}
          accessibilityHint={getLocalizedString('storeSelectedBannerHomeScreen.changeTextAccessibilityHint')}
          onPress={onPressChangeStore}
          textStyle={KXStyle.preset09_bold}
          testID="ZVStoreSelectedLinkButton:TestId"
          textTestID="ZVStoreSelectedLinkHeader:TestId"
        />
      }
    >
      {currentStore.name ? (
        <Text style={KXStyle.preset10_bold} testID="ZVStoreSelectedAddress:TestId">
          {currentStore.name}
        </Text>
      ) : null}
      {typeof currentStore.temporarilyClosed === 'boolean' && <StatusRow store={currentStore} />}
    </StoreBar>
  )
}

/**
 * The order matters: a temporary closure outranks `currentlyOpen`, and closing soon is asked only
 * for an open store. A missing `currentlyOpen` counts as closed. Example: both flags true gives
 * the temporarily closed text.
 */
const statusKeyOf = (store: StoreRecord): LocalizationKey => {
  if (store.temporarilyClosed) return 'storeSelectedBannerHomeScreen.temporarilyClosedText'
  if (!store.currentlyOpen) return 'storeSelectedBannerHomeScreen.closeText'
  return isClosingSoon(store) ? 'store.closesSoon' : 'storeSelectedBannerHomeScreen.openText'
}

function StatusRow({store}: {store: StoreRecord}) {
  // The bar stays mounted for hours. Without `useStored` the React Compiler would memoize the first result.
  const {statusKey, hours} = useStored(() => ({
    statusKey: statusKeyOf(store),
    hours: getOpeningHours(getTodayHours(store)),
  }))
  // Repeats the first two tests of `statusKeyOf` as a boolean for the colour. A store that closes
  // soon is still open here, so only its text changes.
  const isOpen = store.currentlyOpen && !store.temporarilyClosed
  // An open store gets a colour of its own only in the ZV brand; elsewhere the style is `false`,
  // which React Native skips, and the preset stays. Hours follow the status unless the store is
  // temporarily closed or has none for today. Example: closed for the night with hours known gives
  // the closed text in the error colour, then the dot and the hours. The dot is hidden from screen
  // readers.
  return (
    <View style={styles.status}>
      <Text
        style={[KXStyle.preset10_bold, isOpen ? isAppZV() && styles.openZV : styles.closed]}
        testID="ZVStoreSelectedStoreStatus:TestId"
      >
        {getLocalizedString(statusKey)}
      </Text>
      {!store.temporarilyClosed && hours ? (
        <>
          <Text aria-hidden style={KXStyle.preset10} testID="ZVStoreSelectedDotHeader:TestId">
            {getLocalizedString('storeSelectedBannerHomeScreen.dot')}
          </Text>
          <Text style={KXStyle.preset10} testID="ZVStoreSelectedStoreTimingsHeader:TestId">
            {hours}
          </Text>
        </>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  status: {flexDirection: 'row', flexWrap: 'wrap', columnGap: WD(4)},
  openZV: {color: readColor(Core.Primary.p80)},
  closed: {color: readColor(Core.Support.error)},
})

/*
 * Places the brand's logo next to the search field at the top of the home screen. On Zolvane the
 * logo is a button that calls `onLogoPress`, and otherwise it is a plain image for screen readers.
 * The search field gets its behaviour from a hook, which is told that the search starts from the
 * home screen.
 */
import {StyleSheet, View} from 'react-native'
import {HomepageLogo, HomepageLogoZV} from '@/assets/icons/logos'
import {reachBeyond, Touchable} from '@/components/buttons/Touchable'
import {KXPlpSearchHeader} from '@/components/organisms/searchBar/KXPlpSearchHeader'
import {useSearchEntry} from '@/components/organisms/searchBar/useSearchEntry'
import {Core, readColor} from '@/components/tokens/colors'
import {WD} from '@/components/tokens/scaling'
import {isAppZV} from '@/config/brand'
import {screenName} from '@/utils/analyticsNames'

/** Zolvane has no pull to refresh. Pressing its logo reloads the feed instead. */
export function SearchRow({onLogoPress}: {onLogoPress: () => void}) {
  // Spread into the search header before the other props, so those written out there win over
  // entries of the same name.
  const entry = useSearchEntry({ScreenNameComingFrom: screenName.HOME})
  return (
    <View role="group" accessibilityLabel="Search Container" style={styles.row} testID="SearchContainer">
      {isAppZV() ? (
        <Touchable
          accessibilityLabel="Zolvane, image"
          onPress={onLogoPress}
          style={reachBeyond(4)}
          testID="KxAppHeaderIconTestId"
        >
          <HomepageLogoZV />
        </Touchable>
      ) : (
        <View accessible accessibilityRole="image" accessibilityLabel="Kovex, image" testID="KXLogo:TestID">
          <HomepageLogo />
        </View>
      )}
      <KXPlpSearchHeader {...entry} isHomeScreen showScanIcon headerStyle={styles.bar} style={styles.field} />
    </View>
  )
}

/**
 * The search bar takes the width that the logo leaves. Its own left padding is 0 because the row's
 * `gap` already separates the two.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(8),
    paddingLeft: WD(20),
    backgroundColor: readColor(Core.Primary.p60),
  },
  bar: {flex: 1},
  field: {paddingLeft: 0},
})

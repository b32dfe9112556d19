/*
 * Asks a shopper without a store to choose one. It doesn't check whether a store is kept, so the
 * caller decides when to mount it. Either the compact bar or the two-line banner is returned, and
 * both send their press through the same handler, which records the click and then opens the store
 * finder.
 */
import {StyleSheet, View} from 'react-native'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import {buttonName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {StoreLink} from './StoreLink'
import {ZVStoreNotSelected} from './ZVStoreNotSelected'

type NoStoreSelectedBannerProps = {
  /** The text after the link: what a store is needed for. */
  forText?: string
  /** Shows the one-line bar instead of the banner. */
  isLegacyStore?: boolean
}

export function NoStoreSelectedBannerHomeScreen({
  forText,
  isLegacyStore = false,
}: NoStoreSelectedBannerProps) {
  const navigation = useNavigation()

  // Tracks a fixed button name instead of the localized link text, so the event is the same in
  // each language. The finder is opened without a `currentStore`, as there is none to hand over.
  const onSelectAStorePress = () => {
    GAManager.trackButtonClick(buttonName.SELECT_STORE)
    navigation.push(RouteNames.storeFinder)
  }

  // Either condition is enough for the bar. `forText` has no place there and is dropped.
  if (isAppZV() || isLegacyStore) return <ZVStoreNotSelected onSelectAStorePress={onSelectAStorePress} />

  // The link and the text after it read as one sentence. `??` falls back to the default text only
  // for a missing `forText`; an empty string is kept and leaves the link alone on its line.
  return (
    <View style={styles.banner} testID="NoStoreSelectedBannerHomeScreenHeader:Component">
      <Text style={KXStyle.preset05_bold} testID="NoStoreSelectedBannerHomeScreenHeader:TestID">
        {getLocalizedString('storeSelectedBannerHomeScreen.prefix')}
      </Text>
      <View style={styles.line}>
        <StoreLink
          title={getLocalizedString('noStoreSelectedBannerHomeScreen.linkText')}
          onPress={onSelectAStorePress}
          textStyle={styles.link}
          testID="NoStoreSelectedBannerHomeScreenLinkButton:TestID"
          textTestID="NoStoreSelectedBannerHomeScreenLinkHeader:TestID"
        />
        <Text style={styles.purpose} testID="NoStoreSelectedBannerHomeScreenText:TestID">
          {forText ?? getLocalizedString('noStoreSelectedBannerHomeScreen.forText')}
        </Text>
      </View>
    </View>
  )
}

/**
 * `line` wraps, and `purpose` may shrink, so a long translation breaks onto further lines instead
 * of running off the screen. The small `columnGap` takes the place of a space between link and
 * text.
 */
const styles = StyleSheet.create({
  banner: {
    gap: HD(4),
    paddingVertical: HD(16),
    paddingHorizontal: WD(20),
    backgroundColor: readColor(Core.white),
  },
  line: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: WD(3)},
  link: {...KXStyle.preset08_bold, color: readColor(Core.Support.informationLink)},
  purpose: {...KXStyle.preset08, flexShrink: 1},
})

/*
 * Fills the shared bar with a prompt and a link for a shopper who has no store; the press itself
 * is left to the caller.
 */
import {Text} from '@/components/text/Text'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import {StoreBar} from './StoreBar'
import {StoreLink} from './StoreLink'

export function ZVStoreNotSelected({onSelectAStorePress}: {onSelectAStorePress?: () => void}) {
  // The prompt depends on the brand because other brands reach this bar too, through
  // `isLegacyStore` of the home screen banner.
  return (
    <StoreBar
      testID="ZVNoStoreSelectedHeader:Component"
      link={
        <StoreLink
          title={getLocalizedString('noStoreSelectedBannerHomeScreen.linkText')}
          onPress={onSelectAStorePress}
          textStyle={KXStyle.preset09_bold}
          testID="ZVNoStoreSelectedLinkButton:TestID"
          textTestID="ZVNoStoreSelectedLinkHeader:TestID"
        />
      }
    >
      <Text style={KXStyle.preset10_bold} testID="ZVNoStoreSelectedHeader:TestID">
        {getLocalizedString(
          isAppZV() ? 'noStoreSelectedBannerHomeScreen.title' : 'storeSelectedBannerHomeScreen.prefix',
        )}
      </Text>
    </StoreBar>
  )
}

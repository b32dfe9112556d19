/*
 * Renders the body of the account page, for a signed-in shopper or a guest. The profile decides
 * between the two: a shopper gets a greeting, the personal, store and settings sections and a
 * sign-out button, while a guest gets the login section in their place. Support, app update, legal
 * rows and footer appear for both. Choosing a store and signing out are left to the parent through
 * callbacks.
 */
import {StyleSheet} from 'react-native'
import {AccountLoginSectionComponent} from '@/components/organisms/accountMenu/AccountLoginSectionComponent'
import {AccountSettingsFooter} from '@/components/organisms/accountMenu/AccountSettingsFooter'
import {appUpdateBtn} from '@/components/organisms/accountMenu/appUpdateBtn'
import {
  accountLegalItems,
  accountSettingsItems,
  accountSupportItems,
  accountSupportItemsForNotLoggedIn,
  noStoreSelectedItems,
  personalInfo,
  yourStoreItems,
} from '@/components/organisms/accountMenu/menuRows'
import {SectionComponent} from '@/components/organisms/accountMenu/SectionComponent'
import {Text} from '@/components/text/Text'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {getIsPrivacyOptionsEnabled} from '@/config/configuration'
import {useProfile, useStored} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import {filterAccountSettingsItems} from '@/utils/account'
import {SignOutButton} from './SignOutButton'

/**
 * A missing or empty `storeAddress` counts as no store: the store section then shows
 * `noStoreSelectedItems` and its title has no test ID.
 */
type AccountComponentProps = {storeAddress?: string; onStorePress: () => void; onSignOut: () => void}

const yourStoreTestId = 'AccountSettings:YourStoreInfo'

export function AccountComponent({storeAddress, onStorePress, onSignOut}: AccountComponentProps) {
  const profile = useProfile()
  // A profile without an email, or with an empty one, is treated as a guest. The first name may be
  // missing even for a shopper, and the greeting then ends after its title.
  const isSignedIn = Boolean(profile?.email)
  // Used only in the signed-in part, but read up here because React needs the same hooks in the
  // same order on each render.
  const hasPrivacyOptions = useStored(getIsPrivacyOptionsEnabled)
  // The condition picks the function to pass, not whether the hook runs, so signing in or out
  // keeps the hook order.
  const supportItems = useStored(isSignedIn ? accountSupportItems : accountSupportItemsForNotLoggedIn)
  const legalItems = useStored(accountLegalItems)
  // Also part of the title's test ID, which therefore changes with the language.
  const yourStore = getLocalizedString('account.yourStore')
  const isZV = isAppZV()

  // `appUpdateBtn` is called as a function, not rendered as an element, so a hook inside it would
  // count as one of this component's.
  return (
    <>
      {isSignedIn ? (
        <>
          <Text
            style={[isZV ? KXStyle.preset05_bold : KXStyle.preset04_bold, styles.greeting]}
            testID="AccountSettings:UserInfo"
          >
            {`${getLocalizedString('account.greetingTitle')} ${profile?.firstName ?? ''}`}
          </Text>
          <SectionComponent items={personalInfo} testID="AccountSettings:PersonalInfo" />
          <SectionComponent
            title={yourStore}
            titleTestID={storeAddress ? `${yourStoreTestId}:${yourStore}` : undefined}
            items={storeAddress ? yourStoreItems(storeAddress) : noStoreSelectedItems()}
            navigateToStore={onStorePress}
            testID={yourStoreTestId}
          />
          <SectionComponent
            title={getLocalizedString('accountSettings.heading')}
            items={filterAccountSettingsItems(hasPrivacyOptions, accountSettingsItems)}
            showDivider
            showInnerDivider={isZV}
            testID="AccountSubSettings:SubSettings"
          />
        </>
      ) : (
        <AccountLoginSectionComponent />
      )}
      <SectionComponent
        title={getLocalizedString('supportSettings.heading')}
        items={supportItems}
        showDivider
        showInnerDivider={isZV}
        testID={
          isSignedIn
            ? 'AccountSupportSettings:SupportSettings'
            : 'AccountSupportSettings:SupportSettingsForNotLoggedIn'
        }
      />
      {appUpdateBtn({showDivider: isZV})}
      <SectionComponent
        title={getLocalizedString('legalSettings.heading')}
        items={legalItems}
        showDivider
        showInnerDivider={isZV}
        testID="AccountComponentLegalSettings:LegalSettings"
      />
      {isSignedIn && (
        <SignOutButton onPress={onSignOut} style={styles.signOut} testID="AccountSection: SignOutButton" />
      )}
      <AccountSettingsFooter />
    </>
  )
}

const styles = StyleSheet.create({
  greeting: {marginHorizontal: WD(20), marginTop: HD(20)},
  signOut: {marginHorizontal: WD(20), marginTop: HD(16)},
})

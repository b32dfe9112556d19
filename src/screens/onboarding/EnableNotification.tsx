/*
 * Runs the onboarding step that asks for permission to send notifications, then takes the shopper
 * back to where the journey began. Both choices end in endJourney, which picks the destination
 * from the route's origin flags. They differ in what is stored and in where a shopper from the
 * account goes. Accepting first waits for the system's answer, saves it and only then leaves;
 * skipping leaves at once.
 */
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Icons} from '@/assets/icons/Icons'
import {MainButton} from '@/components/organisms/form/MainButton'
import {
  resetNavigationToAccount,
  resetNavigationToDefault,
  returnToProductPage,
  updateVisitedOnboardStack,
} from '@/components/organisms/onboardingFlow/onboardingFlow'
import {Core, readColor} from '@/components/tokens/colors'
import {WD} from '@/components/tokens/scaling'
import {isAppZV, isKXApp} from '@/config/brand'
import {useOnePress} from '@/hooks/useOnePress'
import {useScreenView} from '@/hooks/useScreenView'
import {getLocalizedString} from '@/localization/localization'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {saveGuestFlagInStorage} from '@/localStorage/session'
import {log} from '@/platform/log'
import {permissions} from '@/platform/permissions'
import type {ScreenProps} from '@/types/routes'
import {buttonName, screenName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import {isTopOfStack, resetNavigation} from '@/utils/navigation'
import {enableNotificationIfNotEnabled} from '@/utils/pushNotifications'
import RouteNames from '@/utils/routeNames'
import {StepLink, StepPage} from './StepPage'

/** Zolvane stores that the onboarding is complete. */
const handleOnboardingFlow = () => {
  // The other brand stores nothing here, so callers can call this without checking the brand.
  if (!isAppZV()) return
  LocalStorage.saveItem(StorageKeys.FIRST_TIME_HOME, {value: true})
  saveGuestFlagInStorage(true)
}

export function EnableNotification({navigation, route}: ScreenProps<'EnableNotification'>) {
  const {isComingFromAccount, isComingFromPDP, isComingFromCart, screenCount} = route.params ?? {}
  const {isBusy, runOnce} = useOnePress()

  useScreenView(screenName.ENABLE_NOTIFICATIONS)

  /** Returns to where the journey began, but only once: a second press would close the screen below. */
  const endJourney = (returnToAccount: () => void) => {
    if (!isTopOfStack(navigation, route)) return
    // The first flag set decides: account, then product page, then cart. The caller supplies the
    // account destination because the two choices differ there.
    if (isComingFromAccount) returnToAccount()
    else if (isComingFromPDP) returnToProductPage(navigation, screenCount)
    else if (isComingFromCart) resetNavigation(navigation, RouteNames.tabCart)
    else {
      // Stored before the reset, so the default screen already finds the values when it opens.
      // After a granted permission this is the second call, which writes the same values again.
      handleOnboardingFlow()
      resetNavigationToDefault(navigation)
      updateVisitedOnboardStack(RouteNames.enableNotification)
    }
  }

  const handleEnableNotification = () =>
    runOnce(async () => {
      GAManager.trackButtonClick(buttonName.ENABLE_NOTIFICATIONS)
      try {
        // The handler runs inside the try as well, so an error in saving or navigating is also
        // logged here. If the request itself fails, no status is saved and the step stays open.
        handlerAfterPermission(await permissions.notifications.request())
      } catch (error) {
        log('Error in Notification Permission', error)
      }
    })

  // Takes any status, not only a grant: a refusal is saved and ends the journey too.
  const handlerAfterPermission = (status: string) => {
    if (status === 'granted') {
      enableNotificationIfNotEnabled()
      // Needed here because endJourney stores the completion only on its default path. A shopper
      // who grants the permission on the way from the account, a product or the cart would
      // otherwise miss it.
      handleOnboardingFlow()
    }
    // The status is saved as the system reported it. Skipping the step leaves the stored value
    // untouched.
    LocalStorage.saveItem(StorageKeys.PUSH_NOTIFICATIONS, status)
    endJourney(() => resetNavigationToAccount(navigation))
  }

  const handleNotNow = () => {
    GAManager.trackButtonClick(buttonName.NOT_NOW)
    // The destination is chosen only when the journey began in the account; with any other origin
    // this function isn't called.
    endJourney(() =>
      isKXApp() ? resetNavigation(navigation, RouteNames.tabMore) : resetNavigationToAccount(navigation),
    )
  }

  return (
    <StepPage
      picture={
        isAppZV() ? (
          <Icons.BellZV width={pictureSize} height={pictureSize} />
        ) : (
          <View aria-hidden style={styles.coin}>
            <Glyphs.EmailIcon
              size={WD(52)}
              color={readColor(Core.Primary.p60)}
              testID="EnableNotification:EmailIcon"
            />
          </View>
        )
      }
      title={getLocalizedString('enableNotification.title')}
      paragraphs={[
        getLocalizedString('enableNotification.bodyOne'),
        getLocalizedString('enableNotification.bodyTwo'),
      ]}
      testIDs={testIDs}
      footer={
        <>
          <MainButton
            title={getLocalizedString('enableNotification.primaryButtonTitle')}
            disable={isBusy}
            onPress={handleEnableNotification}
            testID="EnableNotification:HandleEnableNotification"
          />
          <StepLink
            title={getLocalizedString('enableNotification.secondaryButtonTitle')}
            isBusy={isBusy}
            onPress={handleNotNow}
            testID="EnableNotification:NotNow"
          />
        </>
      }
    />
  )
}

/** The name under which the onboarding stack imports this step. */
export const EnableNotificationScreen = EnableNotification

const testIDs = {
  content: 'EnableNotification:Header',
  title: 'EnableNotification:Title',
  paragraphs: ['EnableNotification:Body'],
  footer: 'EnableNotification:Footer',
}

/**
 * Must stay above the styles, which read it while the module loads. The component uses it later,
 * at render.
 */
const pictureSize = WD(128)

/**
 * Half the side as radius makes the square a circle: at a scale of 1 that is 128 wide with a
 * radius of 64.
 */
const styles = StyleSheet.create({
  coin: {
    width: pictureSize,
    height: pictureSize,
    borderRadius: pictureSize / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: readColor(Core.Primary.p10),
  },
})

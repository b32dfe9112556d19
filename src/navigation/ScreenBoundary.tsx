import {NavigationContext} from '@react-navigation/native'
import {type ReactNode, use} from 'react'
import {StyleSheet, View} from 'react-native'
import KXButton from '@/components/buttons/KXButton'
import {ErrorBoundary} from '@/components/layout/ErrorBoundary'
import {ServiceError} from '@/components/toasts/ServiceError'
import {Core, readColor} from '@/components/tokens/colors'
import {HD} from '@/components/tokens/scaling'
import {getLocalizedString} from '@/localization/localization'
import {hideSplash} from '@/platform/splash'

function FailedScreen({name, onRetry}: {name: string; onRetry: () => void}) {
  // Undefined for the root's boundary, which is outside the navigation.
  const navigation = use(NavigationContext)
  return (
    // After an error during start-up the phone's splash screen would otherwise stay on top.
    <View onLayout={() => hideSplash()} style={styles.page} testID="ErrorBoundary">
      <ServiceError
        forScreen={name}
        buttonText={getLocalizedString('failedScreen.tryAgain')}
        navigateToHome={onRetry}
      >
        {navigation?.canGoBack() && (
          <KXButton
            type="emphasisLink"
            size="medium"
            title={getLocalizedString('failedScreen.goBack')}
            onPress={() => navigation.goBack()}
            style={styles.back}
          />
        )}
      </ServiceError>
    </View>
  )
}

/** Catches the errors of a screen, and offers to try again or to go back. */
export const ScreenBoundary = ({name, children}: {name: string; children: ReactNode}) => (
  <ErrorBoundary name={name} fallback={retry => <FailedScreen name={name} onRetry={retry} />}>
    {children}
  </ErrorBoundary>
)

const styles = StyleSheet.create({
  page: {flex: 1, paddingTop: HD(120), backgroundColor: readColor(Core.white)},
  back: {marginTop: HD(8)},
})

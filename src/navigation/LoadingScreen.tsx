/*
 * Fills the time until a screen's code has loaded, in two stages split by a timer. After 300 ms an
 * ordinary screen shows the spinner and a modal nothing; after 900 ms both show the spinner, with
 * a back button if there is a screen to return to.
 */
import {useNavigation} from '@react-navigation/native'
import {useEffect, useState} from 'react'
import {ActivityIndicator, StyleSheet, View} from 'react-native'
import KXButton from '@/components/buttons/KXButton'
import {Core, readColor} from '@/components/tokens/colors'
import {HD} from '@/components/tokens/scaling'
import {getLocalizedString} from '@/localization/localization'

/**
 * The end of the short wait, for the modal's spinner and the back button alike.
 */
const shortWaitMs = 700

/** Shown while a screen's code loads. A longer wait adds a back button; a modal shows nothing during a short wait. */
export function LoadingScreen({isModal = false}: {isModal?: boolean}) {
  const navigation = useNavigation()
  // Never goes back to false, so the later stage stays until this component is unmounted.
  const [isSlow, setIsSlow] = useState(false)

  // The empty dependency list starts one timer per mount. Clearing it keeps a screen that loads
  // sooner from setting state on an unmounted component.
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), shortWaitMs)
    return () => clearTimeout(timer)
  }, [])

  // Comes after the hooks, which must run on every render. Returning earlier would also mean that
  // the timer never starts for a modal.
  if (isModal && !isSlow) return null
  return (
    <View style={styles.page} testID="LoadingScreen">
      <ActivityIndicator accessibilityLabel="loading" color={readColor(Core.brand)} size="large" />
      {isSlow && navigation.canGoBack() && (
        <View style={styles.back}>
          <KXButton
            type="emphasisLink"
            size="medium"
            title={getLocalizedString('failedScreen.goBack')}
            onPress={() => navigation.goBack()}
          />
        </View>
      )}
    </View>
  )
}

/**
 * The back button is positioned absolutely, HD(40) below the middle, so its appearance doesn't
 * push the spinner out of the centre.
 */
const styles = StyleSheet.create({
  page: {flex: 1, justifyContent: 'center', backgroundColor: readColor(Core.white)},
  back: {position: 'absolute', top: '50%', alignSelf: 'center', marginTop: HD(40)},
})

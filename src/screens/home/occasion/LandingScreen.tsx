/*
 * Shows the landing page of one occasion. The outer component reads the occasion name from the
 * route and keys the inner one by it; the inner one gets rows, loading state and error code from
 * useLandingOccasion. An error code above 400 replaces the whole feed with a service error.
 * Otherwise the feed draws the rows through renderOccasionTiles, and an empty answer adds a retry
 * to its footer.
 */
import {StatusBar, StyleSheet} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import {LoadFailure} from '@/components/layout/LoadFailure'
import {KXLoader} from '@/components/loader/KXLoader'
import {FavoriteOverlays} from '@/components/organisms/saveFavorite/FavoriteOverlays'
import {ServiceError} from '@/components/toasts/ServiceError'
import {Core, readColor} from '@/components/tokens/colors'
import {isAndroid} from '@/config/device'
import {useIsFocused, useOnFocus} from '@/hooks/useFocus'
import {reportScreen} from '@/hooks/useScreenView'
import type {ScreenProps} from '@/types/routes'
import {screenName} from '@/utils/analyticsNames'
import {BlockFeed} from '../feed/BlockFeed'
import {renderOccasionTiles} from './renderOccasionTiles'
import {useLandingOccasion} from './useLandingOccasion'

export function LandingScreen({route}: ScreenProps<'LandingOccasion'>) {
  const occasionName = route.params?.params?.occasionName ?? ''
  // A link to another occasion reuses this screen, so the key remounts its content.
  return <LandingComponent key={occasionName} occasionName={occasionName} />
}

function LandingComponent({occasionName}: {occasionName: string}) {
  // React Native merges the StatusBar props of mounted components, so the colour is dropped on
  // blur to keep it from leaking into the screen on top.
  const isFocused = useIsFocused()
  // The default 0 stands for no error and keeps the comparison below numeric: 404 shows
  // ServiceError, while 400 or 0 leaves the feed in place.
  const {contentResponse, isLoading, isEmpty, load, errorCode = 0} = useLandingOccasion(occasionName)
  useOnFocus(() => reportScreen(screenName.OCCASION))

  return (
    <SafeAreaView edges={['top']} style={styles.screen}>
      {isFocused && isAndroid() && <StatusBar backgroundColor={readColor(Core.white)} />}
      {errorCode > 400 ? (
        <ServiceError forScreen="Publications" statusCode={errorCode} />
      ) : (
        <BlockFeed
          rows={contentResponse}
          renderRow={renderOccasionTiles}
          pinnedRow={1}
          bounces={false}
          footer={isEmpty && !isLoading && <LoadFailure onRetry={load} />}
          testID="Occasion:FlatList"
        />
      )}
      {/* Not a modal: iOS would show an error alert on top of it, and dismiss both together. */}
      {isLoading && <KXLoader />}
      <FavoriteOverlays />
    </SafeAreaView>
  )
}

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: readColor(Core.white)}})

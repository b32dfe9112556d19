import {useEffect, useEffectEvent} from 'react'
import {StyleSheet} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import {Core, readColor} from '@/components/tokens/colors'
import type {ScreenProps} from '@/types/routes'
import {eventName, screenName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import {SearchComponent} from './SearchComponent'

/** The screen with the search field, where every search starts. */
export function SearchProductListing({route}: ScreenProps<'SearchProductListing'>) {
  // The current screen name stays that of the screen that opened the search.
  const report = useEffectEvent(() => {
    GAManager.trackScreenView(screenName.SEARCH_PRODUCT_LISTING)
    GAManager.trackEvent(eventName.SEARCH_ATTEMPT, {search_attempt: route.params?.ScreenNameComingFrom})
  })
  useEffect(() => report(), [])

  return (
    <SafeAreaView edges={['top']} style={styles.screen} testID="SearchProductListingComponent:Component">
      <SearchComponent screenName={route.params?.screenName} />
    </SafeAreaView>
  )
}

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: readColor(Core.white)}})

import {Suspense} from 'react'
import {StyleSheet, View} from 'react-native'
import {lazyComponent} from '../../components/layout/lazyComponent'
import type {OnboardingPage as PageContent} from '../../types/content'
import {BrandPage, OnboardingDots, OnboardingPage} from './OnboardingPage'

// What moves the pages is large: the first page shows without it.
const TurningPages = lazyComponent(() => import('./TurningPages'), 'TurningPages')

/** The pages that introduce the app. */
export function OnboardingCarousel({pages}: {pages: PageContent[]}) {
  return (
    <View style={styles.carousel} testID="OnBoarding:carousel">
      {pages.length === 0 ? (
        <BrandPage />
      ) : (
        <Suspense
          fallback={
            <>
              <OnboardingPage page={pages[0]} />
              <OnboardingDots page={0} total={pages.length} />
            </>
          }
        >
          <TurningPages pages={pages} />
        </Suspense>
      )}
    </View>
  )
}

const styles = StyleSheet.create({carousel: {flex: 1}})

/*
 * Shows the introduction pages and makes sure there is something to see before, during and after
 * loading the carousel. Loading and a failed load both fall back to the first page, and an empty
 * list to the brand page.
 */
import {Suspense} from 'react'
import {StyleSheet, View} from 'react-native'
import {ErrorBoundary} from '@/components/layout/ErrorBoundary'
import {lazyPart} from '@/components/layout/lazyComponent'
import type {OnboardingPage as PageContent} from '@/types/content'
import {BrandPage, OnboardingDots, OnboardingPage} from './OnboardingPage'

// The carousel's code is large, so the first page is shown until it has loaded.
const TurningPages = lazyPart(() => import('./TurningPages'), 'TurningPages')

/**
 * Needs at least one page, since it reads pages[0]. The dots show the full total with the first
 * one current.
 */
const FirstPage = ({pages}: {pages: PageContent[]}) => (
  <>
    <OnboardingPage page={pages[0]} />
    <OnboardingDots page={0} total={pages.length} />
  </>
)

/** The pages that introduce the app. */
export function OnboardingCarousel({pages}: {pages: PageContent[]}) {
  // The empty list is handled before FirstPage can be reached. The boundary encloses Suspense, so
  // it also catches a failed import.
  return (
    <View style={styles.carousel} testID="OnBoarding:carousel">
      {pages.length === 0 ? (
        <BrandPage />
      ) : (
        <ErrorBoundary name="onboarding pages" fallback={() => <FirstPage pages={pages} />}>
          <Suspense fallback={<FirstPage pages={pages} />}>
            <TurningPages pages={pages} />
          </Suspense>
        </ErrorBoundary>
      )}
    </View>
  )
}

const styles = StyleSheet.create({carousel: {flex: 1}})

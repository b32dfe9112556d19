/*
 * Shows the onboarding pages in a row and keeps the dots and the page turner in step with them.
 * The drag is handled by usePageDrag and not by the carousel, whose own scrolling is off; the two
 * meet in the shared offset value. The current page is set from two sides: by the carousel's
 * progress while the pages move, and by the hook once they settle.
 */
import {useRef, useState} from 'react'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {GestureDetector} from 'react-native-gesture-handler'
import {Carousel, type CarouselRef} from 'react-native-reanimated-carousel'
import {PageTurner} from '@/components/carousel/PageTurner'
import {switchOffDrag} from '@/components/carousel/switchOffDrag'
import {usePageDrag} from '@/components/carousel/usePageDrag'
import type {OnboardingPage as PageContent} from '@/types/content'
import {OnboardingDots, OnboardingPage} from './OnboardingPage'

/** The page dots already change during a drag. */
export function TurningPages({pages}: {pages: PageContent[]}) {
  const {width} = useWindowDimensions()
  const carousel = useRef<CarouselRef>(null)
  const [current, setCurrent] = useState(0)
  const total = pages.length
  // The hook and the carousel must count with the same page width and both without looping, or a
  // drag would settle between two pages.
  const {drag, offset} = usePageDrag({pageWidth: width, total, loop: false, onSettled: setCurrent})

  const followFinger = (progress: number) => {
    // Rounds to the nearest page and stays in range. With three pages, 1.6 gives 2, -0.3 gives 0,
    // and 2.7 rounds to 3 but is cut to 2.
    setCurrent(Math.min(Math.max(Math.round(progress), 0), total - 1))
  }

  return (
    <>
      {total > 1 && <PageTurner carousel={carousel} page={current} total={total} />}
      <GestureDetector gesture={drag} touchAction="pan-y">
        <View style={styles.pages}>
          <Carousel
            ref={carousel}
            data={pages}
            renderItem={({item}) => <OnboardingPage page={item} />}
            itemSize={width}
            style={[styles.pages, {width}]}
            loop={false}
            scrollEnabled={false}
            onConfigurePanGesture={switchOffDrag}
            scrollOffsetValue={offset}
            onProgressChange={followFinger}
          />
        </View>
      </GestureDetector>
      <OnboardingDots page={current} total={total} />
    </>
  )
}

const styles = StyleSheet.create({pages: {height: '100%'}})

/*
 * Shows a publication's pages scaled to the window's width, with a scroll handle and page
 * navigation over them. `layOutPages` computes the frames from which the list is drawn and the
 * jumps take their offsets. One `scroll` object links the list, the handle and the jumps. The list
 * reports the current page, which is passed to the handle, and a pressed product, which opens in
 * the sheet.
 */
import {useEffect, useEffectEvent, useState} from 'react'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import {KXAppHeader} from '@/components/headers/KXAppHeader'
import {KXLoader} from '@/components/loader/KXLoader'
import {Core, readColor} from '@/components/tokens/colors'
import {useScreenView} from '@/hooks/useScreenView'
import {getLocalizedString} from '@/localization/localization'
import type {ScreenProps} from '@/types/routes'
import type {AdPageRecord, AdProductRecord} from '@/types/weeklyAd'
import {screenName} from '@/utils/analyticsNames'
import {AdProductSheet} from './viewer/AdProductSheet'
import {layOutPages} from './viewer/pageGeometry'
import {createPageScroll} from './viewer/pageScroll'
import {RenderImagesList} from './viewer/RenderImagesList'
import {ScrollerHandleComponent} from './viewer/ScrollerHandleComponent'
import {useSharePdf} from './viewer/useSharePdf'

/**
 * In milliseconds, from the request for a jump to the start of the scroll.
 */
const jumpDelay = 200

/** All pages of a publication at full width, with their products to tap. */
export function FullAdViewScreen({navigation, route}: ScreenProps<'FullAdView'>) {
  // Without a clicked page the index is 0, so the first jump goes to the first page.
  const {publicationName, publicationUrl, pages, clickedPageIndex = 0} = route.params
  const {width} = useWindowDimensions()
  // `createPageScroll` is passed uncalled, so React uses it for the first state only and the same
  // scroll object serves later renders.
  const [scroll] = useState(createPageScroll)
  const [isNavShowing, setIsNavShowing] = useState(false)
  const [product, setProduct] = useState<AdProductRecord>()
  const [currentPage, setCurrentPage] = useState<AdPageRecord>()
  // An object, so that the effect also runs for the same page again.
  const [jump, setJump] = useState({index: clickedPageIndex})
  const {sharePdf, isDownloading} = useSharePdf(publicationName, publicationUrl)
  const {frames, totalHeight} = layOutPages(pages, width)
  useScreenView(screenName.FULL_AD_VIEW)

  // An effect event sees the frames of the latest render, so a jump after a rotation uses the new
  // offsets, while the rotation itself starts no jump. An index without a frame goes to the top.
  const jumpTo = useEffectEvent((index: number) => scroll.to(frames[index]?.offset ?? 0, true))
  useEffect(() => {
    // A newer jump or leaving the screen clears the timer: choosing page 3 and then page 5 within
    // 200 ms scrolls just to page 5.
    const timer = setTimeout(() => jumpTo(jump.index), jumpDelay)
    return () => clearTimeout(timer)
  }, [jump])

  const closeAdFlyer = () => setIsNavShowing(false)

  return (
    <View testID="FullAdViewComponent:componentTest" style={styles.screen}>
      <View onStartShouldSetResponder={() => isNavShowing} onResponderRelease={closeAdFlyer}>
        <KXAppHeader
          title={publicationName}
          onBackPress={() => navigation.goBack()}
          rightIcon={<Icons.SendIcon />}
          rightIconAccessibilityLabel={getLocalizedString('accessibilityLabel.shareAd')}
          onRightIconPress={() => {
            // The icon takes the touch itself, so the responder around the header doesn't get to
            // close the navigation.
            closeAdFlyer()
            sharePdf()
          }}
          showBackIcon
          showTitle
          showRightIcon
          showDivider
        />
      </View>
      <View style={styles.pages}>
        <RenderImagesList
          pages={pages}
          frames={frames}
          width={width}
          scroll={scroll}
          onCurrentPage={setCurrentPage}
          onPagePress={closeAdFlyer}
          onProductPress={setProduct}
        />
        <ScrollerHandleComponent
          pages={pages}
          currentPage={currentPage}
          totalHeight={totalHeight}
          isNavShowing={isNavShowing}
          setIsNavShowing={setIsNavShowing}
          onScrollTo={scroll.to}
          onNavItemPress={index => setJump({index})}
        />
        {isDownloading && <KXLoader style={styles.loader} />}
      </View>
      <AdProductSheet product={product} onClose={() => setProduct(undefined)} />
    </View>
  )
}

/**
 * `pages` fills what the header leaves and clips what reaches beyond it. It is also the box that
 * the loader's `absoluteFill` refers to.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: readColor(Core.white)},
  pages: {flex: 1, overflow: 'hidden'},
  // Covers the pages with a white tint, on which the spinner is easier to see. The back button stays free.
  loader: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: readColor(Core.Common.semiTransparentWhite),
  },
})

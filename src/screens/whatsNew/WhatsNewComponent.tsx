/*
 * Shows the stories one at a time and moves between them. The index in state is only a wish:
 * useWhatsNew limits it to the stories at hand and returns the index that is drawn, timed and
 * tracked. The timer, a swipe in the carousel and the header write the same state, so they can't
 * disagree about the current story. Without stories a loader shows while they may still come, then
 * an empty page with a way back.
 */
import {useEffect, useState} from 'react'
import {StyleSheet} from 'react-native'
import KXCarousel from '@/components/carousel/KXCarousel'
import {EmptyPage} from '@/components/layout/EmptyPage'
import {NothingFoundDrawing} from '@/components/layout/NothingFoundDrawing'
import {KXLoader} from '@/components/loader/KXLoader'
import {useNavigation} from '@/hooks/useNavigation'
import {useReducedMotion} from '@/hooks/useReducedMotion'
import {getLocalizedString} from '@/localization/localization'
import {useAreStoriesComing} from './useAreStoriesComing'
import {useWhatsNew} from './useWhatsNew'
import {WhatsNewCarouselHeader} from './WhatsNewCarouselHeader'
import {WhatsNewCarouselItem} from './WhatsNewCarouselItem'

export function WhatsNewComponent() {
  const navigation = useNavigation()
  const [chosenIndex, setSelectedIndex] = useState(0)
  const {items, selectedIndex, duration, trackCloseCarousel, trackPressItem} = useWhatsNew(chosenIndex)
  const areComing = useAreStoriesComing()
  // With three stories this holds at index 0 and 1 and not at 2, so the last story stays. The hook
  // stands first in the condition because it has to run on every render.
  const turnsByItself = !useReducedMotion() && selectedIndex < items.length - 1

  // Not the carousel's autoplay, because its timer doesn't restart when a tap changes the story.
  useEffect(() => {
    if (!turnsByItself) return
    // Counts on from the limited index, so a shorter document can't send the timer past its end.
    const turn = setTimeout(() => setSelectedIndex(selectedIndex + 1), duration)
    return () => clearTimeout(turn)
  }, [turnsByItself, selectedIndex, duration])

  if (items.length === 0) {
    if (areComing) return <KXLoader />
    return (
      <EmptyPage
        style={styles.emptyPage}
        drawing={<NothingFoundDrawing />}
        title={getLocalizedString('serviceError.title')}
        description={getLocalizedString('error.message')}
        action={{
          title: getLocalizedString('failedScreen.goBack'),
          onPress: () => navigation.goBack(),
        }}
      />
    )
  }

  const close = () => {
    trackCloseCarousel()
    navigation.goBack()
  }
  return (
    <>
      <KXCarousel
        data={items}
        renderContent={(item, index) => (
          <WhatsNewCarouselItem item={item} isSelected={index === selectedIndex} onPress={trackPressItem} />
        )}
        modeConfig={edgeToEdge}
        carouselStyle={styles.carousel}
        defaultPageIndex={selectedIndex}
        onSnapToItem={setSelectedIndex}
      />
      <WhatsNewCarouselHeader
        items={items}
        selectedIndex={selectedIndex}
        duration={duration}
        setSelectedIndex={setSelectedIndex}
        onClose={close}
      />
    </>
  )
}

const edgeToEdge = {scale: 1, adjacentScale: 1, offset: 0}

const styles = StyleSheet.create({emptyPage: {flex: 1, justifyContent: 'center'}, carousel: {height: '100%'}})

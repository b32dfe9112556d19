import {useNavigation} from '@react-navigation/native'
import {useState} from 'react'
import {Pressable, StyleSheet} from 'react-native'
import KXCarousel from '../../components/carousel/KXCarousel'
import {getLocalizedString} from '../../localization/localization'
import {SCREEN_WIDTH} from '../../utils/brand'
import {useWhatsNew} from './useWhatsNew'
import {WhatsNewCarouselHeader} from './WhatsNewCarouselHeader'
import {WhatsNewCarouselItem} from './WhatsNewCarouselItem'

export function WhatsNewComponent() {
  const navigation = useNavigation()
  const [chosenIndex, setSelectedIndex] = useState(0)
  const {items, duration, trackCloseCarousel, trackPressItem} = useWhatsNew(chosenIndex)

  if (items.length === 0) {
    return (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={getLocalizedString('accessibilityLabel.closeButton')}
        onPress={() => navigation.goBack()}
        style={styles.emptyPage}
      />
    )
  }

  const selectedIndex = Math.min(chosenIndex, items.length - 1)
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
        tileWidth={SCREEN_WIDTH}
        carouselStyle={styles.carousel}
        defaultPageIndex={selectedIndex}
        autoPlay
        // An interval that changes starts anew: every story gets its whole time, however it was reached.
        autoPlayInterval={duration + (selectedIndex % 2) / 2}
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

const styles = StyleSheet.create({emptyPage: {flex: 1}, carousel: {height: '100%'}})

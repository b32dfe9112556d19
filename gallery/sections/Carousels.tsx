/*
 * Shows the carousel and its page indicator in the gallery. The carousel comes in three forms over
 * the same names: banners that turn by themselves, narrower tiles that can be pressed, and a
 * single page. The indicator then stands alone at fixed positions. Widths come from the window and
 * are worked out at each render, so the carousels follow when it is resized.
 */
import {useState} from 'react'
import {Pressable, StyleSheet, useWindowDimensions, View} from 'react-native'
import KXCarousel from '@/components/carousel/KXCarousel'
import KXPageIndicator from '@/components/carousel/KXPageIndicator'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {Section, State} from '../Section'

/**
 * The indicators further down have their totals written out, so another name here changes the
 * carousels but not them.
 */
const pages = ['Spring Cleaning', 'Picnic', 'Back to School', 'Halloween', 'Holidays']

const Banner = ({name}: {name: string}) => (
  <View style={styles.banner}>
    <Text style={KXStyle.preset04_bold}>{name}</Text>
  </View>
)

function Tile({name, width}: {name: string; width: number}) {
  // Each tile counts its own presses, which makes it visible whether a swipe across it was also
  // taken for a press.
  const [presses, setPresses] = useState(0)
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => setPresses(presses + 1)}
      style={[styles.tile, {width}]}
    >
      <Text style={KXStyle.preset06_bold}>{name}</Text>
      <Text style={KXStyle.preset08}>{`Pressed: ${presses}`}</Text>
    </Pressable>
  )
}

export function Carousels() {
  const {width} = useWindowDimensions()
  // In a window 400 wide a tile gets 340, which leaves 60 beside it. Both the tile and its
  // carousel get this number, so a change belongs here and not in one of the two.
  const tileWidth = width * 0.85
  // Indicator indexes start at 0 while the names count from 1: 0, 2 and 4 are the first, middle
  // and last of five pages, and 9 is page 10 of 20.
  return (
    <>
      <Section title="KXCarousel">
        <State name="as wide as the screen, turning by itself" isWide>
          <KXCarousel
            data={pages}
            renderContent={name => <Banner name={name} />}
            tileWidth={width}
            carouselStyle={styles.low}
            showPageIndicator
            autoPlay
            loop
          />
        </State>
        <State name="tiles" isWide>
          <KXCarousel
            data={pages}
            renderContent={name => <Tile name={name} width={tileWidth} />}
            tileWidth={tileWidth}
            carouselStyle={styles.low}
            showPageIndicator
          />
        </State>
        <State name="one page" isWide>
          <KXCarousel
            data={pages.slice(0, 1)}
            renderContent={name => <Tile name={name} width={tileWidth} />}
            tileWidth={tileWidth}
            carouselStyle={styles.low}
            showPageIndicator
          />
        </State>
      </Section>
      <Section title="KXPageIndicator">
        {[0, 2, 4].map(index => (
          <State key={index} name={`page ${index + 1} of 5`} isWide>
            <KXPageIndicator index={index} total={5} />
          </State>
        ))}
        <State name="onboarding" isWide>
          <KXPageIndicator index={0} total={4} isOnboarding />
        </State>
        <State name="page 10 of 20" isWide>
          <KXPageIndicator index={9} total={20} />
        </State>
      </Section>
    </>
  )
}

/**
 * `low` sets the height of all three carousels. Banners and tiles have none of their own and rely
 * on `flex: 1` to fill it.
 */
const styles = StyleSheet.create({
  low: {height: HD(160)},
  banner: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: readColor(Core.Primary.p10),
  },
  tile: {
    flex: 1,
    gap: HD(8),
    marginLeft: WD(20),
    padding: WD(16),
    borderWidth: 1,
    borderRadius: WD(8),
    borderColor: readColor(Core.Neutral.n30),
    backgroundColor: readColor(Core.white),
  },
})

/*
 * Draws every entry of the glyph and icon collections in a grid, each on a tinted ground with its
 * name below. Both sections list the collections at render, so a new entry appears without a
 * change here. Glyphs are components that take a size and a colour, while an icon is either a
 * component or an image source, which Picture tells apart.
 */
import type {ReactNode} from 'react'
import {Image, StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {type IconName, Icons} from '@/assets/icons/Icons'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {Section} from '../Section'

/**
 * A zero-width space: it is invisible, but lets a long name wrap at that point.
 */
const mayBreak = '\u200b'

/**
 * The pattern matches the empty place before a capital that a small letter follows, so no letter
 * is lost. ZVSearchIcon can break as ZV, Search, Icon, and the leading capitals stay together.
 */
const Sample = ({name, children}: {name: string; children: ReactNode}) => (
  <View style={styles.sample}>
    <View style={styles.ground}>{children}</View>
    <Text style={styles.name}>{name.replace(/(?=[A-Z][a-z])/g, mayBreak)}</Text>
  </View>
)

const widest = 100

function Picture({name}: {name: IconName}) {
  const Drawn = Icons[name]
  // A component is recognised by being a function. One wrapped in memo or forwardRef is an object
  // and would go to Image instead. The style sets only upper limits of 100.
  if (typeof Drawn === 'function') return <Drawn style={{maxWidth: widest, maxHeight: widest}} />
  return <Image source={Drawn as never} resizeMode="contain" style={styles.bitmap} />
}

export const AllGlyphs = () => (
  <Section title="Glyphs">
    <View style={styles.grid}>
      {Object.entries(Glyphs).map(([name, Glyph]) => (
        <Sample key={name} name={name}>
          <Glyph size={24} color={readColor(Core.Neutral.n90)} />
        </Sample>
      ))}
    </View>
  </Section>
)

export const AllIcons = () => (
  <Section title="Icons">
    <View style={styles.grid}>
      {(Object.keys(Icons) as IconName[]).map(name => (
        <Sample key={name} name={name}>
          <Picture name={name} />
        </Sample>
      ))}
    </View>
  </Section>
)

/**
 * Three samples of 33.33% fill 99.99% of a row. There is only a rowGap, because a gap between
 * columns would push the third sample to the next row.
 */
const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', rowGap: HD(16), paddingHorizontal: WD(16)},
  sample: {width: '33.33%', alignItems: 'center', gap: HD(4), paddingHorizontal: WD(4)},
  // White icons are only visible on a background.
  ground: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    minHeight: HD(56),
    padding: WD(4),
    borderRadius: WD(4),
    backgroundColor: readColor(Core.Neutral.n25),
  },
  name: {...KXStyle.preset10, maxWidth: '100%', textAlign: 'center'},
  bitmap: {width: 48, height: 48},
})

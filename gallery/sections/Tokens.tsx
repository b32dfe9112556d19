/*
 * Prints every text preset in its own look and every colour of the palette as a named sample. Both
 * lists are read from the token objects, so a new preset or group shows up by itself.
 */
import {StyleSheet, View} from 'react-native'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {Section} from '../Section'

export const Texts = () => (
  <Section title="KXStyle">
    <View style={styles.list}>
      {Object.entries(KXStyle).map(([name, look]) => (
        <Text key={name} style={look}>
          {name}
        </Text>
      ))}
    </View>
  </Section>
)

/**
 * Core holds single colours beside its groups. Colors skips values that are strings, so the three
 * single ones are gathered here in a group without a name. Another single colour must be added
 * here to appear.
 */
const groups = {...Core, '': {white: Core.white, black: Core.black, brand: Core.brand}}

/**
 * The key joins group and name, because names like n90 are unique only within their group: Neutral
 * and n90 give Neutraln90.
 */
export const Colors = () => (
  <Section title="Core">
    <View style={styles.grid}>
      {Object.entries(groups).flatMap(([group, colors]) =>
        typeof colors === 'string'
          ? []
          : Object.entries(colors).map(([name, color]) => (
              <View key={group + name} style={styles.color}>
                <View style={[styles.sample, {backgroundColor: readColor(color)}]} />
                <Text style={KXStyle.preset10}>{name}</Text>
              </View>
            )),
      )}
    </View>
  </Section>
)

/**
 * The border keeps a white sample visible on a light page.
 */
const styles = StyleSheet.create({
  list: {gap: HD(8), paddingHorizontal: WD(20)},
  grid: {flexDirection: 'row', flexWrap: 'wrap', rowGap: HD(12), paddingHorizontal: WD(16)},
  color: {width: '33.33%', paddingHorizontal: WD(4), gap: HD(4)},
  sample: {height: HD(32), borderWidth: 1, borderRadius: WD(4), borderColor: readColor(Core.Neutral.n30)},
})

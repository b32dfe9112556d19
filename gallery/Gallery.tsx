/*
 * Shows the app's controls on one long page, section after section, in the look of one brand. The
 * link at the top changes the brand through the query in the page's address, so the page loads
 * again and everything is built anew for the other brand.
 */
import {useEffect, useRef} from 'react'
import {ScrollView, StyleSheet} from 'react-native'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {Blocks} from './sections/Blocks'
import {Buttons} from './sections/Buttons'
import {Carousels} from './sections/Carousels'
import {Choices} from './sections/Choices'
import {Headers} from './sections/Headers'
import {AllGlyphs, AllIcons} from './sections/Icons'
import {Inputs} from './sections/Inputs'
import {Layout} from './sections/Layout'
import {Loaders} from './sections/Loaders'
import {Messages} from './sections/Messages'
import {Platform} from './sections/Platform'
import {Colors, Texts} from './sections/Tokens'
import {Tooltips} from './sections/Tooltips'

/**
 * A plain ScrollView mounts all its children at once, so each control is in the page wherever it
 * is scrolled.
 */
export function Gallery() {
  // React runs the effects of children before those of their parent, so the jump to the top comes
  // after whatever the sections do on mounting.
  const page = useRef<ScrollView>(null)
  // The date field takes the focus when it mounts, and the browser scrolls down to it.
  useEffect(() => page.current?.scrollTo({y: 0, animated: false}), [])
  return (
    <ScrollView ref={page} role="main" style={styles.page} contentContainerStyle={styles.content}>
      <Text accessibilityRole="header" aria-level={1} style={styles.title}>
        {isAppZV() ? 'Zolvane' : 'Kovex'}
      </Text>
      <Text onPress={changeBrand} style={styles.link}>
        {isAppZV() ? 'Show Kovex' : 'Show Zolvane'}
      </Text>
      <Buttons />
      <Choices />
      <Inputs />
      <Headers />
      <Carousels />
      <Layout />
      <Blocks />
      <Messages />
      <Tooltips />
      <Loaders />
      <Platform />
      <Texts />
      <Colors />
      <AllGlyphs />
      <AllIcons />
    </ScrollView>
  )
}

/**
 * Assigning `search` makes the browser load the page again, and whatever the sections held in
 * state starts afresh.
 */
const changeBrand = () => {
  window.location.search = isAppZV() ? '' : '?brand=ZV'
}

/**
 * Built once, when the module loads, so a colour or size that depends on the brand needs that
 * reload to change.
 */
const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: readColor(Core.white)},
  content: {paddingVertical: HD(24)},
  title: {...KXStyle.preset01_bold, paddingHorizontal: WD(20)},
  link: {
    ...KXStyle.preset08_bold,
    paddingHorizontal: WD(20),
    paddingVertical: HD(12),
    color: readColor(Core.Support.informationLink),
  },
})

/*
 * Draws a page with a header, a centred title and a fixed note, for routes that need little more
 * than a name. `plainScreen` builds such a route from a title, while `PlainHomeScreen` and
 * `PlainStoreFinderScreen` render `PlainPage` themselves to add loading or a skip link.
 */
import {useNavigationState} from '@react-navigation/native'
import type {ComponentType} from 'react'
import {StyleSheet, View} from 'react-native'
import {KXAppHeader} from '../../components/headers/KXAppHeader'
import {Text} from '../../components/text/Text'
import {Core, readColor} from '../../components/tokens/colors'
import {HD, WD} from '../../components/tokens/scaling'
import {KXStyle} from '../../components/tokens/textPresets'
import type {Navigation} from '../../types/routes'

type PlainPageProps = {navigation: Navigation} & {
  title: string
  /**
   * The text decides whether the link is shown, so `onSkip` has no effect without it.
   */
  skipText?: string
  onSkip?: () => void
}

/** Holds the place of a screen that is still to come: it names it and leads back. */
export function PlainPage({navigation, title, skipText, onSkip}: PlainPageProps) {
  // Index 0 is the first screen of the stack. It gets no back icon, as there is nothing below to
  // return to.
  const isAboveOthers = useNavigationState(({index}) => index > 0)
  return (
    <View style={styles.page}>
      <KXAppHeader
        showDivider
        showBackIcon={isAboveOthers}
        onBackPress={navigation.goBack}
        isLinkText
        showRightTitle={Boolean(skipText)}
        rightTitle={skipText}
        onTitlePress={onSkip}
      />
      <View style={styles.texts}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.note}>This page opens soon.</Text>
      </View>
    </View>
  )
}

/**
 * Each call creates a new component type. Call it once, outside rendering: inside a render, React
 * would remount the page every time.
 */
export const plainScreen =
  (title: string): ComponentType<{navigation: Navigation}> =>
  ({navigation}) => <PlainPage navigation={navigation} title={title} />

/**
 * The bottom padding lifts the centred texts a little above the middle.
 */
const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: readColor(Core.white)},
  texts: {flex: 1, justifyContent: 'center', gap: HD(8), paddingHorizontal: WD(20), paddingBottom: HD(60)},
  title: {...KXStyle.preset03_bold, textAlign: 'center'},
  note: {...KXStyle.preset08, textAlign: 'center', color: readColor(Core.Neutral.n70)},
})

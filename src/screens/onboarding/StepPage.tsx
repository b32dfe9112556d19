/*
 * Lays out an onboarding step as an optional header, a scrolling middle with picture, title and
 * paragraphs, and a footer that keeps its place. The step hands everything in as nodes and
 * strings; the layout holds no state. StepLink is a button in the look of a link that a step can
 * put into the footer, and its caller decides when it is busy.
 */
import type {ReactNode} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import KXButton from '@/components/buttons/KXButton'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'

type StepPageProps = {
  /**
   * With a header the page leaves out the top safe-area edge, so the header itself has to keep
   * clear of the status bar.
   */
  header?: ReactNode
  picture: ReactNode
  title: string
  /**
   * The texts must differ from each other, because each one is also its React key.
   */
  paragraphs: string[]
  /** The buttons. They stay visible below the texts, which scroll. */
  footer: ReactNode
  /**
   * The IDs in paragraphs belong to the texts by position; a text beyond the end of the list gets
   * none.
   */
  testIDs: {page?: string; content?: string; title: string; paragraphs: string[]; footer: string}
}

/** The common look of the onboarding steps. */
export function StepPage({header, picture, title, paragraphs, footer, testIDs}: StepPageProps) {
  return (
    <SafeAreaView
      edges={header ? ['bottom', 'left', 'right'] : ['top', 'bottom', 'left', 'right']}
      style={styles.page}
      testID={testIDs.page}
    >
      {header}
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.scroll}>
        <View style={styles.content} testID={testIDs.content}>
          <View style={styles.picture}>{picture}</View>
          <Text accessibilityRole="header" style={styles.title} testID={testIDs.title}>
            {title}
          </Text>
          {paragraphs.map((paragraph, index) => (
            <Text key={paragraph} style={styles.paragraph} testID={testIDs.paragraphs[index]}>
              {paragraph}
            </Text>
          ))}
        </View>
      </ScrollView>
      <View style={styles.footer} testID={testIDs.footer}>
        {footer}
      </View>
    </SafeAreaView>
  )
}

/**
 * isBusy becomes the button's disable flag, so the caller keeps it true for as long as a press
 * shouldn't count.
 */
type StepLinkProps = {title: string; onPress: () => void; isBusy: boolean; testID: string}

export function StepLink({title, onPress, isBusy, testID}: StepLinkProps) {
  // The ZV brand gets the regular weight without a line below the text, other brands the bold
  // preset.
  return (
    <KXButton
      type="emphasisLink"
      size="medium"
      title={title}
      disable={isBusy}
      onPress={onPress}
      style={styles.link}
      textStyle={isAppZV() ? styles.linkTextZV : KXStyle.preset06_bold}
      testID={testID}
    />
  )
}

/**
 * flexGrow together with the centring puts a short step in the middle of the free height, while a
 * longer one grows beyond it and scrolls.
 */
const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: readColor(Core.white)},
  scroll: {flexGrow: 1, justifyContent: 'center'},
  content: {paddingHorizontal: WD(24), paddingVertical: HD(24), gap: HD(12)},
  picture: {alignItems: 'center', marginBottom: HD(20)},
  title: {...KXStyle.preset03_bold, textAlign: 'center'},
  paragraph: {...KXStyle.preset07, color: readColor(Core.Neutral.n80), textAlign: 'center'},
  footer: {paddingHorizontal: WD(20), paddingTop: HD(12), paddingBottom: HD(20), gap: HD(8)},
  link: {minHeight: HD(48), alignItems: 'center', justifyContent: 'center'},
  linkTextZV: {...KXStyle.preset06, textDecorationLine: 'none'},
})

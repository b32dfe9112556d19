/*
 * Shows how much of a list is on screen and offers the next page. While a page loads, a loader
 * stands in for everything else. Otherwise `decide` turns the counts and `hasMore` into a text and
 * a button flag, and the component draws whichever of them is present, with a failure notice
 * above.
 */
import {StyleSheet, View} from 'react-native'
import KXButton from '@/components/buttons/KXButton'
import {KXLoader} from '@/components/loader/KXLoader'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import {FailureNotice} from './FailureNotice'

type LoadMoreProps = {
  /** The total number of entries. */
  count: number
  /** The number of entries shown. */
  pageCount: number
  handleLoadMore: () => void
  /** True for products, false for coupons. */
  isProducts?: boolean
  /** For qualifying products, whose total is unknown until the last page has loaded. */
  hasMore?: boolean
  isLoading?: boolean
  /**
   * The notice needs a text or a button to go with it and is hidden while loading.
   */
  hasFailed?: boolean
  testID?: string
}

/**
 * The order of the checks matters, since the first match wins.
 */
const decide = ({count, pageCount, isProducts, hasMore}: LoadMoreProps) => {
  const noun = getLocalizedString(isProducts ? 'searchPlp.products' : 'searchPlp.couponsCount')
  // No space is put between number and noun, so any gap has to come from the localized noun.
  const allShown = {text: `${getLocalizedString('loadMore.showingAll')} ${count}${noun}`, hasButton: false}
  const nothing = {text: '', hasButton: false}
  // Tested before the counts: with 24 shown and a count of 24, the next check would otherwise
  // remove the button although more can be loaded.
  if (hasMore) return {text: '', hasButton: true}
  // Zero of zero also ends here.
  if (pageCount >= count) return allShown
  // The total exceeds the shown number by now, so this catches a list with nothing shown yet: 0 of
  // 40 gives neither text nor button.
  if (!pageCount || !count) return nothing
  const [showing, of] = [getLocalizedString('searchPlp.showing'), getLocalizedString('searchPlp.of')]
  // For example, 24 of 60 gives both numbers and the button.
  return {text: `${showing}${pageCount}${of}${count}${noun}`, hasButton: true}
}

/** The paging footer of a list. */
export function LoadMore(props: LoadMoreProps) {
  const {handleLoadMore, isLoading = false, hasFailed = false, testID} = props
  if (isLoading) return <KXLoader testID="LoadMore:Loader" style={[styles.band, styles.loader]} />
  const {text, hasButton} = decide(props)
  // Leaves no empty band behind.
  if (!text && !hasButton) return null
  const title = getLocalizedString('searchPlp.loadMore')
  return (
    <View testID={testID}>
      {hasFailed && <FailureNotice />}
      <View style={styles.band}>
        {text !== '' && (
          <Text testID="LoadMore:Text" style={KXStyle.preset08}>
            {text}
          </Text>
        )}
        {hasButton && (
          <KXButton
            testID="LoadMore:Button"
            type="emphasisSubtle"
            size="small"
            title={title}
            accessibilityLabel={title}
            onPress={() => handleLoadMore()}
            style={styles.button}
            textStyle={isAppZV() && KXStyle.preset08}
          />
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  band: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: HD(12),
    paddingVertical: HD(24),
    backgroundColor: readColor(Core.Neutral.n15),
  },
  // As high as text and button, so that the list doesn't move.
  loader: {height: HD(116)},
  button: {paddingHorizontal: WD(16), borderWidth: 2, borderRadius: 4},
})

/*
 * Shows previous and trending terms as one sectioned list, with the previous ones on top. A tapped
 * row hands its term to `onSelect`, and the header of the previous section offers to clear it. The
 * component keeps no state, so a cleared section disappears once the parent passes new data.
 */
import {SectionList, StyleSheet, View} from 'react-native'
import {reachBeyond, Touchable} from '@/components/buttons/Touchable'
import {RecentlyViewedProductCarousel} from '@/components/organisms/productCarousel/RecentlyViewedProductCarousel'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isKXApp} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import {getTruncateWord} from '@/utils/formats'
import type {SuggestionSection} from '@/utils/recentSearches'
import {TermRow} from './TermRow'

/**
 * Both lists come as sections with a title and terms, not as bare terms. An empty array and a
 * section without terms have the same result: nothing is shown for them.
 */
type SuggestionListProps = {
  trendingData: SuggestionSection[]
  previousData: SuggestionSection[]
  onSelect: (term: string) => void
  onClear: () => void
}

/**
 * Applies to the visible text alone. The accessibility label and `onSelect` receive the full term,
 * so a shortened row still searches for all of it.
 */
const LONGEST_LABEL = 30

/** The suggestions shown while the search field is empty. */
export function SuggestionList({trendingData, previousData, onSelect, onClear}: SuggestionListProps) {
  // Dropping empty sections avoids a header with nothing below it. A term may occur in both
  // sections, which is why the rows are keyed by index and not by term. Taps are handled while the
  // keyboard is open, otherwise the first tap on a row would merely close it.
  const sections = [...previousData, ...trendingData].filter(({data}) => data.length > 0)
  return (
    <SectionList
      testID="suggestionListItem:Component"
      sections={sections}
      keyExtractor={(_, index) => String(index)}
      keyboardShouldPersistTaps="handled"
      stickySectionHeadersEnabled
      initialNumToRender={20}
      ListHeaderComponent={isKXApp() ? RecentlyViewedProductCarousel : null}
      renderSectionHeader={({section: {title}}) => (
        <SectionHeader
          title={title}
          onClear={title === getLocalizedString('searchProduct.Previous') ? onClear : undefined}
        />
      )}
      renderItem={({item}) => (
        <TermRow term={item} onPress={() => onSelect(item)} testID={`suggestionListItem:SelectedItem${item}`}>
          <Text style={styles.term}>{getTruncateWord(item, LONGEST_LABEL)}</Text>
        </TermRow>
      )}
    />
  )
}

/**
 * `onClear` is passed only for the section whose title equals the localized text for previous
 * searches. The title thus serves as heading and as marker, and the two must stay equal for the
 * button to appear.
 */
function SectionHeader({title, onClear}: {title: string; onClear?: () => void}) {
  const clear = getLocalizedString('searchProduct.clear')
  return (
    <View style={styles.header}>
      <Text accessibilityLabel={title} accessibilityRole="header" style={KXStyle.preset07_bold}>
        {title}
      </Text>
      {onClear && (
        <Touchable
          accessibilityLabel={clear}
          onPress={onClear}
          style={reachBeyond(12)}
          testID="suggestionListItem:Button"
        >
          <Text style={styles.clear}>{clear}</Text>
        </Touchable>
      )}
    </View>
  )
}

/**
 * The header needs an opaque background, because it sticks to the top while rows scroll beneath
 * it. `flexShrink` lets a long term wrap beside the icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: HD(16),
    paddingBottom: HD(12),
    paddingHorizontal: WD(20),
    backgroundColor: readColor(Core.white),
  },
  term: {...KXStyle.preset08, flexShrink: 1},
  clear: {...KXStyle.preset08, textDecorationLine: 'underline'},
})

/*
 * Lays out the controls above the review list. Search text, rating and sort order come in through
 * filter and go out through onChange as a field name with its value, so the parent holds them and
 * this component shows a choice only once it comes back in the props.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {reachBeyond} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {RelevancyInfo} from './RelevancyInfo'
import {ReviewSearchField} from './ReviewSearchField'
import {ReviewSelector} from './ReviewSelector'
import {ALL_RATINGS, localeDropDownData, ratingDropDownData, sortingDropDownData} from './reviewChoices'
import {getCountText} from './reviewTexts'
import type {ReviewFilter} from './useReviewListing'

export const ratingDropdownTestID = 'ratingDripDownTestID'
export const localeDropdownTestID = 'localeDropdownTestID'
export const sortDropdownTestID = 'sortDropdownTestID'

type ProductReviewFilterProps = {
  filter: ReviewFilter
  /**
   * The value is undefined when the choice of all ratings is made, so the receiver has to take
   * undefined as "no restriction" for that field.
   */
  onChange: (name: keyof ReviewFilter, value?: string) => void
  currentPageNumber: number
  reviewsCount: number
}

/**
 * The page number and the count serve only the count text; no page is turned from here.
 */
export function ProductReviewFilter({
  filter,
  onChange,
  currentPageNumber,
  reviewsCount,
}: ProductReviewFilterProps) {
  const [locale, setLocale] = useState<string>()
  // "All" requests the same reviews as no choice, but has a different label.
  const [isAllChosen, setIsAllChosen] = useState(false)
  // ALL_RATINGS stays inside this component. Choosing it sets the flag and sends undefined, while
  // choosing a star rating clears the flag and sends that rating unchanged.
  const chooseStars = (value?: string) => {
    setIsAllChosen(value === ALL_RATINGS)
    onChange('rating', value === ALL_RATINGS ? undefined : value)
  }

  // The rating selector shows filter.rating first; the flag counts only while that is null or
  // undefined. After "All" the filter has no rating, but the flag still selects ALL_RATINGS, and
  // before any choice the value is undefined, so the selector has only its title to go by. The
  // keyword falls back to an empty string because the search field requires a string.
  return (
    <View style={styles.bar}>
      <Text accessibilityRole="header" style={KXStyle.preset06_bold}>
        {getLocalizedString('reviewsSearchAndFilter.filterTitle')}
      </Text>
      <ReviewSearchField value={filter.keyword ?? ''} onChangeText={text => onChange('keyword', text)} />
      <View style={styles.selectors}>
        <ReviewSelector
          name="ratingsDropdown"
          title={getLocalizedString('reviewsSearchAndFilter.ratingHintText')}
          choices={ratingDropDownData}
          value={filter.rating ?? (isAllChosen ? ALL_RATINGS : undefined)}
          onChoose={chooseStars}
          style={styles.box}
          testID={ratingDropdownTestID}
        />
        <ReviewSelector
          name="localeDropdown"
          title={getLocalizedString('reviewsSearchAndFilter.localsHintText')}
          choices={localeDropDownData}
          value={locale}
          onChoose={setLocale}
          style={styles.box}
          testID={localeDropdownTestID}
        />
      </View>
      <RelevancyInfo />
      <View style={styles.countAndSort}>
        <Text style={KXStyle.preset08} testID="Reviews:Count">
          {getCountText(currentPageNumber, reviewsCount)}
        </Text>
        <View style={styles.sort}>
          <Text style={KXStyle.preset08_bold}>{getLocalizedString('reviewsSearchAndFilter.sortBy')}</Text>
          <ReviewSelector
            name="sortBy"
            choices={sortingDropDownData}
            value={filter.sort}
            onChoose={value => onChange('sort', value)}
            style={reachBeyond(0, 12)}
            testID={sortDropdownTestID}
          />
        </View>
      </View>
    </View>
  )
}

/**
 * Both boxes have flex: 1 and share the row equally. The automatic left margin keeps the sort
 * order at the right edge, even when it wraps onto a line of its own.
 */
const styles = StyleSheet.create({
  bar: {gap: HD(12), paddingTop: HD(20), paddingBottom: HD(16), paddingHorizontal: WD(20)},
  selectors: {flexDirection: 'row', gap: WD(12)},
  box: {
    flex: 1,
    minHeight: HD(44),
    paddingHorizontal: WD(12),
    borderWidth: 1,
    borderRadius: WD(8),
    borderColor: readColor(Core.Neutral.n40),
  },
  countAndSort: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: WD(8), marginTop: HD(8)},
  sort: {flexDirection: 'row', flexShrink: 1, alignItems: 'center', gap: WD(4), marginLeft: 'auto'},
})

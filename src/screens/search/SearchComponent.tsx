/*
 * Holds the typed text and chooses what is below the search bar: earlier and trending searches, a
 * loader or matching terms. Typing changes `text`, which feeds `useSuggestions`. A submitted or
 * tapped term goes through `search`, which remembers it and opens the results.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {KXLoader} from '@/components/loader/KXLoader'
import {FavoriteOverlays} from '@/components/organisms/saveFavorite/FavoriteOverlays'
import {KXPlpSearchHeader} from '@/components/organisms/searchBar/KXPlpSearchHeader'
import {HD} from '@/components/tokens/scaling'
import {useNavigation} from '@/hooks/useNavigation'
import {KeyboardArea} from '@/platform/KeyboardArea'
import {SEARCH_COUPON} from '@/utils/constants/catalogue'
import {onScanClick} from '@/utils/navigation'
import {List} from './List'
import {ScanProduct} from './ScanProduct'
import {SuggestionList} from './SuggestionList'
import {usePreviousSearches} from './usePreviousSearches'
import {useSearchChoice} from './useSearchChoice'
import {useSuggestions} from './useSuggestions'

export function SearchComponent({screenName}: {screenName?: string}) {
  const navigation = useNavigation()
  const [text, setText] = useState('')
  // Starts as true, in line with the keyboard that the header opens on the first load.
  const [isBarActive, setIsBarActive] = useState(true)
  const {trending, typeahead, isLoading} = useSuggestions(text)
  const {previous, remember, clear} = usePreviousSearches()
  const {isBackFromResults, openResults, forgetListChoices, cancel} = useSearchChoice(screenName)

  // Also sets the text, so that the bar shows a tapped term as if it had been typed.
  const search = (term: string) => {
    setText(term)
    remember(term)
    openResults(term)
  }

  // For terms from `SuggestionList`. The choices are forgotten before `search` opens the results;
  // terms from the bar or from `List` skip this step.
  const searchSuggestion = (term: string) => {
    forgetListChoices()
    search(term)
  }

  // The order of the checks matters: without text or with an inactive bar the earlier searches
  // appear at once, even while suggestions are loading.
  const renderSuggestions = () => {
    if (!text || !isBarActive) {
      return (
        <SuggestionList
          trendingData={trending}
          previousData={previous}
          onSelect={searchSuggestion}
          onClear={clear}
        />
      )
    }
    if (isLoading) return <KXLoader style={styles.loader} />
    return <List searchPhrase={text} data={typeahead} onSelect={search} />
  }

  // The polite live region lets a screen reader announce changed suggestions without interrupting
  // what it is saying.
  return (
    <>
      <KeyboardArea style={styles.fill}>
        <KXPlpSearchHeader
          testID="PlpScreen:searchHeader"
          selectedText={text}
          onSearch={setText}
          onClicked={setIsBarActive}
          onSelectedSuggestion={search}
          showKeyboardOnInitialLoad
          isCouponsSearch={screenName === SEARCH_COUPON}
          onScanClick={() => onScanClick(navigation, {showBack: true})}
          onCancel={cancel}
          isFocused={isBackFromResults}
        />
        <View accessibilityLiveRegion="polite" style={styles.fill}>
          {renderSuggestions()}
        </View>
        {isBarActive && <ScanProduct />}
      </KeyboardArea>
      <FavoriteOverlays />
    </>
  )
}

const styles = StyleSheet.create({fill: {flex: 1}, loader: {alignItems: 'center', paddingTop: HD(50)}})

/*
 * Shows the suggested terms as rows and passes the tapped one to `onSelect` in title case, as it
 * is displayed. A phrase shorter than `SHORTEST_PHRASE` leaves the area empty.
 */
import {FlatList, StyleSheet, View} from 'react-native'
import {Text} from '@/components/text/Text'
import {KXStyle} from '@/components/tokens/textPresets'
import type {Keywords} from '@/normalize/search'
import {capitalizeFirstLetter} from '@/utils/formats'
import {TermRow} from './TermRow'
import {SHORTEST_PHRASE} from './useSuggestions'

type ListProps = {searchPhrase: string; data: Keywords; onSelect: (term: string) => void}

/**
 * Keeps the term as it is if `capitalizeFirstLetter` returns null or undefined.
 */
const toTitle = (term: string) => capitalizeFirstLetter(term) ?? term

/** The search terms suggested for the typed text. */
export const List = ({searchPhrase, data, onSelect}: ListProps) => (
  <View style={styles.list} testID="List:Component">
    {searchPhrase.length >= SHORTEST_PHRASE && (
      <FlatList
        data={data.keywords}
        keyExtractor={(_, index) => String(index)}
        keyboardShouldPersistTaps="handled"
        renderItem={({item}) => (
          <TermRow term={item} onPress={() => onSelect(toTitle(item))} testID="List:Title">
            {highlightMatchedContent(item, searchPhrase)}
          </TermRow>
        )}
      />
    )}
  </View>
)

/** The term in title case, with the typed phrase in bold. */
export function highlightMatchedContent(text: string, phrase: string) {
  if (!text || !phrase) return undefined
  // Escapes the characters that are special in a regular expression. Otherwise typing “c++” would
  // throw an error for an invalid pattern.
  const literal = phrase.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')
  // The brackets make `split` keep the match: “Oat Milk” and “mi” give “Oat ”, “Mi” and “lk”. A
  // match at the start or end also gives an empty string, which the filter removes.
  const pieces = toTitle(text)
    .split(new RegExp(`(${literal})`, 'i'))
    .filter(Boolean)
  return (
    <Text style={styles.term}>
      {pieces.map((piece, index) => (
        <Text
          key={index}
          style={piece.toLowerCase() === phrase.toLowerCase() ? KXStyle.preset08_bold : KXStyle.preset08}
          testID="ListHighlitedName:TestID"
        >
          {piece}
        </Text>
      ))}
    </Text>
  )
}

const styles = StyleSheet.create({list: {flex: 1}, term: {...KXStyle.preset08, flexShrink: 1}})

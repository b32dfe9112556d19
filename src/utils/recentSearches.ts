/*
 * Maintains the lists of search suggestions. A new term is first removed from the section that
 * holds it and then put at the front of the titled section; the result is either saved or handed
 * to a setter. The input is never changed, so it may come straight from component state.
 */
import {LocalStorage} from '@/localStorage/kxStorage'

/** One titled group of search terms, newest first. */
export type SuggestionSection = {title: string; data: string[]}

type SuggestionList = SuggestionSection[] | null | undefined

const MAX_TERMS = 5

export const getLatestSuggestions = (
  suggestions: SuggestionList,
  title: string,
  term: string,
): SuggestionSection[] => {
  const sections = [...(suggestions ?? [])]
  // Only the first section that contains the term loses it.
  const holder = sections.findIndex(section => section.data.includes(term))
  if (holder >= 0) {
    sections[holder] = {...sections[holder], data: sections[holder].data.filter(entry => entry !== term)}
  }
  // This must follow the removal: a repeated term then moves to the front without pushing out
  // another one.
  const titled = sections.findIndex(section => section.title === title)
  if (titled < 0) return [{title, data: [term]}, ...sections]
  sections[titled] = {...sections[titled], data: [term, ...sections[titled].data].slice(0, MAX_TERMS)}
  return sections
}

/** The storage key is also the title of the section. */
export const savePreviousSearchLocal = (suggestions: SuggestionList, term: string, key: string) =>
  LocalStorage.saveItem(key, getLatestSuggestions(suggestions, key, term))

/** @public */
export const saveSuggestionList = (
  setSuggestions: (suggestions: SuggestionSection[]) => void,
  suggestions: SuggestionList,
  term: string,
  title: string,
) => setSuggestions(getLatestSuggestions(suggestions, title, term))

/**
 * A missing or empty list is returned as it is; otherwise the sections are copied.
 */
export const limitTrendingData = <List extends SuggestionList>(suggestions: List) =>
  suggestions?.length
    ? suggestions.map(section => ({...section, data: section.data.slice(0, MAX_TERMS)}))
    : suggestions

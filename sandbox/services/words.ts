import type {ProductData} from '../data/types'
import type {State} from '../state'
import {categoryNames} from './categories'

type Word = {start: RegExp; whole: RegExp}

/** The words of a search, without plural endings. "and" is ignored, because the texts may have "&" instead. */
const wordsOf = (keyword: string): Word[] =>
  keyword
    .toLowerCase()
    .split(/[^a-z0-9]+/)
    .filter(word => word && word !== 'and')
    .map(word => (word.length > 3 ? word.replace(/(?<!s)s$/, '') : word))
    .map(word => {
      const whole = new RegExp(`\\b${word}(e?s)?\\b`, 'i')
      // "tea" must not match "tear".
      return {whole, start: word.length > 3 ? new RegExp(`\\b${word}`, 'i') : whole}
    })

/** Returns a function that tells whether a text contains every word of a search. */
export const createTextTest = (keyword: string) => {
  const words = wordsOf(keyword)
  return (text: string) => words.every(({start}) => start.test(text))
}

/** The products that contain every word of a search, with their weights. A match in the name counts most. */
export const findByWords = (state: State, keyword: string) => {
  const words = wordsOf(keyword)
  const names = categoryNames(state)
  const weigh = ({name, brand, description, categories, id, upc}: ProductData) => {
    const rest = [
      brand,
      description,
      ...categories.map(category => names.get(category)),
      id,
      id.slice(2),
      upc,
    ]
    let weight = 1
    for (const {start, whole} of words) {
      if (start.test(name)) weight += whole.test(name) ? 2e6 : 1e6
      else if (!start.test(rest.join(' '))) return 0
    }
    return weight
  }
  const weighed = state.products.all().map((product): [ProductData, number] => [product, weigh(product)])
  return new Map(weighed.filter(([, weight]) => weight > 0))
}

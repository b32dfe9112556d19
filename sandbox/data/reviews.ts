/*
 * Generates the reviews of the catalogue's products. The random parts are drawn once at load into
 * `all`, with ages in days instead of dates; `reviews` then turns the ages into dates for a given
 * `now`. All draws for a product come from one generator seeded with its id, so a draw added,
 * removed or moved changes what is drawn after it for that product, but leaves other products
 * alone.
 */
import {type CatalogueItem, catalogue} from './catalogue'
import {daily, daysFrom} from './clock'
import {picture} from './picture'
import {deckOf, seeded} from './random'
import {
  answers,
  complaints,
  endings,
  kindOf,
  nicknames,
  praise,
  praiseOf,
  titles,
  wishes,
} from './reviewTexts'
import type {ReviewData} from './types'

/** How many reviews a product has: the best sellers several pages, some others none. */
const countFor = ({extras: {popularity = 0}}: CatalogueItem, random: () => number) => {
  // There is enough different praise for 22 reviews.
  if (popularity > 85) return 22 - Math.floor(random() * 4)
  // `random()` stands first so that it is called for popular items too. Only items with popularity
  // 0 can end up without reviews; the others here get 2 to 9.
  return random() < 0.14 && popularity === 0 ? 0 : 2 + Math.floor(random() * 8)
}

const toStars = (value: number) => Math.max(1, Math.min(5, Math.round(value)))

/** A random rating around the product's own mean. */
const ratingAround = (mean: number, random: () => number) =>
  toStars(mean + (random() + random() + random() - 1.5) * 1.9)

/** Creates the texts for the reviews of one product, without repetitions. */
const createWriter = ({category}: CatalogueItem, random: () => number) => {
  const good = deckOf([...praise, ...praiseOf[kindOf[category]]], random)
  const poor = deckOf(complaints, random)
  const wish = deckOf(wishes, random)
  const ends = {
    good: deckOf(endings.good, random),
    fair: deckOf(endings.fair, random),
    poor: deckOf(endings.poor, random),
  }
  // Index 0 holds the titles for one star, hence `rating - 1` in `write`.
  const titleOf = [1, 2, 3, 4, 5].map(rating => deckOf(titles[rating], random))
  const maybe = (draw: () => string) => (random() < 0.4 ? [draw()] : [])
  const sentences = (rating: number) => {
    if (rating === 5) return [good(), ...maybe(ends.good)]
    if (rating === 4) return [good(), ...maybe(wish)]
    return [poor(), ...maybe(rating === 3 ? ends.fair : ends.poor)]
  }
  return {
    write: (rating: number) => ({title: titleOf[rating - 1](), reviewText: sentences(rating).join(' ')}),
    nickname: deckOf(nicknames, random),
    answer: deckOf(answers, random),
  }
}

type Writer = ReturnType<typeof createWriter>

const reviewOf = (
  item: CatalogueItem,
  index: number,
  mean: number,
  random: () => number,
  {write, nickname, answer}: Writer,
) => {
  // The three draws add up to 1.5 on average, so ratings gather around the mean: with a mean of
  // 4.2 and a sum of 1.0, 4.2 - 0.95 = 3.25 becomes 3 stars.
  const rating = ratingAround(mean, random)
  // Squaring favors recent reviews: a draw of 0.5 gives 2 + 175 = 177 days, and the range is 2 to
  // 701.
  const daysAgo = 2 + Math.floor(random() ** 2 * 700)
  const isFromElsewhere = random() < 0.15
  // A reply comes three days after the review, but no later than yesterday: for a review 2 days
  // old, the larger of 1 and -1 gives 1.
  return {
    daysAgo,
    answer:
      rating <= 2 && random() < 0.5
        ? {brand: item.brand, daysAgo: Math.max(1, daysAgo - 3), text: answer()}
        : undefined,
    fields: {
      id: `R${item.id.slice(2)}${String(index + 1).padStart(2, '0')}`,
      productId: item.id,
      rating,
      ...write(rating),
      userNickname: nickname(),
      recommended: rating > 3,
      quality: toStars(rating + random() * 1.6 - 0.9),
      value: toStars(rating + random() * 1.6 - 0.7),
      photos: random() < 0.08 ? [picture(`products/${item.id}-pair.svg`)] : [],
      sourceClient: isFromElsewhere ? item.brand.toLowerCase().replace(/\W+/g, '') : 'kovex',
      helpful: Math.floor(random() ** 3 * 24),
      notHelpful: Math.floor(random() ** 4 * 8),
      ...(isFromElsewhere && {
        syndicationSource: {
          logoImageUrl: picture(`brands/${encodeURIComponent(item.brand)}.svg`),
          sourceName: `${item.brand} shoppers’ panel`,
        },
      }),
    },
  }
}

const all = catalogue.flatMap(item => {
  const random = seeded(`reviews of ${item.id}`)
  const mean = 3.5 + random() * 1.4
  const count = countFor(item, random)
  const writer = createWriter(item, random)
  return Array.from({length: count}, (_, index) => reviewOf(item, index, mean, random, writer))
})

export const reviews = daily((now): ReviewData[] =>
  all.map(({daysAgo, answer, fields}) => ({
    ...fields,
    submissionTime: daysFrom(now, -daysAgo),
    clientResponses: answer && [
      {
        sourceClientName: answer.brand,
        responseDate: daysFrom(now, -answer.daysAgo),
        department: 'Customer Care',
        responseText: answer.text,
      },
    ],
  })),
)

import {type CatalogueItem, catalogue} from './catalogue'
import {daily, daysFrom} from './clock'
import {picture} from './picture'
import {pick, seeded} from './random'
import {complaints, endings, kindOf, nicknames, praise, titles} from './reviewTexts'
import type {ReviewData} from './types'

/** How many reviews a product has: the best sellers several pages, some others none. */
const countFor = ({extras: {popularity = 0}}: CatalogueItem, random: () => number) => {
  if (popularity > 85) return 18 + Math.floor(random() * 20)
  return random() < 0.14 && popularity === 0 ? 0 : 2 + Math.floor(random() * 8)
}

/** Good products and a few less good ones; each gets a spread around its own mean. */
const ratingAround = (mean: number, random: () => number) =>
  Math.max(1, Math.min(5, Math.round(mean + (random() + random() + random() - 1.5) * 1.9)))

const answerOf = ({brand}: CatalogueItem, daysAgo: number) => ({
  brand,
  daysAgo: Math.max(1, daysAgo - 3),
  text: `Thank you for telling us. We’d like to make this right: please write to ${brand} with the number on the pack.`,
})

const reviewOf = (item: CatalogueItem, index: number, mean: number, random: () => number) => {
  const kind = kindOf[item.category]
  const rating = ratingAround(mean, random)
  const mood = rating > 3 ? 'good' : rating === 3 ? 'fair' : 'poor'
  const sentences = [
    ...(rating >= 3 ? [pick(praise[kind], random)] : []),
    ...(rating <= 4 && (rating < 4 || random() < 0.5) ? [pick(complaints[kind], random)] : []),
    pick(endings[mood], random),
  ]
  const daysAgo = 2 + Math.floor(random() ** 2 * 700)
  const isFromElsewhere = random() < 0.15
  return {
    daysAgo,
    answer: rating <= 2 && random() < 0.5 ? answerOf(item, daysAgo) : undefined,
    fields: {
      id: `R${item.id.slice(2)}${String(index + 1).padStart(2, '0')}`,
      productId: item.id,
      rating,
      title: pick(titles[rating], random),
      userNickname: pick(nicknames, random),
      reviewText: sentences.filter(Boolean).join(' '),
      recommended: rating > 3 || (rating === 3 && random() < 0.5),
      quality: ratingAround(rating, random),
      value: ratingAround(rating + 0.4, random),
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
  return Array.from({length: countFor(item, random)}, (_, index) => reviewOf(item, index, mean, random))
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

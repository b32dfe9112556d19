import {daysFrom} from './clock'
import type {ReviewData} from './types'

export const reviews = (now: Date): ReviewData[] =>
  [5, 4, 5, 3, 1, 5, 4, 2, 5, 4].map((rating, index) => ({
    id: `R${index + 1}`,
    productId: 'KX10001',
    rating,
    title: rating > 3 ? 'Does the job' : 'Not for me',
    userNickname: `shopper${index + 1}`,
    submissionTime: daysFrom(now, -3 * (index + 1)),
    reviewText: rating > 3 ? 'Strong towels at a fair price.' : 'They tear too easily.',
    recommended: rating > 3,
    sourceClient: 'kovex',
    helpful: index,
    notHelpful: 0,
  }))

/*
 * Checks the rules for documents without rendering anything: which stories are shown, how long
 * each stays, and what remains of malformed input.
 */
import {getShownStories, getStoryTime, readStories} from './stories'

const picture = {image: 'candles.svg', productTitle: 'Candles'}

// The last column tells whether the story is kept; the title uses only the first column and the
// row number.
it.each([
  ['a coupon', {...picture, couponId: 500101}, true],
  ['a link', {...picture, ctaURL: 'kxshop://home', ctaTitle: 'See more'}, true],
  ['a link without a label', {...picture, ctaURL: 'kxshop://home'}, false],
  ['neither', picture, false],
  ['no picture', {productTitle: 'Candles', couponId: 500101}, false],
  ['no headline', {image: 'candles.svg', couponId: 500101}, false],
])('shows a story with %s: %#', (_, story, isShown) => {
  expect(getShownStories({newItems: [story]})).toEqual(isShown ? [story] : [])
})

it.each([
  [3, 3000],
  [undefined, 5000],
  [0, 5000],
  [-1, 5000],
])('gives each story of a document with the duration %s %s ms', (duration, time) => {
  expect(getStoryTime({duration})).toBe(time)
})

it('leaves out stories and fields of the wrong kind', () => {
  const story = {image: '/a.png', productTitle: 'Soap', ctaTitle: 'Shop', ctaURL: 'kxshop://home'}
  // Only the third entry survives, without its badge. The second has no usable link left and no
  // coupon to replace it.
  const newItems = [null, {...story, ctaURL: 5}, {...story, badge: true}]
  expect(getShownStories(readStories(JSON.stringify({content: {newItems}})))).toEqual([story])
})

/*
 * Checks the barcode's bars and module widths and the texts shown with it.
 */
import {moduleWidthFor} from './Barcode'
import {barPatternOf} from './barPattern'
import {getClippedCoupons, getFormattedPhoneNumber} from './useDisplayBarcode'

it('gives every character five bars, start and stop included, and none to a value outside Code 39', () => {
  // 15 digits plus start and stop make 17 characters.
  expect(barPatternOf('444075755501015')?.bars).toHaveLength(17 * 5)
  expect(barPatternOf('4440(757)5')).toBeUndefined()
})

// Second to last comes the pixel ratio, last the expected width. In the fourth row, 390 / (255 +
// 20) is 1.42 points or 4.25 pixels, so 4 whole pixels replace the wanted 6.
it.each([
  [1, 271, 390, 3, 1],
  [1, 271, 411, 2.625, 3 / 2.625],
  [2, 159, 390, 2, 2],
  [2, 255, 390, 3, 4 / 3],
])(
  'draws a module of %d for %d modules in %d points at ratio %d in whole pixels',
  (wanted, modules, room, ratio, width) => {
    expect(moduleWidthFor(wanted, modules, room, ratio)).toBeCloseTo(width)
  },
)

it.each([
  ['(757) 555-0101', '757-555-0101'],
  ['75755501012', '757-555-01012'],
  ['757', '757'],
])('writes the phone number %s as %s', (stored, shown) => {
  expect(getFormattedPhoneNumber(stored)).toBe(shown)
})

it('counts in the singular up to one', () => {
  expect([0, 1, 2].map(getClippedCoupons)).toEqual([
    '0 Coupon Clipped',
    '1 Coupon Clipped',
    '2 Coupons Clipped',
  ])
})

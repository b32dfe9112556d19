/*
 * Checks the rounding and scaling of sizes and the presets built on them, loading the modules
 * afresh for each simulated screen.
 */
import type {PixelRatio as SystemPixelRatio} from 'react-native'

type Tokens = typeof import('./scaling') & typeof import('./textPresets')

/**
 * The order matters: `scaling` reads the window while it loads. The registry is reset first, then
 * the new `react-native` instance is mocked, and only then are the modules required, so that they
 * see the mocked values.
 */
const onScreen = (width: number, height: number, ratio: number): Tokens => {
  jest.resetModules()
  const {Dimensions, PixelRatio} = require('react-native') as {
    Dimensions: {get: () => object}
    PixelRatio: typeof SystemPixelRatio
  }
  jest.spyOn(Dimensions, 'get').mockReturnValue({width, height})
  jest.spyOn(PixelRatio, 'get').mockReturnValue(ratio)
  return {...require('./scaling'), ...require('./textPresets')}
}

afterEach(() => jest.restoreAllMocks())

// Sizes are rounded to pixels first, then to points: 11.5 at ratio 1.5 is 17.25, so 17 pixels,
// which is 11.33 points and gives 11. Rounding directly would give 12.
it.each([
  [1.5, 3, 2],
  [1.5, 1.5, 1],
  [0.5, 2, 1],
  [0.5, 2.625, 0],
  [11.5, 2, 12],
  [11.5, 1.5, 11],
  [-2, 2.625, -2],
  [16, 2.625, 16],
])('makes %p points at pixel ratio %p whole: %p', (size, ratio, expected) => {
  const {WD, HD, KX} = onScreen(360, 640, ratio)
  expect([WD(size), HD(size), KX(size)]).toEqual([expected, expected, expected])
})

it('scales with the window that the app started in', () => {
  expect(onScreen(360, 640, 2).fp(20)).toBe(18)
  expect(onScreen(360, 800, 3).fp(20)).toBe(23)
  // 12 * 731 / 640 is about 13.7 and 20 * 411 / 360 about 22.8, hence 14 and 23.
  const {hp, wp} = onScreen(411, 731, 2.625)
  expect([hp(12), wp(20)]).toEqual([14, 23])
})

it('gives bold presets the bold face alone, without a weight', () => {
  const {KXStyle} = onScreen(360, 640, 3)
  expect(KXStyle.preset04_bold).toEqual({
    fontFamily: 'AgendaBold',
    fontSize: 22,
    lineHeight: 28,
    color: '#363230',
  })
  expect(KXStyle.preset11).toMatchObject({fontFamily: 'AgendaRegular', fontSize: 8, lineHeight: 16})
})

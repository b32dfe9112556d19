import type {ReactNode} from 'react'
import {Circle, G, Path} from 'react-native-svg'
import {drawing} from './drawing'
import {palette} from './palette'
import {petals} from './signs'

/** The colours of one brand's illustrations. */
export type Tones = {
  brand: 'KX' | 'ZV'
  ground: string
  soft: string
  main: string
  deep: string
  accent: string
}

export const kovex: Tones = {
  brand: 'KX',
  ground: palette.orangePale,
  soft: palette.orangeSoft,
  main: palette.orange,
  deep: palette.orangeDeep,
  accent: palette.blue,
}

export const zolvane: Tones = {
  brand: 'ZV',
  ground: palette.bluePale,
  soft: palette.blueLight,
  main: palette.blue,
  deep: palette.blueBright,
  accent: palette.orange,
}

/** The background of the images: a circle for Kovex, a flower for Zolvane. */
function Ground({tones, size}: {tones: Tones; size: number}) {
  return tones.brand === 'ZV' ? (
    <Path d={petals} fill={tones.ground} transform={`scale(${size / 44})`} />
  ) : (
    <Circle cx={size / 2} cy={size / 2} r={size * 0.47} fill={tones.ground} />
  )
}

/** Creates a large illustration with a 160 x 160 `viewBox`. */
export const scene = (tones: Tones, paint: (tones: Tones) => ReactNode, size = 160) =>
  drawing(
    size,
    size,
    () => (
      <>
        <Ground tones={tones} size={160} />
        {paint(tones)}
      </>
    ),
    {viewBox: '0 0 160 160'},
  )

/** Creates the image of a tile: a 24 x 24 icon on the brand's background. */
export const tile = (tones: Tones, paint: (tones: Tones) => ReactNode) =>
  drawing(56, 56, () => (
    <>
      <Ground tones={tones} size={56} />
      <G transform="translate(12 12) scale(1.333)">{paint(tones)}</G>
    </>
  ))

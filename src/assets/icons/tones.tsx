import type {ReactNode} from 'react'
import {Circle, G, Path} from 'react-native-svg'
import {drawing} from './drawing'
import {palette} from './palette'
import {petals} from './signs'

/** The colours in which one brand paints its pictures. */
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

/** Kovex pictures stand on a coin, Zolvane pictures on a flower. */
function Ground({tones, size}: {tones: Tones; size: number}) {
  return tones.brand === 'ZV' ? (
    <Path d={petals} fill={tones.ground} transform={`scale(${size / 44})`} />
  ) : (
    <Circle cx={size / 2} cy={size / 2} r={size * 0.47} fill={tones.ground} />
  )
}

/** A large picture, painted on a square of 160 by 160. */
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

/** The picture of a tile: a shape of the grid of 24 by 24 on its ground. */
export const tile = (tones: Tones, paint: (tones: Tones) => ReactNode) =>
  drawing(56, 56, () => (
    <>
      <Ground tones={tones} size={56} />
      <G transform="translate(12 12) scale(1.333)">{paint(tones)}</G>
    </>
  ))

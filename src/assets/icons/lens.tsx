/*
 * Draws a magnifying glass and puts a given picture into it: a sad face for one set of tones, a
 * question mark for the other.
 */
import type {ReactNode} from 'react'
import {Circle, Path} from 'react-native-svg'
import {palette} from './palette'
import {kovex, scene, type Tones, zolvane} from './tones'

/**
 * The handle is painted first so that the rim covers its inner end. `inside` isn't clipped: it
 * must stay within 29 of the centre 74 74.
 */
export const lens = ({main, accent}: Tones, inside: ReactNode) => (
  <>
    <Path d="M99 99l20 20" stroke={accent} strokeWidth={13} />
    <Circle cx={74} cy={74} r={33} fill={palette.white} stroke={main} strokeWidth={8} />
    {inside}
  </>
)

export const SearchNoResult = scene(kovex, tones =>
  lens(
    tones,
    <>
      <Path d="M64 68v2M84 68v2" stroke={tones.accent} strokeWidth={6} />
      <Path d="M63 88a12 12 0 0 1 22 0" stroke={tones.accent} strokeWidth={4.5} />
    </>,
  ),
)
/**
 * The dot is a line of length 0.01 and depends on round line ends.
 */
export const SearchNoResultZV = scene(zolvane, tones =>
  lens(
    tones,
    <>
      <Path d="M65 64a9 9 0 1 1 13 8q-4 2.5-4 7" stroke={tones.main} strokeWidth={6} />
      <Path d="M74 89h.01" stroke={tones.accent} strokeWidth={8} />
    </>,
  ),
)

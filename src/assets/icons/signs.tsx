import {Circle, Path} from 'react-native-svg'

/** Zolvane's flower, for a 44 x 44 `viewBox`. */
export const petals =
  'M16.3 4.3a6.6 6.6 0 0 1 11.4 0 6.6 6.6 0 0 1 9.3 6.8 6.6 6.6 0 0 1 3.6 10.9 6.6 6.6 0 0 1-3.6 10.9 6.6 6.6 0 0 1-9.3 6.8 6.6 6.6 0 0 1-11.4 0 6.6 6.6 0 0 1-9.3-6.8 6.6 6.6 0 0 1-3.6-10.9 6.6 6.6 0 0 1 3.6-10.9A6.6 6.6 0 0 1 16.3 4.3Z'

/** The K of Kovex, a coin in its open side. */
export function KovexLetter({color, coin}: {color: string; coin: string}) {
  return (
    <>
      <Path d="M13 12v20M25.5 12l-10 10 10 10" stroke={color} strokeWidth={5.5} />
      <Circle cx={31.7} cy={22} r={4} fill={coin} />
    </>
  )
}

/** The Z of Zolvane, a ribbon. */
export function ZolvaneLetter({color, ribbon}: {color: string; ribbon: string}) {
  return (
    <>
      <Path d="M14.5 14.5h15M14.5 29.5h15" stroke={color} strokeWidth={5} />
      <Path d="m29.5 14.5-15 15" stroke={ribbon} strokeWidth={5} />
    </>
  )
}

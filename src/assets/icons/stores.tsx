/*
 * Makes map pins for both brands, line icons for stores, stock badges and a scene with a
 * crossed-out shop. The pin makers paint in one 40 x 48 space and take size and colours as
 * arguments, so selected and unselected pins are one drawing. badge measures its words first and
 * then centres sign and words as one group.
 */
import {Circle, G, Path, Rect} from 'react-native-svg'
import {drawing, mark} from './drawing'
import {Lettering, textWidth} from './lettering'
import {palette} from './palette'
import {bag, bagHandle, clockHands, disc, pin, pinEye} from './shapes'
import {KovexLetter, petals, ZolvaneLetter} from './signs'
import {kovex, scene} from './tones'

const {
  white,
  orange,
  blue,
  yellow,
  slate,
  greenPale,
  greenDark,
  amberPale,
  orangeDeep,
  red,
  redPale,
  blueBright,
} = palette
const {bluePale, greyPale} = palette

const onMap = {viewBox: '0 0 40 48'}

/**
 * The letter is laid out in 44 units. Scaled by 0.64 and moved, its middle height 22 lands at 4.5
 * + 14.1, about 18.6, level with the centre of the pin's round head at 18.5.
 */
const kovexPin = (width: number, height: number, ground: string, letter: string, coin: string) =>
  drawing(
    width,
    height,
    () => (
      <>
        <Path
          d="M20 46.5S37.5 32 37.5 18.5a17.5 17.5 0 0 0-35 0C2.5 32 20 46.5 20 46.5Z"
          fill={ground}
          stroke={letter}
        />
        <G transform="translate(5.3 4.5) scale(.64)">
          <KovexLetter color={letter} coin={coin} />
        </G>
      </>
    ),
    onMap,
  )

export const MapPinSelected = kovexPin(40, 48, orange, white, yellow)
/**
 * 30 x 36 keeps the 5 : 6 ratio of 40 x 48, so the pin shrinks to 0.75 without empty margins.
 */
export const MapPinUnselected = kovexPin(30, 36, white, orange, orange)

/** A flower on a stem. */
const zolvanePin = (width: number, height: number, ground: string, letter: string, ribbon: string) =>
  drawing(
    width,
    height,
    () => (
      <>
        {/* The outline is behind both shapes, so that there is none between them. */}
        <G fill={letter} stroke={letter} strokeWidth={3}>
          <Path d="M12 33h16l-8 12Z" />
          <Path d={petals} transform="translate(.6 .4) scale(.88)" />
        </G>
        <G fill={ground}>
          <Path d="M12 33h16l-8 12Z" />
          <Path d={petals} transform="translate(.6 .4) scale(.88)" />
        </G>
        <G transform="translate(3.7 3.4) scale(.74)">
          <ZolvaneLetter color={letter} ribbon={ribbon} />
        </G>
      </>
    ),
    onMap,
  )

export const MapPinSelectedZV = zolvanePin(40, 48, blue, white, orange)
/**
 * The outline takes the letter's colour, so the white pin gets a blue edge.
 */
export const MapPinUnselectedZV = zolvanePin(30, 36, white, blue, orange)

export const NavigationIcon = mark(
  'M10.03 15.76a3 3 0 0 0-1.8-1.8l-5.71-2.08a1 1 0 0 1 .1-1.8l17-7a1 1 0 0 1 1.3 1.3l-7 17a1 1 0 0 1-1.86-.04z',
  {color: white, fill: white},
)

export const ChooseAStoreLocation = mark(
  'M2 12h3M19 12h3M12 2v3M12 19v3M5 12a7 7 0 1 0 14 0 7 7 0 1 0-14 0M9 12a3 3 0 1 0 6 0 3 3 0 1 0-6 0',
  {color: orange},
)
export const LocationChooseAStore = mark(pin + pinEye, {size: 16, color: slate})
export const TimerChooseAStore = mark(disc + clockHands, {size: 16, color: slate})

/** A badge with a coloured dot or a drawing before its words. */
const badge = (text: string, width: number, ground: string, color: string, sign?: string) => {
  // One value for both textWidth and Lettering. If they differed, the group would be off centre.
  const size = 7
  // The room the sign takes: a 24-unit path at scale 0.5 is 12 wide, and a dot of radius 3 is 6.
  const signWidth = sign ? 12 : 6
  // The left edge of the group made of sign, gap of 5 and words. If the words of a 76 badge with a
  // dot measured 50, start would be (76 - 6 - 5 - 50) / 2 = 7.5 and the words' centre (76 + 6 + 5)
  // / 2 = 43.5, so they would end at 68.5 with 7.5 left over. Words too long for the width make
  // start negative and push the sign over the left edge.
  const start = (width - signWidth - 5 - textWidth(text, size)) / 2
  return drawing(width, 20, () => (
    <>
      <Rect width={width} height={20} rx={10} fill={ground} />
      {sign ? (
        <Path d={sign} stroke={color} strokeWidth={2.6} transform={`translate(${start} 4) scale(.5)`} />
      ) : (
        <Circle cx={start + 3} cy={10} r={3} fill={color} />
      )}
      <Lettering text={text} x={(width + signWidth + 5) / 2} y={10} size={size} color={color} weight={1.8} />
    </>
  ))
}

export const KxInStock = badge('IN STOCK', 76, greenPale, greenDark)
export const KxLimitedStock = badge('LIMITED STOCK', 108, amberPale, orangeDeep)
export const KxOutOfStock = badge('OUT OF STOCK', 108, redPale, red)
export const InStorePickupIcon = badge('IN-STORE PICKUP', 147, bluePale, blueBright, bag + bagHandle)
/**
 * Passes no sign and so gets the dot. It is as wide as InStorePickupIcon, so exchanging the two
 * does not move the layout.
 */
export const InStorePickupUnavailableIcon = badge('PICKUP UNAVAILABLE', 147, greyPale, slate)

/**
 * The roof is painted after the wall to cover its upper edge, and the crossed disc comes last,
 * over the wall's lower right corner.
 */
export const NoStoreIcon = scene(kovex, ({main, soft, deep, accent}) => (
  <>
    <Path d="M46 72h68v42a6 6 0 0 1-6 6H52a6 6 0 0 1-6-6Z" fill={white} />
    <Path d="M54 120V90a4 4 0 0 1 4-4h12a4 4 0 0 1 4 4v30Z" fill={deep} />
    <Path d="M84 86h20v14H84Z" fill={soft} stroke={soft} strokeWidth={4} />
    <Path
      d="M50 42h60l12 26a10 10 0 0 1-21 0 10.5 10.5 0 0 1-21 0 10.5 10.5 0 0 1-21 0 10 10 0 0 1-21 0Z"
      fill={main}
    />
    <Path d="M69 45l-9 21M91 45l9 21M80 45v21" stroke={soft} strokeWidth={3} />
    <Circle cx={117} cy={116} r={17} fill={accent} stroke={white} strokeWidth={5} />
    <Path d="M111 110l12 12M123 110l-12 12" stroke={white} strokeWidth={5} />
  </>
))

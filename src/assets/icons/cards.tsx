/*
 * Draws payment cards and a payment service's logo, with their names set by `Lettering` instead of
 * a font. `card` and `purse` ignore the colour that `drawing` hands to them, so a `color` prop
 * changes only `AddCard`, and there only the lines.
 */
import {Circle, Path, Rect} from 'react-native-svg'
import {drawing, mark} from './drawing'
import {Lettering} from './lettering'
import {palette} from './palette'
import {cardOutline} from './shapes'

const {white, greyLight, blueBright, blue, orangeDark, orangeSoft, teal, purple} = palette

/** A small card with the name of its type: white, or in its own colour if it is selected. */
const card = (name: string, color: string, selected = false, size = 8) =>
  drawing(44, 28, () => {
    // Text and stripe share this colour. It has to swap with the filling, or a selected card would
    // show its name in the colour of its ground.
    const lines = selected ? white : color
    return (
      <>
        <Rect
          x={0.5}
          y={0.5}
          width={43}
          height={27}
          rx={4}
          fill={selected ? color : white}
          stroke={selected ? color : greyLight}
          strokeWidth={1}
        />
        <Lettering text={name} x={22} y={12} size={size} color={lines} weight={2} />
        <Path d="M6 22.5h32" stroke={lines} strokeWidth={2} opacity={0.4} />
      </>
    )
  })

export const CardVisa = card('VISA', blueBright)
export const CardVisaSelected = card('VISA', blueBright, true)
/**
 * Six letters need a smaller size: at the default of 8 this name would be 44.7 wide on a card of
 * 44, at 6.5 it is 36.3.
 */
export const CardMaster = card('MASTER', orangeDark, false, 6.5)
export const CardMasterSelected = card('MASTER', orangeDark, true, 6.5)
export const CardAmex = card('AMEX', teal)
export const CardAmexSelected = card('AMEX', teal, true)
/**
 * Eight letters: 71.1 x 0.52 = 37 wide. At 6.5 it would be 46.2 and run off the card.
 */
export const CardDiscover = card('DISCOVER', purple, false, 5.2)
export const CardDiscoverSelected = card('DISCOVER', purple, true, 5.2)

/**
 * Uses the same size, stroke and tint as the icons in `amenities`, with the plus centred at 12
 * 14.5.
 */
export const AddCard = mark(`${cardOutline}M2 10h20M12 12.5v4M10 14.5h4`, {
  size: 28,
  strokeWidth: 1.6,
  fill: orangeSoft,
  ground: cardOutline,
})

/** A purse before the name of the service. */
const purse = (width: number, height: number) =>
  drawing(
    width,
    height,
    () => (
      <>
        <Rect x={1} y={4} width={20} height={16} rx={4} fill={blue} />
        <Path d="M21 9h-4a3 3 0 0 0 0 6h4Z" fill={white} />
        <Circle cx={17.3} cy={12} r={1.3} fill={blue} />
        <Lettering text="PAYPAL" x={57} y={12} size={11} color={blue} weight={2} />
      </>
    ),
    {viewBox: '0 0 90 24'},
  )

export const PayPal = purse(90, 24)
/**
 * 75 x 20 has the same proportions as the `viewBox` of 90 x 24, so the logo shrinks to 5/6 without
 * empty margins.
 */
export const PaypalLogo = purse(75, 20)

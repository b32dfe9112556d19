/*
 * Draws the icons for a store's services and goods, 28 points in size on a 24 x 24 grid. Most go
 * through `amenity`, which takes the lines and, separately, the closed shape to tint; `mark`
 * paints the tint first and the lines over it. The two must share coordinates, so outlines used
 * for both are kept in constants. Filling the lines themselves would not do, because SVG closes
 * open strokes when it fills them and would tint stray wedges.
 */
import {Path, Rect} from 'react-native-svg'
import {drawing, mark} from './drawing'
import {Lettering} from './lettering'
import {palette} from './palette'
import {bag, cardOutline, truck, truckLoad} from './shapes'

const {orangeSoft} = palette

/** A line drawing whose main part is tinted. */
const amenity = (lines: string, ground: string) =>
  mark(lines, {size: 28, strokeWidth: 1.6, fill: orangeSoft, ground})

/** A sign with the short name of a service. */
const sign = (text: string, size = 7) =>
  drawing(
    28,
    28,
    color => (
      <>
        <Rect x={2} y={5} width={20} height={14} rx={3} fill={orangeSoft} stroke={color} strokeWidth={1.6} />
        <Lettering text={text} x={12} y={12} size={size} color={color} weight={2.3} />
      </>
    ),
    {viewBox: '0 0 24 24'},
  )

/**
 * At 5.5 the text is (11 + 0 + 7.6 + 2 x 3.1) x 0.55 = 13.6 wide and runs from about 5.2 to 18.8,
 * well inside the box from 2 to 22.
 */
export const Wic = sign('WIC', 5.5)
export const EbtZV = sign('EBT', 5.5)
/**
 * The screen ends at y = 12, where the lower part starts. The text is 4 high, and `Lettering`
 * scales its lines too, so the weight of 2.8 comes out as 1.1.
 */
export const Atm = drawing(
  28,
  28,
  color => (
    <>
      <Rect x={2} y={3} width={20} height={9} rx={2} fill={orangeSoft} stroke={color} strokeWidth={1.6} />
      <Lettering text="ATM" x={12} y={7.5} size={4} color={color} weight={2.8} />
      <Path
        d="M6 12v8.5h12V12M10.6 16.2a1.4 1.4 0 1 0 2.8 0 1.4 1.4 0 1 0-2.8 0"
        stroke={color}
        strokeWidth={1.6}
      />
    </>
  ),
  {viewBox: '0 0 24 24'},
)

/**
 * The outline is both the start of the lines and the tint. What is appended starts with an
 * absolute `M`, so it doesn't depend on where the outline ends.
 */
export const CreditCard = amenity(`${cardOutline}M2 10h20M6 14.5h3`, cardOutline)
/**
 * The tint repeats the drop without the short curve of light inside it. A change to the drop must
 * be made in both strings.
 */
export const WaterDrop = amenity(
  'M12 22a7 7 0 0 0 7-7c0-2-1-3.9-3-5.5s-3.5-4-4-6.5c-.5 2.5-2 4.9-4 6.5S5 13 5 15a7 7 0 0 0 7 7M8.5 15.5a3.5 3.5 0 0 0 2.5 3',
  'M12 22a7 7 0 0 0 7-7c0-2-1-3.9-3-5.5s-3.5-4-4-6.5c-.5 2.5-2 4.9-4 6.5S5 13 5 15a7 7 0 0 0 7 7',
)
/**
 * Only the end left of the line at x = 7 is tinted. The tint has square corners under a rounded
 * outline, but they stick out by just 0.4, and half the stroke, 0.8, covers them.
 */
export const Tobacco = amenity(
  'M17 12H3a1 1 0 0 0-1 1v2a1 1 0 0 0 1 1h14M18 8c0-2.5-2-2.5-2-5M21 16a1 1 0 0 0 1-1v-2a1 1 0 0 0-1-1M22 8c0-2.5-2-2.5-2-5M7 12v4',
  'M2 12h5v4H2Z',
)
/**
 * The tint is the half circle below y = 10, the level of the line across the glass.
 */
export const Liquor = amenity(
  'M8 22h8M7 10h10M12 15v7M12 15a5 5 0 0 0 5-5c0-2-.5-4-2-8H9c-1.5 4-2 6-2 8a5 5 0 0 0 5 5',
  'M7 10h10a5 5 0 0 1-10 0',
)
/**
 * Closed with `Z`, so that it works as a tint as well as an outline.
 */
const receipt =
  'M4 3a1 1 0 0 1 1.7-.8l.93.6a1.3 1.3 0 0 0 1.4 0l.94-.6a1.3 1.3 0 0 1 1.4 0l.93.6a1.3 1.3 0 0 0 1.4 0l.93-.6a1.3 1.3 0 0 1 1.4 0l.94.6a1.3 1.3 0 0 0 1.4 0l.93-.6A1 1 0 0 1 20 3v18a1 1 0 0 1-1.7.8l-.93-.6a1.3 1.3 0 0 0-1.4 0l-.94.6a1.3 1.3 0 0 1-1.4 0l-.93-.6a1.3 1.3 0 0 0-1.4 0l-.93.6a1.3 1.3 0 0 1-1.4 0l-.94-.6a1.3 1.3 0 0 0-1.4 0l-.93.6A1 1 0 0 1 4 21Z'
export const BillPay = amenity(
  `${receipt}M14.5 8.5h-4a1.7 1.7 0 0 0 0 3.5h3a1.7 1.7 0 0 1 0 3.5h-4M12 7v10`,
  receipt,
)
/**
 * Ends at its starting point 9 7, so the outline has no opening even without `Z`.
 */
const tank = 'M9 7h6a4 4 0 0 1 4 4v7a4 4 0 0 1-4 4H9a4 4 0 0 1-4-4v-7a4 4 0 0 1 4-4'
export const Propane = amenity(
  `${tank}M8 7V4a2 2 0 0 1 2-2h4a2 2 0 0 1 2 2v3M12 4.5V7M12 11q.4 1.6 1.6 2.6t1.2 2.2a2.8 2.8 0 0 1-5.6 0q0-1.2 1-2`,
  tank,
)
/** A kiosk that lends films. */
export const RedBox = amenity(
  'M6 2h12a2 2 0 0 1 2 2v18H4V4a2 2 0 0 1 2-2M7.5 5.5h9v7h-9zM11 7.7v2.6l2.2-1.3zM8 16.5h8M2.5 22h19',
  'M6 2h12a2 2 0 0 1 2 2v18H4V4a2 2 0 0 1 2-2',
)
const _iceCube = 'M7 5h10a3 3 0 0 1 3 3v10a3 3 0 0 1-3 3H7a3 3 0 0 1-3-3V8a3 3 0 0 1 3-3'
/**
 * The tint is the hexagon between the arms, from 8.5 to 15.5 across. The arms are open strokes and
 * get no tint.
 */
export const Ice = amenity(
  'M10 20l-1.25-2.5L6 18M10 4 8.75 6.5 6 6M14 20l1.25-2.5L18 18M14 4l1.25 2.5L18 6M17 21l-3-6h-4M17 3l-3 6 1.5 3M2 12h6.5L10 9M20 10l-1.5 2 1.5 2M22 12h-6.5L14 15M4 10l1.5 2L4 14M7 21l3-6-1.5-3M7 3l3 6h4',
  'M10 9h4l1.5 3-1.5 3h-4l-1.5-3Z',
)
const fridge = 'M5 6a4 4 0 0 1 4-4h6a4 4 0 0 1 4 4v14a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2z'
/**
 * The exported name is also the key in `Icons`, so renaming it changes what callers must ask for.
 */
export const Refregiratedfrozen = amenity(`${fridge}M5 10h14M8.5 6v1.5M8.5 13v4`, fridge)
/**
 * The body alone, from y = 9 down. The lid is added to the lines only and stays untinted.
 */
const chest = 'M2.5 9h19v9a2 2 0 0 1-2 2h-15a2 2 0 0 1-2-2Z'
export const Freezers = amenity(
  `${chest}M4.5 5h15a2 2 0 0 1 2 2v2h-19V7a2 2 0 0 1 2-2M12 11.5v6M9.4 13l5.2 3M14.6 13l-5.2 3`,
  chest,
)
/**
 * The balloon is the last part of the lines, repeated as the tint. The string below it is an open
 * curve and is left out.
 */
export const Helium = amenity(
  'M12 16v1a2 2 0 0 0 2 2h1a2 2 0 0 1 2 2v1M12 5.5a2.5 2.5 0 0 1 2.5 2.5M18 8c0 4-3.5 8-6 8s-6-4-6-8a6 6 0 0 1 12 0',
  'M18 8c0 4-3.5 8-6 8s-6-4-6-8a6 6 0 0 1 12 0',
)
/**
 * The last curve returns exactly to the start: 5 + 11.4 = 16.4 and 18 - 4.3 = 13.7.
 */
const steak =
  'M16.4 13.7A6.5 6.5 0 1 0 6.28 6.6c-1.1 3.13-.78 3.9-3.18 6.08A3 3 0 0 0 5 18c4 0 8.4-1.8 11.4-4.3'
/**
 * The ring is tinted like the meat around it, because the tint has no hole there.
 */
export const Meat = amenity(
  `${steak}M18.5 6l1.75 3.5a6.5 6.5 0 0 1-1.85 8.2C15.4 20.2 11 22 7 22a3 3 0 0 1-2.68-1.66L2.4 16.5M10 8.5a2.5 2.5 0 1 0 5 0 2.5 2.5 0 1 0-5 0`,
  steak,
)
/**
 * Starts with an absolute `M`, which lets `Fresh` put the stem in front of it.
 */
const apple =
  'M18.24 21A15 15 0 0 0 22 11a6 6 0 0 0-10-4.47A6 6 0 0 0 2 11a15 15 0 0 0 3.76 10 3 3 0 0 0 3.65.65 5.5 5.5 0 0 1 5.18 0 3 3 0 0 0 3.65-.65'
/**
 * The stem starts at 12 6.53, the notch where the two upper arcs of the apple meet. If the apple
 * changes, this point must move too.
 */
export const Fresh = amenity(`M12 6.53V3a1 1 0 0 1 1-1${apple}`, apple)
/**
 * The tick runs from 9 14.3 to 15.2 12, below the line across the bag.
 */
export const Bopis = amenity(`${bag}M3.1 6.03h17.8M9 14.3l2.2 2.2 4-4.5`, bag)
/**
 * Only the load is tinted, not the whole truck.
 */
export const Sdd = amenity(truck, truckLoad)
/**
 * Of the three tiles only the upper left one is tinted. The plus takes the place of the fourth:
 * its centre 17.5 is the middle of 14 to 21.
 */
export const MoreChoices = amenity(
  'M4 3h5a1 1 0 0 1 1 1v5a1 1 0 0 1-1 1H4a1 1 0 0 1-1-1V4a1 1 0 0 1 1-1M15 3h5a1 1 0 0 1 1 1v5a1 1 0 0 1-1 1h-5a1 1 0 0 1-1-1V4a1 1 0 0 1 1-1M4 14h5a1 1 0 0 1 1 1v5a1 1 0 0 1-1 1H4a1 1 0 0 1-1-1v-5a1 1 0 0 1 1-1M17.5 14v7M14 17.5h7',
  'M4 3h5a1 1 0 0 1 1 1v5a1 1 0 0 1-1 1H4a1 1 0 0 1-1-1V4a1 1 0 0 1 1-1',
)
/** Things for handicraft. */
export const Makerloft = amenity(
  'M12 22a1 1 0 0 1 0-20 10 9 0 0 1 10 9 5 5 0 0 1-5 5h-2.25a1.75 1.75 0 0 0-1.4 2.8l.3.4a1.75 1.75 0 0 1-1.4 2.8zM13.5 6.5h.01M17.5 10.5h.01M6.5 12.5h.01M8.5 7.5h.01',
  'M12 22a1 1 0 0 1 0-20 10 9 0 0 1 10 9 5 5 0 0 1-5 5h-2.25a1.75 1.75 0 0 0-1.4 2.8l.3.4a1.75 1.75 0 0 1-1.4 2.8z',
)
/** Snacks. */
export const Munchpoint = amenity(
  'M18 8a2 2 0 0 0 0-4 2 2 0 0 0-4 0 2 2 0 0 0-4 0 2 2 0 0 0-4 0 2 2 0 0 0 0 4M10 22 9 8M14 22l1-14M20 8c.5 0 .9.4.8 1l-2.6 12c-.1.5-.7 1-1.2 1H7c-.6 0-1.1-.4-1.2-1L3.2 9c-.1-.6.3-1 .8-1Z',
  'M9 8h6l-1 14h-4Z',
)
/** A wall of lockers, one of them open for a parcel. */
export const AmazonLockers = amenity(
  'M5 2.5h14a2 2 0 0 1 2 2v15a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2v-15a2 2 0 0 1 2-2M12 2.5v19M3 9h9M3 15h18M6.5 6h.01M6.5 12h.01M6.5 18.3h.01M15.5 18.3h.01M15 8.7h3',
  'M12 2.5h7a2 2 0 0 1 2 2V15h-9Z',
)
/** Greeting cards. */
export const IconGreeting = amenity(
  'M6 2h12a2 2 0 0 1 2 2v16a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2M12 13.5 8.6 10a2.2 2.2 0 0 1 3.4-2.7A2.2 2.2 0 0 1 15.4 10ZM8.5 18h7',
  'M12 13.5 8.6 10a2.2 2.2 0 0 1 3.4-2.7A2.2 2.2 0 0 1 15.4 10Z',
)

/*
 * Builds tab icons, favourites, radio buttons, a checkbox and other signs, mostly by handing
 * joined path strings to mark. on and onZV give the selected look with a pale fill, off and offZV
 * the unselected look with lines only. The strings can be joined because each part starts with an
 * absolute M. The radio buttons and the checkbox use drawing directly, as their parts differ in
 * line width or fill.
 */
import {Path} from 'react-native-svg'
import {drawing, mark} from './drawing'
import {palette} from './palette'
import {
  awning,
  bag,
  bagHandle,
  box,
  boxEdges,
  clockHands,
  disc,
  heart,
  house,
  houseDoor,
  percent,
  pin,
  pinEye,
  scanCorners,
  shopWalls,
  tick,
  tickBox,
  ticket,
  tickInBox,
} from './shapes'

// Icons that no screen uses at present.

const {white, orange, orangeSoft, blue, bluePale, slate, grey, red} = palette

const person = 'M7 8a5 5 0 1 0 10 0A5 5 0 1 0 7 8M20 21a8 8 0 0 0-16 0'
const dots = 'M12 12h.01M19 12h.01M5 12h.01'
const book =
  'M12 5v16M20 19a2 2 0 0 0 2-2V5a2 2 0 0 0-2-2h-4a5 5 0 0 0-4 2 5 5 0 0 0-4-2H4a2 2 0 0 0-2 2v12a2 2 0 0 0 2 2h4a5 5 0 0 1 4 2 5 5 0 0 1 4-2z'
/**
 * The handle ends at 21 - 4.34 = 16.66, which lies on the lens: centre 11 plus 8 × 0.707.
 */
const magnifier = 'M21 21l-4.34-4.34M3 11a8 8 0 1 0 16 0 8 8 0 1 0-16 0'
const barcode = `${scanCorners}M8 7v10M12 7v10M17 7v10`
const eye =
  'M2.06 12.35a1 1 0 0 1 0-.7 10.75 10.75 0 0 1 19.88 0 1 1 0 0 1 0 .7 10.75 10.75 0 0 1-19.88 0M9 12a3 3 0 1 0 6 0 3 3 0 1 0-6 0'

/**
 * ground is the part that goes with the fill and defaults to all the lines. Pass it when inner
 * details should stay lines only, such as the door of a house.
 */
const on = (lines: string, ground = lines) => mark(lines, {color: orange, fill: orangeSoft, ground})
const onZV = (lines: string, ground = lines) => mark(lines, {color: blue, fill: bluePale, ground})
const off = (lines: string) => mark(lines, {color: slate})
/**
 * Keeps the blue of onZV, so the state has to show in the missing fill, whereas off also changes
 * the colour to slate.
 */
const offZV = (lines: string) => mark(lines, {color: blue, strokeWidth: 1.6})

export const TabHomeSelected = on(house + houseDoor, house)
export const TabHomeUnselected = off(house + houseDoor)
export const HomeSelectedZV = onZV(house + houseDoor, house)
export const HomeUnselectedZV = offZV(house + houseDoor)
/**
 * The shoulders are an open line, and a fill closes it straight across from (4, 21) to (20, 21).
 */
export const TabAccountSelected = on(person)
export const TabAccountUnselected = off(person)
export const AccountSelectedZV = onZV(person)
export const AccountUnselectedZV = offZV(person)
/**
 * Dots have no inside to fill, so the line width shows the state. Their centres are 7 apart, which
 * leaves gaps of 3 at width 4 and of 4 at width 3.
 */
export const TabMoreSelected = mark(dots, {color: orange, strokeWidth: 4})
export const TabMoreUnselected = mark(dots, {color: slate, strokeWidth: 3})
export const MoreSelectedZV = mark(dots, {color: blue, strokeWidth: 4})
export const MoreUnselectedZV = mark(dots, {color: blue, strokeWidth: 3})
export const MoreHoriz = mark(dots, {strokeWidth: 3})
export const TabAddBookSelected = on(book)
export const TabAddBookUnselected = off(book)
export const TabAddBookSelectedZV = onZV(book)
export const TabCouponSelected = on(ticket + percent, ticket)
export const TabCouponUnselected = off(ticket + percent)
/**
 * The ground repeats the lens from magnifier without its handle, so a change to one has to be made
 * in the other.
 */
export const BrowseSelected = on(magnifier, 'M3 11a8 8 0 1 0 16 0 8 8 0 1 0-16 0')
export const BrowseUnselected = off(magnifier)
export const ShopSelected = on(awning + shopWalls, awning)
export const ShopUnSelected = off(awning + shopWalls)
export const ScanSelected = mark(barcode, {color: orange})
export const ScanUnselected = off(barcode)
export const Scan = mark(barcode)
export const ScanBlackIcon = mark(barcode, {size: 20})

/**
 * The same colour for line and fill gives a solid heart.
 */
export const FavoriteIconSelected = mark(heart, {color: red, fill: red})
export const FavoriteIconUnSelected = mark(heart, {color: slate})
export const KXFavoriteSelected = mark(heart, {color: orange, fill: orange})
export const KXFavoriteUnselected = mark(heart, {color: orange})

/**
 * The dot is a line of length 0.01 and width 9, so its radius is 4.5, and it needs round caps to
 * be round. The ring's inner edge is at 8 - 0.75 = 7.25, which leaves 2.75 between them.
 */
const radio = (color: string, selected: boolean) =>
  drawing(
    20,
    20,
    line => (
      <>
        <Path d="M2 10a8 8 0 1 0 16 0 8 8 0 1 0-16 0" fill={white} stroke={line} strokeWidth={1.5} />
        {selected && <Path d="M10 10h.01" stroke={line} strokeWidth={9} />}
      </>
    ),
    {color},
  )

export const RadioSelected = radio(orange, true)
export const RadioSelectedZV = radio(blue, true)
export const RadioUnselected = radio(grey, false)
/**
 * tickBox and tickInBox are laid out in 20 units, like the size given here, unlike the 24-unit
 * shapes.
 */
export const SelectedCheckbox = drawing(
  20,
  20,
  color => (
    <>
      <Path d={tickBox} fill={white} stroke={color} strokeWidth={1.5} />
      <Path d={tickInBox} stroke={color} />
    </>
  ),
  {color: orange},
)

export const Package = mark(box + boxEdges)
/**
 * The check mark takes the place of boxEdges, whose upright edge at x 12 would run through it.
 */
export const OrderPickedUpSel = on(`${box}M8.5 12.5l2.5 2.5 5-5.5`, box)
export const OrderReadyForPickupSelected = on(bag + bagHandle, bag)
export const StoreLocationIcon = mark(pin + pinEye, {size: 20, color: orange})
export const StorePhoneIcon = mark(
  'M13.83 16.57a1 1 0 0 0 1.22-.3l.35-.47A2 2 0 0 1 17 15h3a2 2 0 0 1 2 2v3a2 2 0 0 1-2 2A18 18 0 0 1 2 4a2 2 0 0 1 2-2h3a2 2 0 0 1 2 2v3a2 2 0 0 1-.8 1.6l-.47.35a1 1 0 0 0-.29 1.23 14 14 0 0 0 6.4 6.39',
  {size: 20, color: orange},
)
export const StoreTagIcon = mark(
  'M12.59 2.59A2 2 0 0 0 11.17 2H4a2 2 0 0 0-2 2v7.17a2 2 0 0 0 .59 1.42l8.7 8.7a2.43 2.43 0 0 0 3.42 0l6.58-6.58a2.43 2.43 0 0 0 0-3.42zM7.5 7.5h.01',
  {size: 20, color: orange},
)
export const TimeIcon = mark(disc + clockHands, {size: 20, color: orange})
/**
 * The arc of radius 10 between (3.34, 19) and (20.66, 19) has its centre at (12, 14), where the
 * hand starts.
 */
export const Pace = mark('M12 14l4-4M3.34 19a10 10 0 1 1 17.32 0')
export const Switch = mark('M8 3 4 7l4 4M4 7h16M16 21l4-4-4-4M20 17H4')
export const Tick = mark(tick)
export const Eye = mark(eye)
export const EyeOff = mark(`${eye}M3 3l18 18`)
export const Delete = mark(
  'M3 6h18M19 6v14a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2V6M8 6V4a2 2 0 0 1 2-2h4a2 2 0 0 1 2 2v2',
)
export const IcePlacement = mark(
  'M4 12h6a1 1 0 0 1 1 1v6a1 1 0 0 1-1 1H4a1 1 0 0 1-1-1v-6a1 1 0 0 1 1-1M14 12h6a1 1 0 0 1 1 1v6a1 1 0 0 1-1 1h-6a1 1 0 0 1-1-1v-6a1 1 0 0 1 1-1M9 3h6a1 1 0 0 1 1 1v4a1 1 0 0 1-1 1H9a1 1 0 0 1-1-1V4a1 1 0 0 1 1-1',
)
/**
 * Has a percent sign of its own, starting at y 12, since the shared one starts at y 9 and would
 * touch the calendar's header line.
 */
export const WeeklyDeals = mark(
  'M8 2v3M16 2v3M5 3h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2M3 9h18M15 12l-6 6M9.5 12.5h.01M14.5 17.5h.01',
  {color: orange},
)

/** Bars behind the header of a barcode. */
export const BarcodeHeaderBg = drawing(
  160,
  40,
  color => (
    <Path
      d="M4 2v36M14 2v36M20 2v36M32 2v36M44 2v36M50 2v36M60 2v36M74 2v36M80 2v36M92 2v36M104 2v36M112 2v36M118 2v36M130 2v36M142 2v36M148 2v36M156 2v36"
      stroke={color}
      strokeWidth={3}
    />
  ),
  {color: orangeSoft},
)

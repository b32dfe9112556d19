/*
 * Builds the app's small icons as components with one shared set of props and collects them by
 * name in `Glyphs`. Most entries come from `glyph`, which wraps a line icon of the icon library
 * and crops its `viewBox`; four are drawn by hand with SVG elements. Each component takes the size
 * and colours out of its props, passes the rest on to the drawing and sets `style` last, so that
 * the result of `keepSize` replaces the raw style. `glyph` runs once per entry while the module
 * loads, so an icon stays the same component from render to render.
 */
import type {LucideIcon} from 'lucide-react-native'
import BookOpen from 'lucide-react-native/icons/book-open'
import Check from 'lucide-react-native/icons/check'
import ChevronDown from 'lucide-react-native/icons/chevron-down'
import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import ChevronUp from 'lucide-react-native/icons/chevron-up'
import CircleAlert from 'lucide-react-native/icons/circle-alert'
import CircleCheck from 'lucide-react-native/icons/circle-check'
import CircleUserRound from 'lucide-react-native/icons/circle-user-round'
import CircleX from 'lucide-react-native/icons/circle-x'
import Clock from 'lucide-react-native/icons/clock'
import Ellipsis from 'lucide-react-native/icons/ellipsis'
import Eye from 'lucide-react-native/icons/eye'
import EyeOff from 'lucide-react-native/icons/eye-off'
import House from 'lucide-react-native/icons/house'
import Info from 'lucide-react-native/icons/info'
import LayoutGrid from 'lucide-react-native/icons/layout-grid'
import List from 'lucide-react-native/icons/list'
import Mail from 'lucide-react-native/icons/mail'
import MapIcon from 'lucide-react-native/icons/map'
import MapPin from 'lucide-react-native/icons/map-pin'
import Minus from 'lucide-react-native/icons/minus'
import Phone from 'lucide-react-native/icons/phone'
import Plus from 'lucide-react-native/icons/plus'
import ScanBarcode from 'lucide-react-native/icons/scan-barcode'
import Scissors from 'lucide-react-native/icons/scissors'
import Search from 'lucide-react-native/icons/search'
import ShoppingBag from 'lucide-react-native/icons/shopping-bag'
import ShoppingBasket from 'lucide-react-native/icons/shopping-basket'
import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal'
import Store from 'lucide-react-native/icons/store'
import Tag from 'lucide-react-native/icons/tag'
import TicketPercent from 'lucide-react-native/icons/ticket-percent'
import Trash from 'lucide-react-native/icons/trash-2'
import X from 'lucide-react-native/icons/x'
import type {ColorValue, StyleProp, ViewStyle} from 'react-native'
import Svg, {Circle, Path, Rect} from 'react-native-svg'
import {keepSize} from './drawing'
import {tickInBox} from './shapes'

/**
 * The hand-drawn icons accept these props too, but the barcode and the selected pin ignore
 * `bgColor`, and the check box reads it as "ticked".
 */
export type GlyphProps = {
  /**
   * Side of the square icon in points, 24 if it is left out. Width and height can't differ.
   */
  size?: number
  /**
   * Colours the lines of a line icon, but fills the heart, the bars and the selected pin, which
   * have no lines in this colour.
   */
  color?: ColorValue
  /** Fills the glyph's closed shapes. */
  bgColor?: ColorValue
  /**
   * May be a nested list, since `keepSize` flattens it. A `flexShrink` given here wins over the
   * default of 0.
   */
  style?: StyleProp<ViewStyle>
  /**
   * Not named in the components' parameters: it reaches the drawing through `...rest`.
   */
  testID?: string
}

/** `edge` is the empty margin of the 24 x 24 icon that is cut off, so that the icon fills its size. */
const glyph = (Drawing: LucideIcon, edge = 1, strokeWidth = 2) =>
  function Glyph({size = 24, color, bgColor = 'none', ...rest}: GlyphProps) {
    // The margin is cut on both sides. With `edge` 5 the side is 14 and the `viewBox` is "5 5 14
    // 14", so at size 24 a unit is drawn 24 / 14 = 1.71 points wide. Lines grow with it: a stroke
    // of 1.6 becomes about 2.7 points. That is why a larger `edge` may need a smaller
    // `strokeWidth`.
    const side = 24 - 2 * edge
    return (
      <Drawing
        size={size}
        color={color as string}
        fill={bgColor}
        strokeWidth={strokeWidth}
        viewBox={`${edge} ${edge} ${side} ${side}`}
        {...rest}
        style={keepSize(rest.style)}
      />
    )
  }

/**
 * `borderColor` is for the round border and `outlineHeartColor` for the line around the heart. All
 * four colours default to 'none', so a caller that gives none of them gets an icon that takes up
 * space but shows nothing.
 */
type FavoriteProps = GlyphProps & {borderColor?: ColorValue; outlineHeartColor?: ColorValue}

/** A heart filled with `color`, in a round border. */
function FavoriteIcon({
  size = 24,
  color = 'none',
  bgColor = 'none',
  borderColor = 'none',
  outlineHeartColor = 'none',
  ...rest
}: FavoriteProps) {
  // The border is 1 wide by default, half of it outside the radius: 19.5 + 0.5 = 20, which just
  // touches the edge of the 40 x 40 `viewBox`. A larger radius would be cut off.
  return (
    <Svg width={size} height={size} viewBox="0 0 40 40" {...rest} style={keepSize(rest.style)}>
      <Circle cx={20} cy={20} r={19.5} fill={bgColor} stroke={borderColor} />
      <Path
        d="M20 29.5 11.3 21a5.6 5.6 0 0 1 0-8 5.7 5.7 0 0 1 8 0l.7.7.7-.7a5.7 5.7 0 0 1 8 0 5.6 5.6 0 0 1 0 8Z"
        fill={color}
        stroke={outlineHeartColor}
        strokeWidth={1.8}
        strokeLinejoin="round"
      />
    </Svg>
  )
}

/** An empty box with an outline in `color`. With `bgColor`, a box filled with it and a tick in `color`. */
function CheckBoxIcon({size = 24, color, bgColor, ...rest}: GlyphProps) {
  // `bgColor` alone decides between the two states. Without it the outline takes `color`; with it
  // the outline takes `bgColor`, so that it merges with the filling, and `color` moves to the
  // tick. The outline reaches from 1 - 0.75 = 0.25 to 19.75, inside the 20 x 20 `viewBox`.
  return (
    <Svg width={size} height={size} viewBox="0 0 20 20" fill="none" {...rest} style={keepSize(rest.style)}>
      <Rect
        x={1}
        y={1}
        width={18}
        height={18}
        rx={3}
        fill={bgColor ?? 'none'}
        stroke={bgColor ?? color}
        strokeWidth={1.5}
      />
      {bgColor && (
        <Path d={tickInBox} stroke={color} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" />
      )}
    </Svg>
  )
}

/**
 * `bgColor` is taken out as `_` only to keep it from reaching `Svg` with `...rest`.
 */
function BarcodeIcon({size = 24, color, bgColor: _, ...rest}: GlyphProps) {
  // After `z` the pen is back at the left edge of the bar just drawn, so each `m` counts from
  // there: the bars start at 1, 5, 8, 13, 16, 20 and 22. Changing one offset moves all the bars
  // after it.
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" {...rest} style={keepSize(rest.style)}>
      <Path
        d="M1 4h2v16H1zm4 0h1v16H5zm3 0h3v16H8zm5 0h1v16h-1zm3 0h2v16h-2zm4 0h1v16h-1zm2 0h1v16h-1z"
        fill={color}
      />
    </Svg>
  )
}

/**
 * Unlike the outlined `LocationPinIcon`, this pin is solid. It drops `bgColor` as `BarcodeIcon`
 * does.
 */
function SelectedLocationPinIcon({size = 24, color, bgColor: _, ...rest}: GlyphProps) {
  // The second part of the path is a circle of radius 3.2 around 12 10. With `evenodd` it becomes
  // a hole that shows what lies behind the icon, whichever way the circle is drawn. The `viewBox`
  // has the same margin of 1 that `glyph` cuts off by default, so both pins appear at a similar
  // scale.
  return (
    <Svg width={size} height={size} viewBox="1 1 22 22" {...rest} style={keepSize(rest.style)}>
      <Path
        fillRule="evenodd"
        d="M12 22.5S20.5 16 20.5 10a8.5 8.5 0 0 0-17 0c0 6 8.5 12.5 8.5 12.5Zm0-9.3a3.2 3.2 0 1 0 0-6.4 3.2 3.2 0 0 0 0 6.4Z"
        fill={color}
      />
    </Svg>
  )
}

/** Simple icons, whose size and colour are props. */
export const Glyphs = {
  AccountIcon: glyph(CircleUserRound),
  BarcodeIcon,
  CheckBoxIcon,
  CheckIcon: glyph(Check, 3, 2.5),
  ClearIcon: glyph(CircleX),
  ClockIcon: glyph(Clock),
  CloseIcon: glyph(X, 5, 1.6),
  CouponIcon: glyph(TicketPercent),
  DownCaratIcon: glyph(ChevronDown, 4),
  EmailIcon: glyph(Mail),
  ExclamationIcon: glyph(CircleAlert),
  ExploreCouponIcon: glyph(TicketPercent),
  ExploreIcon: glyph(Store),
  EyeIcon: glyph(Eye),
  EyeOffIcon: glyph(EyeOff),
  FavoriteIcon,
  FilterIcon: glyph(SlidersHorizontal, 2),
  GridIcon: glyph(LayoutGrid, 2),
  HomeIcon: glyph(House),
  InformationIcon: glyph(Info),
  LeftCaratIcon: glyph(ChevronLeft, 4),
  ListIcon: glyph(List, 2),
  LocationPinIcon: glyph(MapPin),
  MagnifyIcon: glyph(Search, 2),
  MapViewIcon: glyph(MapIcon, 2),
  MinusIcon: glyph(Minus, 4),
  MoreIcon: glyph(Ellipsis, 2),
  PhoneIcon: glyph(Phone),
  PlusIcon: glyph(Plus, 4),
  RecommendCheckIcon: glyph(CircleCheck),
  RightCaratIcon: glyph(ChevronRight, 4),
  ScissorsIcon: glyph(Scissors),
  SelectedLocationPinIcon,
  ShoppingBasketIcon: glyph(ShoppingBasket),
  ShoppingBasketIconZV: glyph(ShoppingBag),
  TagIcon: glyph(Tag),
  TrashIcon: glyph(Trash),
  UpCaratIcon: glyph(ChevronUp, 4),
  ZVScanIcon: glyph(ScanBarcode, 2),
  // The icon of the "ads and books" tab.
  ZVSearchIcon: glyph(BookOpen),
}

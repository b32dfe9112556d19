/*
 * Merges the icon modules and the bitmap pins into one table, from which callers pick an image by
 * name. Each export of a module that is spread here becomes an entry, so such a module must export
 * nothing but icons; `lens` also exports a helper, and its two icons are therefore imported by
 * name. If two modules export the same name, the later spread wins without an error. The values
 * are of two kinds: components, and image sources for the names that end in PNG.
 */
import type {ImageSourcePropType} from 'react-native'
import * as amenities from './amenities'
import * as cards from './cards'
import * as checkMarks from './checkMarks'
import * as controls from './controls'
import * as favorites from './favorites'
import * as illustrations from './illustrations'
import {SearchNoResult, SearchNoResultZV} from './lens'
import * as logos from './logos'
import * as messages from './messages'
import * as more from './more'
import * as onboarding from './onboarding'
import * as orders from './orders'
import * as products from './products'
import * as social from './social'
import * as stars from './stars'
import * as stores from './stores'
import * as tabBar from './tabBar'
import * as undrawn from './undrawn'

export type {Icon} from './drawing'

/** Bitmap pins, for maps that can't show an SVG. */
const mapPins = {
  MapPinSelectedPNG: require('../images/mapPinSelected/mapPinSelected.png'),
  MapPinSelectedAndroidPNG: require('../images/mapPinSelected/mapPinSelectedAndroid.png'),
  MapPinSelectedZVPNG: require('../images/mapPinSelected/mapPinSelectedZV.png'),
  MapPinSelectedZVAndroidPNG: require('../images/mapPinSelected/mapPinSelectedZVAndroid.png'),
  MapPinUnselectedPNG: require('../images/mapPinUnselected/mapPinUnselected.png'),
  MapPinUnselectedAndroidPNG: require('../images/mapPinUnselected/mapPinUnselectedAndroid.png'),
  MapPinUnselectedZVPNG: require('../images/mapPinUnselected/mapPinUnselectedZV.png'),
  MapPinUnselectedZVAndroidPNG: require('../images/mapPinUnselected/mapPinUnselectedZVAndroid.png'),
} satisfies Record<string, ImageSourcePropType>

/** All images of the app by name. A name that ends in ZV is the version for Zolvane. */
export const Icons = {
  ...logos,
  ...tabBar,
  ...checkMarks,
  ...messages,
  ...controls,
  ...products,
  ...stars,
  ...amenities,
  ...stores,
  ...onboarding,
  ...more,
  ...social,
  ...favorites,
  ...cards,
  ...orders,
  ...illustrations,
  SearchNoResult,
  SearchNoResultZV,
  ...undrawn,
  ...(mapPins as Record<keyof typeof mapPins, ImageSourcePropType>),
}

/**
 * Follows the table: a new export in a spread module extends this type, and a removed one makes
 * its uses fail to compile.
 */
export type IconName = keyof typeof Icons

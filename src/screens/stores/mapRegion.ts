/*
 * Turns store records into positions and map regions. One region has a fixed size and lies around
 * a single position, the other just encloses all the stores that have coordinates.
 */
import type {Position} from '@/platform/location'
import type {Region} from '@/platform/StreetMap'
import type {StoreRecord} from '@/types/store'

/**
 * The centre of the map when no position is known.
 */
const defaultCentre = {latitude: 40.730611, longitude: -73.935242}

/** Undefined for a store without coordinates. */
export const positionOf = (store?: StoreRecord): Position | undefined => {
  const {latitude, longitude} = store?.geodata ?? {}
  return typeof latitude === 'number' && typeof longitude === 'number' ? {latitude, longitude} : undefined
}

export const getRegionAround = (position?: Position): Region => ({
  latitude: position?.latitude || defaultCentre.latitude,
  longitude: position?.longitude || defaultCentre.longitude,
  latitudeDelta: 0.08,
  longitudeDelta: 0.06,
})

/**
 * For 40 and 41 the middle is 40.5 and the span 1. An empty list would give infinite limits, so
 * the caller returns before that.
 */
const rangeOf = (degrees: number[]) => {
  const [least, most] = [Math.min(...degrees), Math.max(...degrees)]
  return {middle: (least + most) / 2, span: most - least}
}

/** The stores' bounding box, without a margin. */
export const getRegionForCoordinates = (stores: StoreRecord[] = []): Region | undefined => {
  // The empty array makes `flatMap` drop a store without coordinates.
  const positions = stores.flatMap(store => positionOf(store) ?? [])
  if (positions.length === 0) return undefined
  const height = rangeOf(positions.map(({latitude}) => latitude))
  const width = rangeOf(positions.map(({longitude}) => longitude))
  // For a single store both spans are 0.
  return {
    latitude: height.middle,
    longitude: width.middle,
    latitudeDelta: height.span,
    longitudeDelta: width.span,
  }
}

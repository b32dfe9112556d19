import type {ReactElement, Ref} from 'react'
import {useImperativeHandle, useRef} from 'react'
import type {ImageSourcePropType, StyleProp, ViewStyle} from 'react-native'
import {View} from 'react-native'
import MapView, {Callout, Marker} from 'react-native-maps'
import {buildSettings} from './buildSettings'
import type {Position} from './location'
import {system} from './system'

/** The centre and the span shown, in degrees. */
export type Region = Position & {latitudeDelta: number; longitudeDelta: number}

export type MapPin = Position & {
  id: string
  title?: string
  description?: string
  /** An element, or a bitmap for Android, which shows only bitmaps. Its bottom centre marks the position. */
  drawing?: ReactElement
  bitmap?: ImageSourcePropType
  /** Opens above the pin when it is tapped. */
  callout?: ReactElement
  onPress?: () => void
}

export type MapHandle = {animateToRegion: (region: Region) => void}

export type MapProps = {
  ref?: Ref<MapHandle>
  /** Moves the map whenever it changes. */
  region: Region
  pins: MapPin[]
  /** Where to show the shopper's dot. Only used in browsers: a phone's map knows the position itself. */
  userPosition?: Position
  style?: StyleProp<ViewStyle>
  testID?: string
}

/** A street map with pins. Screen readers skip it. */
export const StreetMap = ({ref, region, pins, style, testID}: MapProps) => {
  const view = useRef<MapView>(null)
  // Android ignores moves until the map is ready, so the latest one is repeated then.
  const latest = useRef<Region>(undefined)
  const animateToRegion = (next?: Region) => {
    latest.current = next
    if (next) view.current?.animateToRegion(next)
  }
  useImperativeHandle(ref, () => ({animateToRegion}))

  // Without an API key, Android crashes the app when it shows a map.
  if (system === 'android' && !buildSettings.hasAndroidMapsKey) return <View style={style} testID={testID} />

  return (
    <MapView
      ref={view}
      region={region}
      onMapReady={() => animateToRegion(latest.current)}
      showsUserLocation
      showsMyLocationButton={false}
      accessible={false}
      accessibilityElementsHidden
      importantForAccessibility="no-hide-descendants"
      style={style}
      testID={testID}
    >
      {pins.map(({id, latitude, longitude, title, description, drawing, bitmap, callout, onPress}) => (
        <Marker
          key={id}
          coordinate={{latitude, longitude}}
          title={title}
          description={description}
          image={bitmap as number | undefined}
          tracksViewChanges={false}
          onPress={onPress}
        >
          {drawing}
          {callout && <Callout>{callout}</Callout>}
        </Marker>
      ))}
    </MapView>
  )
}

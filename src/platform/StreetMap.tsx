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
  /** A drawn pin, or a bitmap: Android's maps show bitmaps only. Its point stands at the bottom, in the middle. */
  drawing?: ReactElement
  bitmap?: ImageSourcePropType
  /** Opens over the pin at a tap. */
  callout?: ReactElement
  onPress?: () => void
}

export type MapHandle = {animateToRegion: (region: Region) => void}

export type MapProps = {
  ref?: Ref<MapHandle>
  /** Moves the map whenever it changes. */
  region: Region
  pins: MapPin[]
  /** The dot that marks the shopper; a phone knows the place itself. */
  userPosition?: Position
  style?: StyleProp<ViewStyle>
  testID?: string
}

/** A street map with pins. Screen readers skip it. */
export const StreetMap = ({ref, region, pins, style, testID}: MapProps) => {
  const view = useRef<MapView>(null)
  // Android drops a move that is asked for before the map is ready.
  const latest = useRef<Region>(undefined)
  const animateToRegion = (next?: Region) => {
    latest.current = next
    if (next) view.current?.animateToRegion(next)
  }
  useImperativeHandle(ref, () => ({animateToRegion}))

  // Android ends an app that shows a map without a key.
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

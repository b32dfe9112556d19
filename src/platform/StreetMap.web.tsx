import type {Map as LeafletMap} from 'leaflet'
import {useEffect, useEffectEvent, useImperativeHandle, useRef, useState} from 'react'
import {createPortal} from 'react-dom'
import {Image, View} from 'react-native'
import type {Position} from './location'
import type {MapPin, MapProps, Region} from './StreetMap'
import {vendorUrl} from './vendor'

type Leaflet = typeof import('leaflet')
type OpenMap = {leaflet: Leaflet; map: LeafletMap}

/** A street map with pins. Screen readers skip it. */
export const StreetMap = ({ref, region, pins, userPosition, style, testID}: MapProps) => {
  const frame = useRef<View>(null)
  const [open, setOpen] = useState<OpenMap>()
  // Moves that are asked for while the map still loads
  const latest = useRef<Region>(undefined)

  useEffect(() => {
    let map: LeafletMap | undefined
    let isGone = false
    loadLeaflet().then(leaflet => {
      // The frame goes a moment before the clean-up runs.
      if (isGone || !frame.current) return
      map = createMap(leaflet, frame.current as unknown as HTMLElement)
      setOpen({leaflet, map})
    })
    return () => {
      isGone = true
      if (map) endZoom(map)
      map?.remove()
    }
  }, [])

  const {latitude, longitude, latitudeDelta, longitudeDelta} = region
  useEffect(() => {
    if (open) show(open.map, latest.current ?? {latitude, longitude, latitudeDelta, longitudeDelta}, false)
    latest.current = undefined
  }, [open, latitude, longitude, latitudeDelta, longitudeDelta])

  useImperativeHandle(
    ref,
    () => ({
      animateToRegion: next => {
        if (open) show(open.map, next, true)
        else latest.current = next
      },
    }),
    [open],
  )

  return (
    <View style={style} testID={testID} aria-hidden>
      {/* A stacking order of its own keeps the map's parts below what the app lays over it. */}
      <View ref={frame} style={{flex: 1, zIndex: 0}} />
      {open && pins.map(pin => <Pin key={pin.id} open={open} pin={pin} />)}
      {open && userPosition && <UserDot open={open} position={userPosition} />}
    </View>
  )
}

const loadLeaflet = async (): Promise<Leaflet> => {
  if (!document.querySelector('link[data-leaflet]')) {
    const link = document.createElement('link')
    link.rel = 'stylesheet'
    link.href = '/leaflet/leaflet.css'
    link.dataset.leaflet = ''
    const isLoaded = new Promise(resolve => {
      link.onload = resolve
      link.onerror = resolve
    })
    const ownStyle = document.createElement('style')
    ownStyle.textContent = [
      // Narrow margins: the map is often a low strip.
      '.leaflet-popup-content {margin: 8px 12px}',
      // Between whole zoom steps tiles end inside a pixel, and the page shines through unless they overlap.
      '.leaflet-container img.leaflet-tile {width: 257px !important; height: 257px !important; mix-blend-mode: normal}',
    ].join('')
    document.head.append(link, ownStyle)
    await isLoaded
  }
  const leaflet = await import('leaflet')
  return (leaflet as {default?: Leaflet}).default ?? leaflet
}

const createMap = (leaflet: Leaflet, element: HTMLElement): LeafletMap => {
  // Parts of a zoom step: a region is shown as it is asked for.
  const map = leaflet.map(element, {
    zoomControl: false,
    attributionControl: false,
    keyboard: false,
    zoomSnap: 0,
  })
  leaflet.tileLayer(vendorUrl('map/{z}/{x}/{y}.svg'), {maxZoom: 19}).addTo(map)
  return map
}

/** While it zooms, the library drops further moves, and its timer throws once the map is removed. */
const endZoom = (map: LeafletMap) => (map as {_onZoomTransitionEnd?: () => void})._onZoomTransitionEnd?.()

const closestZoom = 17
/** A pin stands above its place: one on the region's upper edge needs this room to be seen at all. */
const pinHeight = 44

const show = (map: LeafletMap, region: Region, isAnimated: boolean) => {
  const {latitude, longitude, latitudeDelta, longitudeDelta} = region
  endZoom(map)
  map.invalidateSize(false)
  map.fitBounds(
    [
      [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
      [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
    ],
    {animate: isAnimated, maxZoom: closestZoom, paddingTopLeft: [0, pinHeight]},
  )
}

const Pin = ({open: {leaflet, map}, pin}: {open: OpenMap; pin: MapPin}) => {
  const {latitude, longitude, drawing, bitmap, callout} = pin
  const [parts, setParts] = useState<{icon: HTMLElement; callout: HTMLElement}>()
  const handlePress = useEffectEvent(() => pin.onPress?.())
  const hasCallout = Boolean(callout)

  useEffect(() => {
    const icon = document.createElement('div')
    Object.assign(icon.style, {position: 'absolute', bottom: '0', left: '0', transform: 'translateX(-50%)'})
    const calloutBox = document.createElement('div')
    const pinIcon = leaflet.divIcon({html: icon, className: '', iconSize: [0, 0]})
    const marker = leaflet
      .marker([latitude, longitude], {icon: pinIcon, keyboard: false})
      .on('click', () => {
        // The callout opens right after this, above the pin.
        pinIcon.options.popupAnchor = [0, -icon.offsetHeight]
        handlePress()
      })
      .addTo(map)
    if (hasCallout) {
      marker.bindPopup(calloutBox, {closeButton: false, minWidth: 0, maxWidth: 300, autoPanPadding: [4, 4]})
    }
    setParts({icon, callout: calloutBox})
    return () => {
      marker.remove()
    }
  }, [leaflet, map, latitude, longitude, hasCallout])

  return (
    parts && (
      <>
        {createPortal(
          drawing ??
            (bitmap && <Image source={bitmap} resizeMode="contain" style={{width: 40, height: 40}} />),
          parts.icon,
        )}
        {createPortal(callout, parts.callout)}
      </>
    )
  )
}

const UserDot = ({
  open: {leaflet, map},
  position: {latitude, longitude},
}: {
  open: OpenMap
  position: Position
}) => {
  useEffect(() => {
    const dot = leaflet
      .circleMarker([latitude, longitude], {
        radius: 7,
        weight: 3,
        color: '#ffffff',
        fillColor: '#1a73e8',
        fillOpacity: 1,
        interactive: false,
      })
      .addTo(map)
    return () => {
      dot.remove()
    }
  }, [leaflet, map, latitude, longitude])
  return null
}

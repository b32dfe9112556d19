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
  // The last move requested while the map is loading
  const latest = useRef<Region>(undefined)

  useEffect(() => {
    let map: LeafletMap | undefined
    let isGone = false
    loadLeaflet().then(leaflet => {
      // On unmount, the ref is cleared before the cleanup function runs.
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
      {/* A stacking context of its own keeps the map's layers below the app's overlays. */}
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
      // Small margins, because the map is often only a low strip.
      '.leaflet-popup-content {margin: 8px 12px}',
      // At fractional zoom levels tiles end inside a pixel, which leaves gaps unless they overlap.
      '.leaflet-container img.leaflet-tile {width: 257px !important; height: 257px !important; mix-blend-mode: normal}',
    ].join('')
    document.head.append(link, ownStyle)
    await isLoaded
  }
  const leaflet = await import('leaflet')
  return (leaflet as {default?: Leaflet}).default ?? leaflet
}

const createMap = (leaflet: Leaflet, element: HTMLElement): LeafletMap => {
  // `zoomSnap: 0` allows fractional zoom levels, so that the map shows exactly the requested region.
  const map = leaflet.map(element, {
    zoomControl: false,
    attributionControl: false,
    keyboard: false,
    zoomSnap: 0,
  })
  leaflet.tileLayer(vendorUrl('map/{z}/{x}/{y}.svg'), {maxZoom: 19}).addTo(map)
  return map
}

/** The library ignores moves during a zoom animation, and its timer throws if the map is removed meanwhile. */
const endZoom = (map: LeafletMap) => (map as {_onZoomTransitionEnd?: () => void})._onZoomTransitionEnd?.()

const closestZoom = 17
/** A pin is drawn above its position, so one at the top edge of the region is only visible with this padding. */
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

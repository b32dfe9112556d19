/*
 * Draws a strip of map with a pin for every store that has a position, and optionally a button
 * that asks the parent to move to the shopper's location. The parent owns the list and the
 * selection: pressing a pin only reports the store, and the new selectedStore then comes back as a
 * prop, which changes the pin's look and moves the map.
 */
import {useEffect, useRef} from 'react'
import {StyleSheet, View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import {Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, PAGE_WIDTH, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {isAndroid} from '@/config/device'
import type {Position} from '@/platform/location'
import {type MapHandle, type MapPin, StreetMap} from '@/platform/StreetMap'
import type {StoreRecord} from '@/types/store'
import {getRegionAround, getRegionForCoordinates, positionOf} from './mapRegion'
import {isSameStore} from './storeStatus'

type StoreMapViewProps = {
  /** The map moves when this list or the selected store changes. */
  storeData?: StoreRecord[]
  /**
   * Decides which pin gets the selected look and which store the map centres on; without it no
   * store is centred.
   */
  selectedStore?: StoreRecord
  setSelectedStore?: (store: StoreRecord) => void
  userLocation?: Position
  /** Hides the location button. */
  viewTypeStoreDetail?: boolean
  moveToCurrentLocation?: () => void
}

const pinLooks = {
  KX: {
    selected: {Drawing: Icons.MapPinSelected, bitmap: Icons.MapPinSelectedAndroidPNG},
    other: {Drawing: Icons.MapPinUnselected, bitmap: Icons.MapPinUnselectedAndroidPNG},
  },
  ZV: {
    selected: {Drawing: Icons.MapPinSelectedZV, bitmap: Icons.MapPinSelectedZVAndroidPNG},
    other: {Drawing: Icons.MapPinUnselectedZV, bitmap: Icons.MapPinUnselectedZVAndroidPNG},
  },
}

/**
 * Android gets a bitmap and other platforms a drawn component, so a new look needs both forms in
 * pinLooks.
 */
const pictureOf = (isSelected: boolean) => {
  const {Drawing, bitmap} = pinLooks[isAppZV() ? 'ZV' : 'KX'][isSelected ? 'selected' : 'other']
  return isAndroid() ? {bitmap} : {drawing: <Drawing />}
}

export function StoreMapView({
  storeData,
  selectedStore,
  setSelectedStore,
  userLocation,
  viewTypeStoreDetail = false,
  moveToCurrentLocation,
}: StoreMapViewProps) {
  const map = useRef<MapHandle>(null)

  // On mount both effects run in this order, so with a list and a selected store the last move
  // goes to the store. Swapped, the view of the whole list would win.
  useEffect(() => {
    const region = getRegionForCoordinates(storeData)
    if (region) map.current?.animateToRegion(region)
  }, [storeData])

  // A selected store without a position leaves the map where it is.
  useEffect(() => {
    const position = positionOf(selectedStore)
    if (position) map.current?.animateToRegion(getRegionAround(position))
  }, [selectedStore])

  // The id is the index in the full list, not among the pins: if the second of three stores has no
  // position, the ids are '0' and '2'.
  const pins = (storeData ?? []).flatMap((store, index): MapPin[] => {
    const position = positionOf(store)
    if (!position) return []
    // The selected pin gets no press handler, so pressing it again doesn't report the same store
    // twice.
    const isSelected = isSameStore(store, selectedStore)
    return [
      {
        ...position,
        ...pictureOf(isSelected),
        id: String(index),
        title: store.name,
        description: store.address?.address1,
        callout: <Callout store={store} />,
        onPress: isSelected ? undefined : () => setSelectedStore?.(store),
      },
    ]
  })

  return (
    <View aria-hidden style={styles.strip} testID="StoreFinderMap:MainView">
      <StreetMap
        ref={map}
        region={getRegionAround(userLocation)}
        pins={pins}
        userPosition={userLocation}
        style={StyleSheet.absoluteFill}
        testID="StoreFinderMap:MapComponent"
      />
      {!viewTypeStoreDetail && (
        <Touchable
          focusable={false}
          onPress={() => moveToCurrentLocation?.()}
          style={styles.locate}
          testID="StoreFinderMap:MapComponentCurrentLocationButton"
        >
          <View style={styles.disc}>
            <Icons.NavigationIcon width={WD(24)} height={HD(24)} />
          </View>
        </Touchable>
      )}
    </View>
  )
}

/**
 * A store without an address shows a single blank here instead of the word "undefined".
 */
function Callout({store}: {store: StoreRecord}) {
  return (
    <View style={styles.callout}>
      <Text style={styles.calloutName}>{store.name?.toUpperCase()}</Text>
      <Text style={styles.calloutAddress}>{`${store.address?.address1 ?? ''} `}</Text>
    </View>
  )
}

/**
 * Padding that widens the button's touch area around the disc. The same amount is taken off top
 * and left, so the disc itself stays at HD(110) however large this is.
 */
const reach = 4

/**
 * The button's left edge is capped for narrow pages. In WD units the disc is 24 + 2 * 6 = 36 wide,
 * so starting 56 from the right edge leaves 20 beside it.
 */
const styles = StyleSheet.create({
  strip: {height: HD(150), backgroundColor: readColor(Core.Neutral.n15)},
  locate: {
    position: 'absolute',
    top: HD(110) - reach,
    left: Math.min(WD(300), PAGE_WIDTH - WD(56)) - reach,
    padding: reach,
  },
  disc: {padding: WD(6), borderRadius: WD(36), backgroundColor: readColor(Core.Neutral.n90)},
  callout: {width: WD(180), gap: HD(3)},
  calloutName: {...KXStyle.preset09_bold, lineHeight: HD(12)},
  calloutAddress: {...KXStyle.preset09, lineHeight: HD(12)},
})

/*
 * Shows which store a product is picked up from and, where enabled, how long the shopper has to
 * order. The address is a link that records a click and opens the store chooser with the current
 * store, the product and the parent's `updateStore` callback. The countdown lives in a component
 * of its own, which keeps the current time in state and derives its texts from it on each render.
 */
import {useState} from 'react'
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {reachBeyond, Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isKXApp} from '@/config/brand'
import {getStoreCutOffTime} from '@/config/configuration'
import {useOnFocus} from '@/hooks/useFocus'
import {useNavigation} from '@/hooks/useNavigation'
import {useStored} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import type {StoreRecord} from '@/types/store'
import {linkName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {getPickupCountdown} from './pickupCountdown'

/**
 * The countdown is recalculated every ten seconds, so the time shown can be about that much
 * behind.
 */
const TICK_MS = 10_000

/**
 * The component keeps no copy of the store: a different one appears when the parent passes new
 * `storeData`.
 */
type KXBopisInStockProps = {
  storeData: StoreRecord
  headerLabel?: string
  displayAddress?: boolean
  /**
   * Has an effect only where `isKXApp()` is true.
   */
  showPickupInfo?: boolean
  pickupFontStyle?: StyleProp<TextStyle>
  bopisStyle?: StyleProp<ViewStyle>
  productID?: string
  /**
   * Selects the analytics name of the link and is passed on to the store chooser.
   */
  isCartScreen?: boolean
  updateStore?: (store: StoreRecord) => void
}

/** The pickup store: the time left to order, and its address as a link for choosing another store. */
export function KXBopisInStock({
  storeData,
  headerLabel = '',
  displayAddress = true,
  showPickupInfo,
  pickupFontStyle,
  bopisStyle,
  productID,
  isCartScreen,
  updateStore,
}: KXBopisInStockProps) {
  const navigation = useNavigation()
  const {address1, city, state} = storeData.address ?? {}
  // Filtering first avoids stray commas: '1 Main St', no city and 'TX' give '1 Main St, TX'. If
  // all three are missing the result is empty, and the whole address row, including the link, is
  // left out.
  const address = [address1, city, state].filter(Boolean).join(', ')

  // The click is recorded before navigating, with the store's id after the link name.
  // `updateStore` travels as a route parameter, so the chooser screen receives the parent's
  // callback itself.
  const chooseStore = () => {
    const link = isCartScreen ? linkName.STORE_LINK_ON_CART : linkName.STORE_LINK_ON_PDP
    GAManager.trackLinkClick(`${link}-${storeData.storeId}`)
    navigation.navigate(RouteNames.chooseAStore, {
      productId: productID,
      currentStore: storeData,
      isCartScreen,
      updateStore,
    })
  }

  return (
    <View style={[styles.box, bopisStyle]} testID="KXBopisInStock:Container">
      <Text
        accessibilityLabel={headerLabel}
        accessibilityRole="header"
        style={[KXStyle.preset07_bold, pickupFontStyle]}
        testID="bopisInStorePickup:inStorePickup"
      >
        {headerLabel}
      </Text>
      {/* Zolvane has no cut-off hour. */}
      {showPickupInfo && isKXApp() && <FreePickupLine store={storeData} />}
      {displayAddress && address !== '' && (
        <View style={styles.address} testID="KXBopisInStock:Address">
          <Glyphs.LocationPinIcon size={16} color={readColor(Core.Neutral.n90)} />
          <Touchable
            accessibilityLabel={address}
            onPress={chooseStore}
            style={styles.link}
            testID="bopisInStorePickup:pickupAddess"
          >
            <Text style={styles.linkText}>{address}</Text>
          </Touchable>
        </View>
      )}
    </View>
  )
}

/**
 * Being separate, it confines the re-render of each tick to this line, and no timer exists while
 * the line isn't shown.
 */
function FreePickupLine({store}: {store: StoreRecord}) {
  const cutOffHour = useStored(getStoreCutOffTime)
  // The function form creates the first Date once instead of on each render.
  const [now, setNow] = useState(() => new Date())
  // Tied to focus, so a screen lying under another one doesn't keep ticking. The returned function
  // stops the interval.
  useOnFocus(() => {
    const timer = setInterval(() => setNow(new Date()), TICK_MS)
    return () => clearInterval(timer)
  })

  // Day and remaining time come from the same `now`, so they can't contradict each other around
  // the cut-off hour.
  const {day, timeLeft} = getPickupCountdown(store, cutOffHour, now)
  const free = getLocalizedString('bopisInStorePickup.freePickupLabel')
  const within = getLocalizedString('bopisInStorePickup.orderWithinLabel')
  // The label joins the pieces into one announcement, with a full stop after the day for a pause.
  return (
    <Text
      accessibilityLabel={`${free} ${day}. ${within} ${timeLeft}`}
      style={KXStyle.preset08}
      testID="bopisInStorePickup:pickupTitle"
    >
      <Text testID="bopisInStorePickup:freePickupLabel">{free}</Text>{' '}
      <Text style={KXStyle.preset08_bold} testID="bopisInStorePickup:freePickupData">{`${day}.`}</Text>{' '}
      <Text testID="bopisInStorePickup:orderWithinLabel">{within}</Text>{' '}
      <Text style={styles.timeLeft} testID="bopisInStorePickup:orderWithinData">
        {timeLeft}
      </Text>
    </Text>
  )
}

/**
 * `flexShrink` on the link lets a long address wrap beside the pin instead of running out of the
 * row.
 */
const styles = StyleSheet.create({
  box: {flexShrink: 1, gap: HD(4)},
  timeLeft: {...KXStyle.preset08_bold, color: readColor(Core.Support.success)},
  address: {flexDirection: 'row', alignItems: 'center', gap: WD(4)},
  link: {flexShrink: 1, ...reachBeyond(0, 12)},
  linkText: {
    ...KXStyle.preset08,
    color: readColor(Core.Support.informationLink),
    textDecorationLine: 'underline',
  },
})

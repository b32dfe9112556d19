/*
 * Draws one store of the chooser list as a tile with its name, number, address, opening state,
 * badges and a button that hands the whole record to the callback. It keeps no state: what appears
 * is worked out from the record, the cart flag and the e-commerce switch at each render. The
 * opening state has two forms: a fixed notice for a temporarily closed store, otherwise a row with
 * open or closed, the next change and the distance.
 */
import {StyleSheet, View} from 'react-native'
import {type Icon, Icons} from '@/assets/icons/Icons'
import KXButton from '@/components/buttons/KXButton'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isEcommerceEnabled} from '@/config/switches'
import {getLocalizedString} from '@/localization/localization'
import type {StockStatus, StoreRecord} from '@/types/store'
import {getNextTime} from '../storeStatus'

type StoreListTileProps = {
  item: StoreRecord
  onShopFromThisStorePress: (store: StoreRecord) => void
  /**
   * Hides the button of a store without pickup; the rest of the tile doesn't depend on it.
   */
  isCartScreen?: boolean
}

type Badge = {Drawing: Icon; label: string}

/**
 * Being a `Record` over `StockStatus`, this table stops compiling when a status is added without a
 * badge.
 */
const stockBadges: Record<StockStatus, Badge> = {
  IN_STOCK: {Drawing: Icons.KxInStock, label: 'In stock'},
  LIMITED_STOCK: {Drawing: Icons.KxLimitedStock, label: 'Limited stock'},
  OUT_OF_STOCK: {Drawing: Icons.KxOutOfStock, label: 'Out of stock'},
}
const pickupBadge: Badge = {Drawing: Icons.InStorePickupIcon, label: 'In-store pickup'}
const noPickupBadge: Badge = {Drawing: Icons.InStorePickupUnavailableIcon, label: 'Pickup unavailable'}

export function StoreListTile({item, onShopFromThisStorePress, isCartScreen = false}: StoreListTileProps) {
  const {name = '', storeNumber = '', stockStatus, bopis, temporarilyClosed} = item
  // A record without an address gives three undefined parts, which the address line drops. With '5
  // Main St', 'DE' and no postal code it reads '5 Main St,DE'.
  const {address1, state, postalCode} = item.address ?? {}
  // At most one stock badge and one pickup badge, in that order. A store with LIMITED_STOCK and no
  // `bopis` gets 'Limited stock' and 'Pickup unavailable', or just the first while e-commerce is
  // off. The labels also serve as React keys, so the two groups must not share a label.
  const badges = [
    stockStatus && stockBadges[stockStatus],
    isEcommerceEnabled() ? (bopis ? pickupBadge : noPickupBadge) : undefined,
  ].filter(badge => !!badge)
  // Joined with the store name in the accessibility label, so a screen reader can tell the buttons
  // of different tiles apart.
  const buttonTitle = getLocalizedString('chooseAStore.btnName')

  return (
    <View style={styles.tile} testID="StoreListTileContainer:TestID">
      <Text accessibilityRole="header" style={KXStyle.preset06_bold} testID="StoreListTileStoreID:TestID">
        {name}
      </Text>
      <Text style={styles.fact} testID="StoreListTile:StoreId">
        {`${getLocalizedString('store.storeId')}${storeNumber}`}
      </Text>
      <Text style={styles.fact} testID="StoreListTileStoreAddress:TestID">
        {[address1, [state, postalCode].filter(Boolean).join(' ')].filter(Boolean).join(',')}
      </Text>
      {temporarilyClosed ? (
        <Text style={styles.closed} testID="StoreListTileTempCLosed:TestID">
          {getLocalizedString('store.storeStatusTempClosed')}
        </Text>
      ) : (
        <StatusRow store={item} />
      )}
      {badges.length > 0 && (
        <View style={styles.badges}>
          {badges.map(({Drawing, label}) => (
            <View key={label} accessible accessibilityRole="image" accessibilityLabel={label}>
              <Drawing />
            </View>
          ))}
        </View>
      )}
      {!temporarilyClosed && (bopis || !isCartScreen) && (
        <KXButton
          type="emphasisSubtle"
          size="small"
          title={buttonTitle}
          accessibilityLabel={`${buttonTitle}, ${name}`}
          onPress={() => onShopFromThisStorePress(item)}
          style={styles.button}
          testID="StoreListTileBtn:TestID"
        />
      )}
      <View style={styles.divider} testID="StoreListTileDivider:TestID" />
    </View>
  )
}

function StatusRow({store}: {store: StoreRecord}) {
  const {currentlyOpen, distance} = store
  // This key yields a group of texts, not a single string.
  const texts = getLocalizedString('storeSelectedBannerHomeScreen')
  // The comparison is strict: a record whose flag is undefined still gets this row, but without a
  // time. An empty time also hides the dot before it.
  const time = store.temporarilyClosed === false && getNextTime(store)
  // The distance is tested against undefined and null, not for truth, so a distance of 0 is still
  // shown.
  return (
    <View style={styles.status}>
      <View style={styles.group}>
        <Icons.TimerChooseAStore />
        <Text style={currentlyOpen ? styles.open : styles.closed} testID="StoreListTileContainer:TestID">
          {currentlyOpen ? texts.openText : texts.closeText}
        </Text>
        {time ? (
          <>
            <Text aria-hidden style={styles.fact} testID="StoreListTileDot:TestID">
              {texts.dot}
            </Text>
            <Text style={styles.fact}>{`${currentlyOpen ? texts.closeAt : texts.openAt} ${time}`}</Text>
          </>
        ) : null}
      </View>
      {distance !== undefined && distance !== null && (
        <View style={styles.group}>
          <Icons.LocationChooseAStore />
          <Text style={styles.fact} testID="StoreListTileDistance:TestID">
            {`${distance}${getLocalizedString('chooseAStore.miles')}`}
          </Text>
        </View>
      )}
    </View>
  )
}

/**
 * `closed` colors both the temporary notice in the tile and the closed state in the row, so a
 * change here affects both.
 */
const styles = StyleSheet.create({
  tile: {gap: HD(4), paddingTop: HD(16), paddingHorizontal: WD(20)},
  fact: {...KXStyle.preset08, color: readColor(Core.Neutral.n80)},
  open: {...KXStyle.preset08_bold, color: readColor(Core.Support.success)},
  closed: {...KXStyle.preset08_bold, color: readColor(Core.Support.error)},
  status: {flexDirection: 'row', flexWrap: 'wrap', columnGap: WD(12)},
  group: {flexDirection: 'row', alignItems: 'center', gap: WD(4)},
  badges: {flexDirection: 'row', flexWrap: 'wrap', gap: WD(8), marginTop: HD(4)},
  button: {marginTop: HD(12)},
  divider: {height: 1, marginTop: HD(12), backgroundColor: readColor(Core.Neutral.n20)},
})

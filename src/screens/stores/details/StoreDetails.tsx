/*
 * Lays out the details page of one store: map, address, hours, contact rows, amenities and the
 * button that makes it the shopper's store. It holds no state and leaves loading, saving and
 * navigation to its parent through props and callbacks. The header and page background live in a
 * separate frame, which can also be used without the store's content.
 */
import {type ReactNode, useEffect} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import KXButton from '@/components/buttons/KXButton'
import KXCategoryHeader from '@/components/headers/KXCategoryHeader'
import {KXLoader} from '@/components/loader/KXLoader'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import {tagManager} from '@/platform/tagManager'
import type {StoreRecord} from '@/types/store'
import {getCityLine} from '@/utils/stores'
import {StoreMapView} from '../StoreMapView'
import {readCustomerTags, storeTags} from '../storeTags'
import {AdsAndBooksCTA} from './AdsAndBooksCTA'
import {GetDirectionAndPhoneCall} from './GetDirectionAndPhoneCall'
import {StoreAddress} from './StoreAddress'
import {StoreAminities} from './StoreAminities'
import {StoreOpenCloseTime} from './StoreOpenCloseTime'

/**
 * Stands for a missing phone in the data; without the comparison it would get a call row of its
 * own.
 */
const NO_PHONE = '--'

type StoreDetailsProps = {
  data: StoreRecord
  /**
   * Shows the pill beside the address and takes away the button.
   */
  isMyStore: boolean
  /**
   * Adds a loader between the hours and the contact rows while the rest of the page stays in
   * place.
   */
  isLoading?: boolean
  onBackPress: () => void
  onAdsPress: () => void
  onMakeThisMyStorePress: () => void
}

export function StoreDetails({
  data,
  isMyStore,
  isLoading = false,
  onBackPress,
  onAdsPress,
  onMakeThisMyStorePress,
}: StoreDetailsProps) {
  // Without an address the directions row is still drawn, with an empty street, whereas the call
  // row needs a phone.
  const {address1 = '', phone} = data.address ?? {}
  const cityLine = getCityLine(data.address)

  useEffect(() => {
    tagManager.trackEvent(storeTags.detailsOpen, readCustomerTags())
  })

  // The button is missing for the shopper's own store and for one that is coming soon, as neither
  // can be chosen. The row for ads depends on the brand alone.
  return (
    <StoreDetailsFrame onBackPress={onBackPress}>
      <ScrollView>
        <StoreMapView storeData={[data]} selectedStore={data} viewTypeStoreDetail />
        <StoreAddress store={data} isMyStore={isMyStore} />
        <View style={styles.gap} />
        {!isAppZV() && <AdsAndBooksCTA onPress={onAdsPress} />}
        <StoreOpenCloseTime store={data} />
        {isLoading && <KXLoader style={styles.loader} />}
        <GetDirectionAndPhoneCall mainHeader={address1} locationHeader={cityLine} />
        {phone && phone !== NO_PHONE ? (
          <GetDirectionAndPhoneCall mainHeader={phone} locationHeader={cityLine} isCallStore />
        ) : null}
        <View style={styles.band} />
        <StoreAminities data={data.storeAmenities} />
        {!isMyStore && !data.comingSoon && (
          <KXButton
            type="emphasisBrand"
            size="medium"
            title={getLocalizedString('storeDetails.makeThisMyStore')}
            onPress={() => onMakeThisMyStorePress()}
            style={styles.button}
            textStyle={isAppZV() && styles.buttonTextZV}
            testID="StoreDetails:MakeThisMyStoreButton"
          />
        )}
      </ScrollView>
    </StoreDetailsFrame>
  )
}

/**
 * `children` is optional, so the header and its way back can be shown before there is a store to
 * display.
 */
export function StoreDetailsFrame({onBackPress, children}: {onBackPress: () => void; children?: ReactNode}) {
  return (
    <View style={styles.page} testID="StoreDetailsScreen:BackIcon">
      <KXCategoryHeader
        showBackIcon
        onBackPress={onBackPress}
        title={getLocalizedString('storeDetails.title')}
        showDivider
        testID="StoreDetails:Header"
      />
      {children}
    </View>
  )
}

/**
 * `flex: 1` on the page bounds its height, which the scroll view inside needs in order to scroll.
 */
const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: readColor(Core.white)},
  gap: {height: HD(36)},
  loader: {alignItems: 'center', paddingBottom: HD(16)},
  band: {height: HD(16), backgroundColor: readColor(Core.Neutral.n15)},
  button: {margin: WD(20)},
  buttonTextZV: {...KXStyle.preset06, color: readColor(Core.white)},
})

/*
 * Shows the pickup store as a row, followed by a line and its name, address and phone number.
 */
import {ThinLine} from '@/components/organisms/orderBlocks/dividers'
import {KXCheckoutAddress} from '@/components/organisms/orderBlocks/KXCheckoutAddress'
import {PickupStoreRow} from '@/components/organisms/orderBlocks/PickupStoreRow'
import {getLocalizedString} from '@/localization/localization'
import type {StoreAddress, StoreRecord} from '@/types/store'

/**
 * '1 Main St', 'Chesapeake', 'VA' and '23320' give '1 Main St Chesapeake, VA 23320'. The defaults
 * keep the word 'undefined' out of the line.
 */
const getAddressLine = ({address1 = '', city = '', state = '', postalCode = ''}: StoreAddress) =>
  `${address1} ${city}, ${state} ${postalCode}`

/**
 * Without a store the row is left out, while the address block is still rendered with undefined
 * values.
 */
export function PickupDetails({store}: {store?: StoreRecord | null}) {
  return (
    <>
      {store && (
        <PickupStoreRow
          store={store}
          headerLabel={getLocalizedString('bopisInStorePickup.freePickupDetailsLabel')}
          displayAddress={false}
          testID="CheckoutComponent:StoreRow"
        />
      )}
      <ThinLine />
      <KXCheckoutAddress
        name={store?.name}
        address={store?.address && getAddressLine(store.address)}
        phoneNo={store?.address?.phone}
        testID="CheckoutComponent:StoreAddress"
      />
    </>
  )
}

import type {AddressData} from './types'

/** Addresses that the address service knows. */
export const addresses = (): AddressData[] => [
  {id: 'a1', addressLine1: '500 Volvo Pkwy', city: 'Chesapeake', state: 'VA', zipCode: '23320-1604'},
  {
    id: 'a2',
    addressLine1: '12 Market St',
    addressLine2: 'Apt 4',
    city: 'Norfolk',
    state: 'VA',
    zipCode: '23510',
  },
]

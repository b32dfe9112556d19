import type {StoreData} from './types'

const days = ['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY', 'SUNDAY']

const store = (
  storeId: string,
  storeNumber: string,
  address1: string,
  city: string,
  postalCode: string,
  position: StoreData['position'],
  more: Partial<StoreData> = {},
): StoreData => ({
  storeId,
  storeNumber,
  name: `Kovex ${city}`,
  address: {address1, city, state: 'VA', postalCode, country: 'US', phone: '757-555-0100'},
  position,
  timeZone: 'America/New_York',
  storeOperationWeekly: days.map(day => ({day, open: '8:00 am', close: '9:00 pm'})),
  amenities: ['bopis', 'ebt', 'ice', 'helium', 'freezers'],
  ...more,
})

const all: StoreData[] = [
  store('21749', '1749', '500 Volvo Parkway', 'Chesapeake', '23320', {latitude: 36.76, longitude: -76.24}),
  store('21750', '1750', '12 Market Street', 'Norfolk', '23510', {latitude: 36.85, longitude: -76.29}),
  store(
    '21751',
    '1751',
    '80 Bay Road',
    'Virginia Beach',
    '23451',
    {latitude: 36.85, longitude: -75.98},
    {
      status: 'temporarilyClosed',
      amenities: ['ebt'],
    },
  ),
]

export const stores = (): StoreData[] => all

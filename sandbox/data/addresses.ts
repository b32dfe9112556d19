import type {AddressData} from './types'

// The last addresses differ only in the street's type or the unit, so that a typed address gets suggestions.
// biome-ignore format: one address a line
const rows: [addressLine1: string, city: string, state: string, zipCode: string, addressLine2?: string][] = [
  ['1208 Greenway Pkwy',  'Chesapeake',     'VA', '23320-1604'],
  ['12 Market St',        'Norfolk',        'VA', '23510', 'Apt 4'],
  ['45 Maple Ct',         'Chesapeake',     'VA', '23320-2210'],
  ['118 Heron Lake Dr',   'Chesapeake',     'VA', '23322-4471'],
  ['903 Juniper Ln',      'Chesapeake',     'VA', '23320-5108'],
  ['27 Lighthouse Rd',    'Virginia Beach', 'VA', '23451-3302'],
  ['610 Colley Row',      'Norfolk',        'VA', '23507-1812'],
  ['8 Ferry Landing',     'Portsmouth',     'VA', '23704-2719'],
  ['2301 Orchard Hill Rd','Suffolk',        'VA', '23434-8806'],
  ['74 Ash St',           'Hampton',        'VA', '23666-1190'],
  ['1900 Carytown Row',   'Richmond',       'VA', '23221-3305'],
  ['540 Nashville Pike',  'Gallatin',       'TN', '37066-4120'],
  ['300 Dogwood Ave',     'Chesapeake',     'VA', '23323-6015'],
  ['300 Dogwood Cir',     'Chesapeake',     'VA', '23320-6042'],
  ['77 Bayview Blvd',     'Norfolk',        'VA', '23503-2204', 'Unit 1'],
  ['77 Bayview Blvd',     'Norfolk',        'VA', '23503-2204', 'Unit 2'],
]

/** Addresses that the address service knows. */
export const addresses = (): AddressData[] =>
  rows.map(([addressLine1, city, state, zipCode, addressLine2], index) => ({
    id: `a${index + 1}`,
    addressLine1,
    addressLine2,
    city,
    state,
    zipCode,
  }))

/*
 * Expands a compact table of stores into full `StoreData` records. A row names its time zone,
 * opening hours and services by short keys, and `all` replaces each key with the values from the
 * lookup tables. This happens once, when the module loads, so those tables, `rows` and
 * `WITHOUT_POSITION` must stay above `all`: as constants they can't be read before their line has
 * run. `stores` hands out the finished list in the order of the rows. Nothing here depends on the
 * current time; whether a store is open has to be worked out from its time zone and weekly hours.
 */
import type {StoreData} from './types'

/**
 * `AZ` is separate from `MT` because Phoenix has no daylight saving time: in summer its clocks are
 * an hour behind Denver's. Rows can only use these keys, as `Row` takes its type from them.
 */
const zones = {
  ET: 'America/New_York',
  CT: 'America/Chicago',
  MT: 'America/Denver',
  AZ: 'America/Phoenix',
  PT: 'America/Los_Angeles',
}

type Hours = [open: string, close: string]
/**
 * Opening hours by name. Without `saturday`, the hours of `week` apply on that day too; `short`
 * sets it because it closes at 9:00 pm then instead of 8:00 pm. The keys are plain strings to the
 * compiler, so a misspelled name in a row goes unnoticed until `opening` destructures undefined
 * and throws at load.
 */
const hours: Record<string, {week: Hours; saturday?: Hours; sunday: Hours}> = {
  usual: {week: ['8:00 am', '9:00 pm'], sunday: ['9:00 am', '8:00 pm']},
  long: {week: ['7:00 am', '10:00 pm'], sunday: ['8:00 am', '9:00 pm']},
  short: {week: ['9:00 am', '8:00 pm'], saturday: ['9:00 am', '9:00 pm'], sunday: ['10:00 am', '6:00 pm']},
}

/**
 * Sets of amenities that rows refer to by key. A larger set doesn't include the smaller ones:
 * `large` has no `frozenMeat`, which `usual` has. `small` is the only set without `bopis`, so its
 * stores offer no pickup of online orders. Stores with the same key share one array, and a change
 * to the `amenities` of one would show in the others.
 */
const services = {
  small: ['ebt', 'helium', 'ice'],
  usual: ['bopis', 'ebt', 'helium', 'ice', 'refrigeratedFrozen', 'frozenMeat'],
  large: [
    'bopis',
    'ebt',
    'wic',
    'helium',
    'ice',
    'refrigeratedFrozen',
    'sdd',
    'atm',
    'propane',
    'freshProduce',
  ],
  local: [
    'bopis',
    'ebt',
    'wic',
    'billPay',
    'atm',
    'frozenMeat',
    'adultBeverages',
    'tobacco',
    'redBox',
    'waterMachine',
  ],
}

/**
 * One store as a tuple. The order must match the destructuring in `all`; the compiler can't tell
 * neighbors of the same type apart, so swapped coordinates or a swapped name and city would go
 * unnoticed. `zone` and `services` are checked against their tables, `hours` isn't. Only `status`
 * may be left out, which is why it comes last.
 */
type Row = [
  storeNumber: string,
  name: string,
  address1: string,
  city: string,
  state: string,
  postalCode: string,
  phone: string,
  latitude: number,
  longitude: number,
  zone: keyof typeof zones,
  hours: string,
  services: keyof typeof services,
  status?: StoreData['status'],
]

// The first one is the default store.
// biome-ignore format: one store a line
const rows: Row[] = [
  ['1749', 'Chesapeake',        '1208 Greenway Parkway',      'Chesapeake',     'VA', '23320', '757-555-0149', 36.7682, -76.2375, 'ET', 'usual', 'large'],
  ['1750', 'Norfolk',           '12 Market Street',           'Norfolk',        'VA', '23510', '757-555-0150', 36.8508, -76.2859, 'ET', 'usual', 'usual'],
  ['1751', 'Virginia Beach',    '80 Bay Road',                'Virginia Beach', 'VA', '23451', '757-555-0151', 36.8529, -75.9780, 'ET', 'usual', 'small', 'temporarilyClosed'],
  ['1752', 'Great Bridge',      '315 Canal Landing',          'Chesapeake',     'VA', '23322', '757-555-0152', 36.7188, -76.2467, 'ET', 'long',  'usual'],
  ['1753', 'Deep Creek',        '2040 Old Mill Road',         'Chesapeake',     'VA', '23323', '757-555-0153', 36.7421, -76.3452, 'ET', 'short', 'small'],
  ['1754', 'Western Branch',    '4410 Poplar Grove Lane',     'Chesapeake',     'VA', '23321', '757-555-0154', 36.8234, -76.4185, 'ET', 'usual', 'usual'],
  ['1755', 'Indian River',      '901 Lark Hill Road',         'Chesapeake',     'VA', '23325', '757-555-0155', 36.8130, -76.2404, 'ET', 'usual', 'local'],
  ['1756', 'Portsmouth',        '77 Harbor Street',           'Portsmouth',     'VA', '23704', '757-555-0156', 36.8320, -76.3420, 'ET', 'usual', 'usual'],
  ['1757', 'Kempsville',        '1530 Windmill Court',        'Virginia Beach', 'VA', '23464', '757-555-0157', 36.7977, -76.1760, 'ET', 'long',  'large'],
  ['1758', 'Hilltop',           '640 Dune Street',            'Virginia Beach', 'VA', '23454', '757-555-0158', 36.8437, -76.0210, 'ET', 'usual', 'usual', 'comingSoon'],
  ['1759', 'Suffolk',           '208 Peanut Row',             'Suffolk',        'VA', '23434', '757-555-0159', 36.7282, -76.5836, 'ET', 'usual', 'usual'],
  ['1760', 'Hampton',           '1100 Coliseum Lane',         'Hampton',        'VA', '23666', '757-555-0160', 37.0448, -76.3910, 'ET', 'usual', 'large'],
  ['1761', 'Newport News',      '35 Shipyard Avenue',         'Newport News',   'VA', '23601', '757-555-0161', 37.0581, -76.4621, 'ET', 'short', 'small', 'closed'],
  ['1762', 'Williamsburg',      '422 Orchard Street',         'Williamsburg',   'VA', '23185', '--',           37.2707, -76.7075, 'ET', 'short', 'usual'],
  ['1801', 'Richmond',          '1900 Carytown Row',          'Richmond',       'VA', '23221', '804-555-0101', 37.5540, -77.4830, 'ET', 'usual', 'large'],
  ['1802', 'Charlottesville',   '65 Vineyard Road',           'Charlottesville','VA', '22901', '434-555-0102', 38.0560, -78.4950, 'ET', 'usual', 'usual'],
  ['1803', 'Roanoke',           '510 Star Hill Drive',        'Roanoke',        'VA', '24012', '540-555-0103', 37.3010, -79.9320, 'ET', 'usual', 'usual'],
  ['1811', 'Elizabeth City',    '144 Riverside Avenue',       'Elizabeth City', 'NC', '27909', '252-555-0111', 36.2946, -76.2511, 'ET', 'usual', 'local'],
  ['1812', 'Raleigh',           '3300 Oakwood Plaza',         'Raleigh',        'NC', '27604', '919-555-0112', 35.8160, -78.5860, 'ET', 'long',  'large'],
  ['1813', 'Charlotte',         '820 Cotton Mill Road',       'Charlotte',      'NC', '28205', '704-555-0113', 35.2220, -80.7860, 'ET', 'usual', 'usual'],
  ['1814', 'Myrtle Beach',      '27 Boardwalk Lane',          'Myrtle Beach',   'SC', '29577', '843-555-0114', 33.6950, -78.8900, 'ET', 'long',  'usual'],
  ['1821', 'Baltimore',         '1611 Rowhouse Street',       'Baltimore',      'MD', '21224', '410-555-0121', 39.2870, -76.5530, 'ET', 'usual', 'usual'],
  ['1822', 'Dover',             '88 Silver Lake Drive',       'Dover',          'DE', '19901', '302-555-0122', 39.1580, -75.5240, 'ET', 'usual', 'small'],
  ['1823', 'Philadelphia',      '2405 Kite Street',           'Philadelphia',   'PA', '19125', '215-555-0123', 39.9790, -75.1250, 'ET', 'usual', 'large'],
  ['1824', 'Pittsburgh',        '17 Three Rivers Way',        'Pittsburgh',     'PA', '15212', '412-555-0124', 40.4560, -80.0070, 'ET', 'usual', 'usual'],
  ['1825', 'Newark',            '700 Ferry Street',           'Newark',         'NJ', '07105', '973-555-0125', 40.7270, -74.1560, 'ET', 'short', 'usual'],
  ['1826', 'Albany',            '215 Clinton Square',         'Albany',         'NY', '12207', '518-555-0126', 42.6530, -73.7500, 'ET', 'usual', 'usual'],
  ['1831', 'Atlanta',           '1450 Peach Grove Road',      'Atlanta',        'GA', '30318', '404-555-0131', 33.7900, -84.4430, 'ET', 'long',  'large'],
  ['1832', 'Orlando',           '3900 Citrus Park Drive',     'Orlando',        'FL', '32808', '407-555-0132', 28.5800, -81.4430, 'ET', 'long',  'usual'],
  ['1841', 'Gallatin',          '540 Nashville Pike',         'Gallatin',       'TN', '37066', '615-555-0141', 36.3780, -86.4800, 'CT', 'usual', 'large'],
  ['1842', 'Louisville',        '93 Derby Lane',              'Louisville',     'KY', '40206', '502-555-0142', 38.2560, -85.7050, 'ET', 'usual', 'local'],
  ['1843', 'Columbus',          '1275 Buckeye Street',        'Columbus',       'OH', '43206', '614-555-0143', 39.9440, -82.9780, 'ET', 'usual', 'usual'],
  ['1844', 'Grand Rapids',      '318 Furniture Row',          'Grand Rapids',   'MI', '49503', '616-555-0144', 42.9610, -85.6580, 'ET', 'short', 'usual'],
  ['1845', 'Chicago',           '4820 Lakeview Street',       'Chicago',        'IL', '60640', '773-555-0145', 41.9720, -87.6620, 'CT', 'long',  'large'],
  ['1846', 'Dallas',            '2210 Bluebonnet Boulevard',  'Dallas',         'TX', '75214', '214-555-0146', 32.8230, -96.7480, 'CT', 'long',  'large'],
  ['1847', 'San Antonio',       '610 Mission Trail',          'San Antonio',    'TX', '78210', '210-555-0147', 29.3980, -98.4660, 'CT', 'usual', 'usual'],
  ['1851', 'Denver',            '1733 Aspen Street',          'Denver',         'CO', '80205', '303-555-0148', 39.7590, -104.9660,'MT', 'usual', 'large'],
  ['1852', 'Phoenix',           '2900 Saguaro Road',          'Phoenix',        'AZ', '85016', '602-555-0152', 33.5020, -112.0300,'AZ', 'long',  'usual'],
  ['1861', 'Sacramento',        '1515 Almond Avenue',         'Sacramento',     'CA', '95816', '916-555-0161', 38.5730, -121.4670,'PT', 'usual', 'usual'],
  ['1862', 'Tacoma',            '408 Cedar Point Way',        'Tacoma',         'WA', '98405', '253-555-0162', 47.2480, -122.4640,'PT', 'short', 'usual'],
]

/** This store has no coordinates. */
const WITHOUT_POSITION = '1762'

/**
 * Spells out named hours as seven entries, one a day from Monday to Sunday. For `usual`, Monday to
 * Saturday get 8:00 am to 9:00 pm and Sunday 9:00 am to 8:00 pm.
 */
const opening = (name: string): StoreData['storeOperationWeekly'] => {
  // The default for `saturday` reads `week`, so `week` has to be destructured before it.
  const {week, saturday = week, sunday} = hours[name]
  const days: [string, Hours][] = [
    ...['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY'].map((day): [string, Hours] => [day, week]),
    ['SATURDAY', saturday],
    ['SUNDAY', sunday],
  ]
  return days.map(([day, [open, close]]) => ({day, open, close}))
}

/**
 * The prefix makes the id differ from the number: "1749" becomes "21749". `open` is the name of
 * the hours, not a state. The row of store 1762 carries coordinates because the tuple demands
 * them, and they are replaced by undefined here. A row without a status passes on undefined as
 * well.
 */
const all = rows.map(
  ([
    storeNumber,
    name,
    address1,
    city,
    state,
    postalCode,
    phone,
    latitude,
    longitude,
    zone,
    open,
    offered,
    status,
  ]): StoreData => ({
    storeId: `2${storeNumber}`,
    storeNumber,
    name: `Kovex ${name}`,
    address: {address1, city, state, postalCode, country: 'US', phone},
    position: storeNumber === WITHOUT_POSITION ? undefined : {latitude, longitude},
    timeZone: zones[zone],
    storeOperationWeekly: opening(open),
    status,
    amenities: services[offered],
  }),
)

/**
 * Each call returns the same array and records, not copies. Sorting the array in place could move
 * the default store from the front for everyone, so copy it first.
 */
export const stores = (): StoreData[] => all

// A file imports from its own folder or from folders before it.
const groups = [
  ['types', 'assets'],
  ['platform'],
  ['localStorage'],
  ['config'],
  ['localization'],
  ['utils'],
  ['network'],
  ['api'],
  ['normalize'],
  ['slices'],
  ['requests'],
  ['hooks'],
  ['components'],
  ['screens'],
  ['navigation'],
]

// The same applies to these folders in src/components/organisms. All of them may import its other files and folders.
const areas = [
  'settingsRows',
  'storeHeader',
  'searchBar',
  'productSort',
  'contentTiles',
  'productInfo',
  'couponClip',
  'couponTiles',
  'barcode',
  'bannerAds',
  'publications',
  'saveFavorite',
  'productCarousel',
  'productList',
  'pickupCart',
  'payPal',
  'orderBlocks',
  'phoneChange',
  'textUpdates',
  'accountMenu',
]
/**
 * Ends in a slash, so files directly in src/components/organisms don't match an area pattern,
 * which needs one more folder name after it.
 */
const organisms = '^src/components/organisms/'
/**
 * Gives the source of a regular expression: `['barcode', 'payPal']` becomes
 * `^src/components/organisms/(barcode|payPal)/`. The last slash keeps a name from matching a
 * longer folder name that begins with it.
 */
const areaPath = names => `${organisms}(${names.join('|')})/`
const path = names => `^src/(${names.join('|')})/`
// Any folder may import the request actions: the slices, for example, handle the reset action.
const requestActions = '^src/requests/(actions|actionTypes|payloads)\\.ts$'
/**
 * Stands in the `pathNot` of a rule's `from`, so tests may import across that boundary. The cycle
 * rule has no such exception.
 */
const tests = '\\.test\\.tsx?$'

// The order of `groups` and `areas` decides what is allowed: an entry may not import from the
// entries after it. For `platform`, at index 1, the forbidden folders run from `localStorage` to
// `navigation`, while `types` and `assets` stay open. The last entry has nothing after it, so
// `slice(0, -1)` leaves it out. A rule is named after the first folder of its group but covers the
// whole group. In the rule about features, `$1` is the folder that the `from` pattern captured, so
// a feature may still import its own files.
module.exports = {
  forbidden: [
    {
      name: 'no-cycles',
      severity: 'error',
      from: {},
      to: {circular: true, viaOnly: {dependencyTypesNot: ['type-only']}},
    },
    ...groups.slice(0, -1).map((names, index) => ({
      name: `${names[0]}-imports-only-from-its-left`,
      severity: 'error',
      from: {path: path(names), pathNot: [tests, requestActions]},
      to: {path: path(groups.slice(index + 1).flat()), pathNot: requestActions},
    })),
    ...areas.slice(0, -1).map((area, index) => ({
      name: `${area}-imports-only-from-earlier-areas`,
      severity: 'error',
      from: {path: areaPath([area]), pathNot: tests},
      to: {path: areaPath(areas.slice(index + 1))},
    })),
    {
      name: 'controls-and-loose-widgets-import-no-area',
      severity: 'error',
      from: {path: '^src/components/', pathNot: [tests, areaPath(areas)]},
      to: {path: areaPath(areas)},
    },
    {
      name: 'no-feature-imports-another',
      severity: 'error',
      from: {path: '^src/screens/([^/]+)/', pathNot: tests},
      to: {path: '^src/screens/([^/]+)/', pathNot: '^src/screens/$1/'},
    },
    {
      name: 'the-sandbox-stands-alone',
      severity: 'error',
      from: {path: '^sandbox/', pathNot: tests},
      to: {path: '^src/', pathNot: '^src/(config/endpoints|types/)'},
    },
    {
      name: 'the-app-knows-no-sandbox',
      severity: 'error',
      from: {path: '^src/', pathNot: tests},
      to: {path: '^(sandbox|test|e2e|gallery)/'},
    },
  ],
  options: {
    doNotFollow: {path: 'node_modules'},
    tsPreCompilationDeps: true,
    tsConfig: {fileName: 'tsconfig.json'},
    enhancedResolveOptions: {extensions: ['.ts', '.tsx', '.js', '.mjs']},
  },
}

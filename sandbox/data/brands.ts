/** How a brand's packs look; see sandbox/pictures/label.ts. */
export type Brand = {
  /**
   * First colour of a table row, written there as `#` and six hex digits. The type is a plain
   * string, so the compiler won't notice a malformed colour.
   */
  main: string
  /**
   * Second colour of the row. Both colours are strings, so swapping them compiles; 'Classic' has
   * '#c9252d' as main and '#ffd23f' as accent.
   */
  accent: string
  /**
   * The table's tuple type refers back to this union, so a style added here is accepted in the
   * rows at once and a misspelled one fails to compile.
   */
  lettering: 'plain' | 'light' | 'slanted' | 'capitals'
  /**
   * Chosen independently of the lettering: 'light' occurs with 'oval', 'arch', 'band' and 'clean'.
   */
  label: 'band' | 'oval' | 'clean' | 'ribbon' | 'arch'
}

// biome-ignore format: one brand a line
const table: Record<string, [main: string, accent: string, lettering: Brand['lettering'], label: Brand['label']]> = {
  // food and drinks
  'Classic':       ['#c9252d', '#ffd23f', 'slanted',  'ribbon'],
  'Brindlecup':    ['#4a2c1d', '#e0a458', 'light',    'oval'],
  'Pottersby':     ['#1d6b3f', '#f7e3a1', 'light',    'arch'],
  'Sunnock':       ['#f08a00', '#fff0c2', 'plain',    'oval'],
  'Copperlid':     ['#8c3b1f', '#f5c97a', 'capitals', 'band'],
  'Meadowick':     ['#1f6fb2', '#d9f0ff', 'plain',    'arch'],
  // snacks and candy
  'Crackleford':   ['#d8301f', '#ffd84d', 'slanted',  'ribbon'],
  'Nibbleton':     ['#22498a', '#ffdf7e', 'light',    'oval'],
  'Cocolark':      ['#4b1f33', '#e9b872', 'light',    'band'],
  'Gummaroo':      ['#7b2fa0', '#b8f04a', 'plain',    'oval'],
  'Popperly':      ['#e0452f', '#ffffff', 'capitals', 'arch'],
  // cleaning
  'Glimmerly':     ['#0077b8', '#c8f560', 'slanted',  'ribbon'],
  'Froth & Fold':  ['#3b3fa8', '#ff8fb1', 'plain',    'oval'],
  'Brushwick':     ['#12725f', '#ffcf56', 'capitals', 'band'],
  // household
  'Plumefold':     ['#4f7fc4', '#ffffff', 'light',    'clean'],
  'Tuckaway':      ['#33566b', '#ffb454', 'capitals', 'clean'],
  'Kettlewick':    ['#b03a2e', '#f6e7d0', 'light',    'band'],
  'Emberlane':     ['#6b4a5b', '#f3d7c2', 'light',    'clean'],
  'Driftloom':     ['#5f7d8c', '#e8dccb', 'plain',    'clean'],
  // health and beauty
  'Silkenfern':    ['#2f7d5b', '#f3e9c6', 'light',    'clean'],
  'Balmory':       ['#d2677c', '#fff1e6', 'light',    'arch'],
  'Mintaro':       ['#008f8c', '#ffffff', 'slanted',  'ribbon'],
  'Mendwell':      ['#1556a0', '#e53935', 'capitals', 'band'],
  'Rosquill':      ['#2b2230', '#f2a7bd', 'capitals', 'clean'],
  // pets and baby
  'Waggsby':       ['#c4571b', '#ffe08a', 'plain',    'arch'],
  'Whiskerby':     ['#5a3d8a', '#ffc9de', 'plain',    'oval'],
  'Tinytoft':      ['#3f9bc1', '#ffe7a8', 'plain',    'arch'],
  'Cooberry':      ['#7aa33c', '#ffd9e2', 'plain',    'oval'],
  // toys
  'Snugglekin':    ['#b4527f', '#ffe3b8', 'plain',    'oval'],
  'Zoomaroo':      ['#e23b1a', '#ffe14a', 'slanted',  'ribbon'],
  'Puzzlewick':    ['#2a5ea8', '#ffc23c', 'light',    'band'],
  'Bouncefield':   ['#159a54', '#fff04d', 'slanted',  'ribbon'],
  // seasonal and party
  'Frostabel':     ['#17456b', '#e6c35c', 'light',    'arch'],
  'Harvestine':    ['#a8480f', '#ffdc9a', 'light',    'arch'],
  'Whoopla':       ['#e5277b', '#ffe14a', 'plain',    'oval'],
  'Ribbonry':      ['#8e244d', '#f7dfb0', 'light',    'clean'],
  // electronics
  'Voltano':       ['#15202b', '#3ddc84', 'capitals', 'band'],
  'Hummable':      ['#3a2a8c', '#ff9d5c', 'plain',    'clean'],
  'Lumikin':       ['#222f5b', '#ffcc33', 'capitals', 'band'],
  // clothing, school and outdoors
  'Threadmoor':    ['#39424e', '#e3b23c', 'capitals', 'clean'],
  'Toastytoe':     ['#a3432f', '#ffe8cc', 'plain',    'arch'],
  'Inkadoo':       ['#e46a00', '#1e7fd0', 'plain',    'oval'],
  'Pagebrook':     ['#23604f', '#f2e5c4', 'light',    'clean'],
  'Porchwick':     ['#466b2c', '#ffe5a6', 'light',    'arch'],
}

/**
 * Gives the tuple positions names, so the rows can stay short while readers use fields:
 * `brands['Mintaro'].label` is 'ribbon'. The key is the brand's full name, spaces and signs
 * included, as in 'Froth & Fold', and must match a catalogue row's `brand` exactly. A name without
 * a row yields undefined at run time, which the declared type doesn't show.
 */
export const brands: Record<string, Brand> = Object.fromEntries(
  Object.entries(table).map(([name, [main, accent, lettering, label]]) => [
    name,
    {main, accent, lettering, label},
  ]),
)

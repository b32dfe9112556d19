/*
 * Builds the category data: a main tree of departments with their subcategories, and beside it a
 * list of themed groups. Short tuples are turned into `CategoryData` objects once, when the module
 * loads, and `categories` returns a new outer array around those same objects. The themed groups
 * look their members up among the finished subcategories, so `tree` and `parts` have to be built
 * before `others`. Callers rely on the order of the result: coupons.ts takes its departments from
 * the first element.
 */
import {picture} from './picture'
import type {CategoryData} from './types'

/**
 * The labels document the positions only; the code reads tuples by place, so swapping two strings
 * still compiles. Ids and dimension ids must each be unique across the tree and the themed groups,
 * which data.test.ts checks.
 */
type Row = [id: string, name: string, dimensionId: string]
/** `isCouponMapped` comes before the subcategories. */
type DepartmentRow = [...Row, isCouponMapped: boolean, ...children: Row[]]

// URLs of the web site contain "toys-kx" for "kx-toys".
// biome-ignore format: one department a block
const departments: DepartmentRow[] = [
  ['food', 'Food & Drinks', '1200', true,
    ['drinks', 'Drinks', '1211'], ['coffee-tea', 'Coffee & Tea', '1212'], ['canned', 'Canned & Packaged', '1213'],
    ['breakfast', 'Breakfast', '1214'], ['baking', 'Baking & Spices', '1215'], ['dairy-frozen', 'Dairy & Frozen', '1216']],
  ['snacks', 'Snacks & Candy', '1210', true,
    ['chips', 'Chips & Dips', '1221'], ['cookies', 'Cookies & Crackers', '1222'], ['candy', 'Chocolate & Candy', '1223'],
    ['nuts', 'Nuts & Popcorn', '1224']],
  ['cleaning-supplies', 'Cleaning', '1120', true,
    ['cleaning', 'Cleaners & Dish Care', '1121'], ['laundry', 'Laundry', '1122'], ['cleaning-tools', 'Mops, Brooms & More', '1123']],
  ['household', 'Household', '1100', true,
    ['paper', 'Paper Goods', '1110'], ['storage', 'Storage', '1111'], ['kitchen', 'Kitchen & Dining', '1112'],
    ['decor', 'Candles & Décor', '1113'], ['bed-bath', 'Bed & Bath', '1114']],
  ['beauty', 'Health & Beauty', '1300', true,
    ['hair', 'Hair Care', '1301'], ['skin', 'Bath & Skin Care', '1302'], ['oral', 'Oral Care', '1303'],
    ['medicine', 'Medicine & First Aid', '1304'], ['cosmetics', 'Makeup', '1305']],
  ['pets', 'Pets', '1400', true, ['dog', 'Dogs', '1401'], ['cat', 'Cats', '1402']],
  ['baby', 'Baby', '1450', true, ['diapers', 'Diapers & Wipes', '1451'], ['feeding', 'Feeding & Bath', '1452']],
  ['kx-toys', 'Toys & Games', '1500', true,
    ['plush', 'Plush', '1501'], ['games', 'Games & Puzzles', '1502'], ['vehicles', 'Cars & Building', '1503'],
    ['outdoor-toys', 'Outdoor Play', '1504']],
  ['party', 'Party', '1600', true,
    ['balloons', 'Balloons & Décor', '1601'], ['tableware', 'Party Tableware', '1602'], ['gift-wrap', 'Gift Wrap', '1603']],
  ['seasonal', 'Seasonal', '1650', false,
    ['holiday', 'Winter Holidays', '1651'], ['harvest', 'Harvest', '1652'], ['summer', 'Summer Fun', '1653']],
  ['electronics', 'Electronics', '1700', true,
    ['chargers', 'Chargers & Cables', '1701'], ['audio', 'Audio', '1702'], ['batteries', 'Batteries & Lights', '1703']],
  ['clothing', 'Clothing', '1750', false,
    ['socks', 'Socks & Slippers', '1751'], ['tops', 'Tops & Sleepwear', '1752'], ['accessories', 'Accessories', '1753']],
  ['school', 'School & Office', '1800', false, ['writing', 'Pens & Crafts', '1801'], ['paper-school', 'Notebooks & More', '1802']],
  ['outdoor', 'Outdoor', '1850', false, ['garden', 'Garden', '1851'], ['porch', 'Porch & Yard', '1852']],
]

/**
 * The order and number of names decide the tints: adding or removing one changes the divisor in
 * `categoryTint` and so moves many categories to another colour. For "pets", length 4 plus 115 for
 * "s" is 119, and 119 % 8 = 7 gives "teal". An empty id would give NaN and so undefined.
 */
const grounds = ['amber', 'sky', 'mint', 'rose', 'violet', 'lime', 'peach', 'teal']

/** The background of a category's picture: a colour name in sandbox/pictures/colors.ts. */
export const categoryTint = (id: string) =>
  grounds[(id.length + id.charCodeAt(id.length - 1)) % grounds.length]

/**
 * Reads just the first three places. It can therefore be handed straight to `map`, whose extra
 * index and array arguments are ignored. The picture's file name is the id, so renaming an id also
 * asks for another picture.
 */
const toCategory = ([id, name, dimensionId]: Row): CategoryData => ({
  id,
  name,
  dimensionId,
  image: picture(`categories/${id}.svg`),
})

/**
 * The rest element takes whatever follows the flag, so the flag has to stay in fourth place,
 * before the first subcategory.
 */
const tree = departments.map(([id, name, dimensionId, isCouponMapped, ...children]): CategoryData => {
  // Only departments carry `isCouponMapped`; subcategories, the root and the themed groups leave
  // it undefined.
  const department = {...toCategory([id, name, dimensionId]), isCouponMapped}
  // A department without subcategories gets no `childCategories` key at all, rather than an empty
  // array. Readers therefore default it to an empty list, as `parts` does below.
  return children.length > 0 ? {...department, childCategories: children.map(toCategory)} : department
})

const root: CategoryData = {
  id: 'shop-by-department',
  name: 'Shop by Department',
  dimensionId: '1000',
  image: '',
  childCategories: tree,
}

/**
 * Holds subcategories only, not departments. A themed group that names a department such as
 * "food", or a misspelt id, loses that entry silently, because the lookup in `others` turns a miss
 * into an empty list.
 */
const parts = tree.flatMap(({childCategories = []}) => childCategories)

/** Groups of subcategories from several departments. */
// biome-ignore format: one group a line
const featured: [...Row, ...categoryIds: string[]][] = [
  ['movie-night',  'Movie Night',  '2001', 'nuts', 'chips', 'candy', 'drinks'],
  ['clean-start',  'Clean Start',  '2002', 'cleaning', 'laundry', 'storage'],
  ['cozy-home',    'Cozy Home',    '2003', 'decor', 'bed-bath', 'socks', 'coffee-tea'],
  ['party-time',   'Party Time',   '2004', 'balloons', 'tableware', 'gift-wrap'],
  ['play-time',    'Play Time',    '2005', 'plush', 'games', 'vehicles', 'outdoor-toys'],
  ['new-baby',     'New Baby',     '2006', 'diapers', 'feeding'],
  ['best-friends', 'Best Friends', '2007', 'dog', 'cat'],
  ['on-the-go',    'On the Go',    '2008', 'chargers', 'audio', 'accessories'],
]

/** Categories outside the main tree, such as the featured ones, can only be requested by id. */
const others: CategoryData[] = [
  {
    id: 'featured-categories',
    name: 'Featured',
    dimensionId: '2000',
    image: picture('categories/snacks.svg'),
    childCategories: featured.map(([id, name, dimensionId, ...ids]) => ({
      id,
      name,
      dimensionId,
      image: picture(`categories/${id}.svg`),
      childCategories: ids.flatMap(part => parts.find(category => category.id === part) ?? []),
    })),
  },
]

/** The main tree's root comes first. */
export const categories = (): CategoryData[] => [root, ...others]

import {picture} from './picture'
import type {ProductData} from './types'

const product = (
  number: number,
  name: string,
  brand: string,
  category: string,
  listPrice: number,
  more: Partial<ProductData> = {},
): ProductData => ({
  id: `KX${10000 + number}`,
  name,
  description: `${name}, by ${brand}`,
  longDescription: `${name}. A good buy for every day.`,
  brand,
  upc: `0${49000000000 + number}`,
  categories: [category],
  price: {listPrice},
  stockStatus: 'IN_STOCK',
  images: [{url: picture('products/placeholder.svg'), titleText: name}],
  specifications: [{label: 'Brand', value: brand, order: 1}],
  popularity: 100 - number,
  daysOld: number * 10,
  ...more,
})

const all: ProductData[] = [
  product(1, 'Paper Towels, 6 Rolls', 'Softleaf', 'paper', 6.5, {badges: ['BESTSELLER']}),
  product(2, 'Bath Tissue, 12 Rolls', 'Softleaf', 'paper', 8, {price: {listPrice: 8, salePrice: 6.5}}),
  product(3, 'Dish Soap, 24 oz', 'Brightwell', 'cleaning', 2.25, {stock: {'21749': 'LIMITED_STOCK'}}),
  product(4, 'Glass Cleaner, 32 oz', 'Brightwell', 'cleaning', 3, {stockStatus: 'OUT_OF_STOCK'}),
  product(5, 'Potato Chips, 8 oz', 'Crispwood', 'snacks', 2.5, {snapEligible: true, badges: ['NEW']}),
  product(6, 'Salted Pretzels, 16 oz', 'Crispwood', 'snacks', 3.25, {snapEligible: true}),
  product(7, 'Folding Chair', 'Yardley', 'outdoor', 15, {stockStatus: 'IN_STORE_ONLY', pickup: false}),
]

export const products = (): ProductData[] => all

import {picture} from './picture'
import type {CategoryData} from './types'

const image = picture('categories/placeholder.svg')

const root: CategoryData = {
  id: 'shop-by-department',
  name: 'Shop by Department',
  dimensionId: '1000',
  image: '',
  childCategories: [
    {
      id: 'household',
      name: 'Household',
      dimensionId: '1100',
      image,
      isCouponMapped: true,
      childCategories: [
        {id: 'paper', name: 'Paper Goods', dimensionId: '1110', image},
        {id: 'cleaning', name: 'Cleaning', dimensionId: '1120', image},
      ],
    },
    {
      id: 'food',
      name: 'Food & Drinks',
      dimensionId: '1200',
      image,
      isCouponMapped: true,
      childCategories: [{id: 'snacks', name: 'Snacks', dimensionId: '1210', image}],
    },
    {id: 'outdoor', name: 'Outdoor', dimensionId: '1300', image},
  ],
}

/** All categories outside the main tree are reached by their id only, as the featured one is. */
const others: CategoryData[] = [
  {
    id: 'featured',
    name: 'Featured',
    dimensionId: '2000',
    image,
    childCategories: [{id: 'snacks', name: 'Snacks', dimensionId: '1210', image}],
  },
]

/** The main tree's root comes first. */
export const categories = (): CategoryData[] => [root, ...others]

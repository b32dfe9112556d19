import type {Store} from '@reduxjs/toolkit'
import {membershipsAnswered} from '@/slices/favorite'
import type {StoreState} from '@/slices/reducers'
import type {ProductRecord} from '@/types/product'

const tellsLists = (record: object): record is Required<Pick<ProductRecord, 'id' | 'favorites'>> =>
  'id' in record && 'favorites' in record && Array.isArray(record.favorites)

/** Many responses contain products, at any depth. */
const productsIn = (value: unknown): Required<Pick<ProductRecord, 'id' | 'favorites'>>[] => {
  if (typeof value !== 'object' || value === null) return []
  const inside = Object.values(value).flatMap(productsIn)
  return tellsLists(value) ? [value, ...inside] : inside
}

/**
 * A product may also be removed from a list on the web site or another phone, so a loaded record overrides the state
 * kept from an earlier change, unless the product was changed again after the record was requested.
 */
export const followHearts =
  ({getState, dispatch}: Store<StoreState>) =>
  () => {
    const whenAsked = getState().favoriteReducer.confirmedLists
    return (body: unknown) => {
      const known = getState().favoriteReducer.confirmedLists
      const isOverruled = ({id}: {id: string}) => known[id] !== undefined && known[id] === whenAsked[id]
      if (Object.keys(known).length === 0) return
      const products = productsIn(body).filter(isOverruled)
      if (products.length > 0) dispatch(membershipsAnswered(products))
    }
  }

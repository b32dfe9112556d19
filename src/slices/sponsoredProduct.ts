/*
 * Sets up the state and actions for loading sponsored products, with undefined rather than an
 * empty list as the empty data.
 */
import type {SponsoredProductRecord} from '@/types/product'
import {createApiSlice} from './createApiSlice'

const slice = createApiSlice({
  name: 'sponsoredProduct',
  fields: ['sponsoredLoading', 'sponsoredSuccess', 'sponsoredError', 'sponsoredData'],
  actions: ['sponsoredAPICall', 'sponsoredSuccess', 'sponsoredFailure', 'resetSponsored'],
  emptyData: undefined as SponsoredProductRecord[] | undefined,
})

export const sponsoredReducer = slice.reducer
export const {sponsoredAPICall, sponsoredSuccess, sponsoredFailure, resetSponsored} = slice.actions

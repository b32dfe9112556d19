/*
 * Gathers the navigation calls and params that the tiles and deep links share, so that they open a
 * screen in the same way.
 */
import {readPreferredStore} from '@/localStorage/profile'
import type {Navigation, StoreDetailsParams} from '@/types/routes'
import RouteNames from '@/utils/routeNames'
import {getStoreId} from '@/utils/stores'

export const withBack = {showBack: true}

export const openInbox = (navigation: Navigation) =>
  navigation.navigate(RouteNames.inboxMessageScreen, withBack)

/**
 * A missing store becomes undefined, while the id is passed in either case.
 */
export const myStoreParams = (selectedStoreId: string): StoreDetailsParams => ({
  selectedStore: readPreferredStore() ?? undefined,
  selectedStoreId,
})

/** Opens the default store if the shopper has none. */
export const openMyStore = (navigation: Navigation) =>
  navigation.push(RouteNames.storeDetails, myStoreParams(getStoreId()))

import {hasTestSwitches} from './browserDevice'

export type PageSettings = {origin?: string; brand?: 'KX' | 'ZV'; system?: 'ios' | 'android'}

const query = new URLSearchParams(hasTestSwitches ? window.location.search : '')
const brand = query.get('brand')
const system = query.get('system')

/** Except in a release, a query such as "/?brand=ZV&system=android" opens the app as another brand and system. */
export const pageSettings: PageSettings = {
  origin: window.location.origin,
  brand: brand === 'KX' || brand === 'ZV' ? brand : undefined,
  system: system === 'ios' || system === 'android' ? system : undefined,
}

import {hasTestSwitches} from './browserDevice'

export type PageSettings = {origin?: string; brand?: 'KX' | 'ZV'; system?: 'ios' | 'android'}

const query = new URLSearchParams(hasTestSwitches ? window.location.search : '')
const brand = query.get('brand')
const system = query.get('system')

/** The address "/?brand=ZV&system=android" tries the same page out as another brand and system. */
export const pageSettings: PageSettings = {
  origin: window.location.origin,
  brand: brand === 'KX' || brand === 'ZV' ? brand : undefined,
  system: system === 'ios' || system === 'android' ? system : undefined,
}

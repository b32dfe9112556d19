export type PageSettings = {origin?: string; brand?: 'KX' | 'ZV'; system?: 'ios' | 'android'}

/** Settings from the URL of the web page. A phone has none. */
export const pageSettings: PageSettings = {}

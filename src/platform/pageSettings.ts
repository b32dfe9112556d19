export type PageSettings = {origin?: string; brand?: 'KX' | 'ZV'; system?: 'ios' | 'android'}

/** What the page that holds the app decides; on a phone there is none. */
export const pageSettings: PageSettings = {}

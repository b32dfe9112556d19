import {SERVER} from '../picture'

/** What a tile, banner or button opens. */
export type Link = {ctaURL: string; ctaType: string; iframeUrl?: string}

export const appLink = (path: string): Link => ({ctaURL: `kxshop://${path}`, ctaType: 'deeplink'})

/** Opens in the in-app browser. */
export const webLink = (path: string): Link => ({ctaURL: `${SERVER}/web/${path}`, ctaType: 'webview'})

/** Opens in an iframe screen of the app. */
export const frameLink = (path: string): Link => ({
  ctaURL: 'kxshop://iframe',
  ctaType: 'deeplink',
  iframeUrl: `${SERVER}/web/${path}`,
})

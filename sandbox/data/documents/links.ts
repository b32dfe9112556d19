import {SERVER} from '../picture'

/** What a tile, banner or button opens. */
export type Link = {ctaURL: string; ctaType: string; iframeUrl?: string}

export const appLink = (path: string): Link => ({ctaURL: `kxshop://${path}`, ctaType: 'deeplink'})

/** In the in-app browser. */
export const webLink = (path: string): Link => ({ctaURL: `${SERVER}/web/${path}`, ctaType: 'webview'})

/** In the app's own frame. */
export const frameLink = (path: string): Link => ({
  ctaURL: 'kxshop://iframe',
  ctaType: 'deeplink',
  iframeUrl: `${SERVER}/web/${path}`,
})

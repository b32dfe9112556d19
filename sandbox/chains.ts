import type {IncomingHttpHeaders} from 'node:http'

export type ChainId = 'KX' | 'ZV'

/** `pale` is a ground for `color`; `tint` is the nearest of the pictures' named colours. */
export type Chain = {name: string; color: string; pale: string; tint: string}

export const chains: Record<ChainId, Chain> = {
  KX: {name: 'Kovex', color: '#f55a00', pale: '#ffe1cc', tint: 'orange'},
  ZV: {name: 'Zolvane', color: '#002066', pale: '#dbe4fa', tint: 'navy'},
}

/** No request names its brand, but a browser tells the address of the page that asks. */
export const chainOfPage = ({referer = ''}: IncomingHttpHeaders) =>
  /[?&]brand=(KX|ZV)\b/.exec(referer)?.[1] as ChainId | undefined

/** The start data is Kovex's. Zolvane gets it under its own name, with pictures that end in ".zv.svg". */
export const forZolvane = (text: string) =>
  text
    // Orders and parcels; products keep their ids.
    .replace(/\bKX(?=9\d{4,5}\b|T\d)/g, 'ZV')
    .replace(/\bKovex\b/g, chains.ZV.name)
    .replaceAll(chains.KX.color, chains.ZV.color)
    .replaceAll('logos/kovex', 'logos/zolvane')
    .replace(/\b((?:banners|icons|scenes|weekly-ad)\/[\w-]+)\.(svg|pdf)\b/g, '$1.zv.$2')

/** The order that Zolvane's shoppers know by its own prefix. */
export const kovexOrderId = (orderId: string) => orderId.replace(/^ZV/, 'KX')

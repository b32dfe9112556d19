import type {IncomingHttpHeaders} from 'node:http'

export type ChainId = 'KX' | 'ZV'

/** `pale` is a background for `color`. `tint` is the closest colour name in pictures/colors.ts. */
export type Chain = {name: string; color: string; pale: string; tint: string}

export const chains: Record<ChainId, Chain> = {
  KX: {name: 'Kovex', color: '#f55a00', pale: '#ffe1cc', tint: 'orange'},
  ZV: {name: 'Zolvane', color: '#002066', pale: '#dbe4fa', tint: 'navy'},
}

/** Requests don't contain the brand, but browsers send the page's URL in the `Referer` header. */
export const chainOfPage = ({referer = ''}: IncomingHttpHeaders) =>
  /[?&]brand=(KX|ZV)\b/.exec(referer)?.[1] as ChainId | undefined

/** Where shoppers find their orders. Zolvane's app has no list of them. */
export const ordersHint = 'Tap More, then Your Orders.'
const ordersHintZV = 'Our emails have a link that opens it.'

/** Replaces Kovex's name, colour and pictures in a response with those of Zolvane (".zv.svg"). */
export const forZolvane = (text: string) =>
  text
    // Only the ids of orders and parcels change, not those of products.
    .replace(/\bKX(?=9\d{4,5}\b|T\d)/g, 'ZV')
    .replace(/\bKovex\b/g, chains.ZV.name)
    .replace(ordersHint, ordersHintZV)
    .replaceAll(chains.KX.color, chains.ZV.color)
    .replaceAll('logos/kovex', 'logos/zolvane')
    .replace(/\b((?:banners|coupons|icons|scenes|weekly-ad)\/[\w-]+)\.(svg|pdf)\b/g, '$1.zv.$2')

/** The stored id of an order that Zolvane's shoppers see with the prefix "ZV". */
export const kovexOrderId = (orderId: string) => orderId.replace(/^ZV/, 'KX')

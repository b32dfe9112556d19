import {type Accounts, createAccounts} from './accounts'
import {type Collection, createCollection} from './collection'
import {accounts} from './data/accounts'
import {addresses} from './data/addresses'
import {bannerAds} from './data/bannerAds'
import {categories} from './data/categories'
import {coupons} from './data/coupons'
import {documents} from './data/documents'
import {messages} from './data/messages'
import {orders} from './data/orders'
import {products} from './data/products'
import {publications} from './data/publications'
import {reviews} from './data/reviews'
import {stores} from './data/stores'
import type {
  AddressData,
  BannerAdData,
  CategoryData,
  CouponData,
  MessageData,
  OrderData,
  ProductData,
  PublicationData,
  ReviewData,
  StoreData,
} from './data/types'
import type {PushEvent} from './services/push'

/** A PayPal payment that was started. The app gets the payer's id only from the approval page. */
type Payment = {cartId: string; payerId: string; total: number}

/** A card that is stored at the payment gateway. Orders contain its `identifier`. */
type Instrument = {
  identifier: string
  type: string
  /** Masked. */
  number: string
  month: string
  year: string
  billTo: Record<string, string>
}

/** All data that can change while the server runs. A reset creates it anew. */
export type State = {
  products: Collection<ProductData>
  categories: Collection<CategoryData>
  coupons: Collection<CouponData>
  stores: Collection<StoreData>
  publications: Collection<PublicationData>
  reviews: Collection<ReviewData>
  bannerAds: Collection<BannerAdData>
  addresses: Collection<AddressData>
  messages: Collection<MessageData>
  orders: Collection<OrderData>
  content: Collection<{path: string; content: unknown}>
  accounts: Accounts
  /** Values of the remote configuration that differ from the initial ones. */
  config: Record<string, string | null>
  /** The last verification code sent to each phone number. */
  codes: Map<string, string>
  /** The account whose password a reset code changes: the last one to request a code, initially Ann's. */
  recoveringEmail: string
  payments: Map<string, Payment>
  instruments: Map<string, Instrument>
  /** The time of each order that was placed since the start, oldest first. */
  placedOrders: Map<string, number>
  pushEvents: PushEvent[]
  /** Requests that wait for the next push event. */
  pushListeners: Set<() => void>
}

const idOf = ({id}: {id: string}) => id

export const createState = (): State => ({
  products: createCollection(products, idOf),
  categories: createCollection(categories, idOf),
  coupons: createCollection(coupons, idOf),
  stores: createCollection(stores, store => store.storeId),
  publications: createCollection(publications, idOf),
  reviews: createCollection(reviews, idOf),
  bannerAds: createCollection(bannerAds, idOf),
  addresses: createCollection(addresses, idOf),
  messages: createCollection(messages, idOf),
  orders: createCollection(orders, order => order.orderId),
  content: createCollection(
    () => Object.entries(documents()).map(([path, content]) => ({path, content})),
    document => document.path,
  ),
  accounts: createAccounts(accounts(new Date())),
  config: {},
  codes: new Map(),
  recoveringEmail: 'ann@example.com',
  payments: new Map(),
  instruments: new Map(),
  placedOrders: new Map(),
  pushEvents: [],
  pushListeners: new Set(),
})

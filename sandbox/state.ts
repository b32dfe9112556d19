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

/** A wallet payment that was started; the approval page alone tells the payer's id. */
type Payment = {cartId: string; payerId: string; total: number}

/** A card at the payment gateway; orders name its `identifier`. */
type Instrument = {
  identifier: string
  type: string
  /** Masked. */
  number: string
  month: string
  year: string
  billTo: Record<string, string>
}

/** All that changes while the server runs; a reset makes a new one. */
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
  /** Remote-configuration values that differ from the start values. */
  config: Record<string, string | null>
  /** The last texted code by phone number. */
  codes: Map<string, string>
  /** Whose password the next reset code changes: who asked last, and Ann before anybody did. */
  recoveringEmail: string
  payments: Map<string, Payment>
  instruments: Map<string, Instrument>
  /** When each order was placed since the start, oldest first. */
  placedOrders: Map<string, number>
  pushEvents: PushEvent[]
  /** Calls that wait for the next push event. */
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

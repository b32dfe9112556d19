/*
 * Builds one JSON-RPC message for each shopper event and hands it to a sender that is registered
 * from outside. `sendEventToEpsilon` looks up the event's numbers and permitted details, reads the
 * device's ids and the shopper's profile, and merges them into flat event data. The advertising id
 * and the device id are kept in local storage after the first successful read, and the advertising
 * id is checked against the tracking permission before it is reused. `setEpsilonSender` has to run
 * before the first event, or the payload is dropped without an error.
 */
import {isAppZV} from '@/config/brand'
import {isAndroid} from '@/config/device'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {readProfile} from '@/localStorage/profile'
import {buildSettings} from '@/platform/buildSettings'
import {uuid} from '@/platform/crypto'
import {advertisingId, appSetId, country, vendorId, webUserAgent} from '@/platform/identifiers'
import {log} from '@/platform/log'
import {permissions} from '@/platform/permissions'

/** @public */
export {EPSILON_BASE_URL} from '@/config/configuration'

export const EpsilonEvents = {
  FirstOpen: 'firstOpen',
  AppOpen: 'appOpen',
  SignIn: 'signIn',
  CreateAccount: 'createAccount',
  Department: 'department',
  Category: 'category',
  Subcategory: 'subcategory',
  Product: 'product',
  Store: 'store',
  CoupClip: 'coupClip',
  CoupRedeem: 'coupRedeem',
} as const

export type EpsilonEvent = (typeof EpsilonEvents)[keyof typeof EpsilonEvents]

/**
 * Maps the names callers use to the field names in the event data.
 */
const DETAILS = {
  couponId: 'dtmc_coupon_id',
  productId: 'dtmc_product_id',
  department: 'dtmc_department',
  category: 'dtmc_category',
  subCategory: 'dtmc_sub_category',
} as const

type DetailName = keyof typeof DETAILS

export type EpsilonDetails = {[Name in DetailName]?: string}

/**
 * `details` lists what the event may carry. Other details passed by a caller are ignored.
 */
type EventKind = {form: number; promotion: number; details?: DetailName[]}

// biome-ignore format: one line per kind
const EVENT_KINDS: Record<EpsilonEvent, EventKind> = {
  firstOpen:     {form: 7633, promotion: 750},
  appOpen:       {form: 7632, promotion: 751},
  signIn:        {form: 7632, promotion: 752},
  createAccount: {form: 7633, promotion: 753},
  department:    {form: 7632, promotion: 754, details: ['department']},
  category:      {form: 7632, promotion: 755, details: ['department', 'category']},
  subcategory:   {form: 7632, promotion: 756, details: ['department', 'category', 'subCategory']},
  product:       {form: 7632, promotion: 757, details: ['productId', 'department', 'category', 'subCategory']},
  store:         {form: 7633, promotion: 758},
  coupClip:      {form: 7633, promotion: 760, details: ['couponId']},
  coupRedeem:    {form: 7633, promotion: 760},
}

export type EpsilonEventPayload = {
  id: string
  jsonrpc: '2.0'
  method: 'syncEvent'
  params: {
    appId: string
    version: string
    /**
     * Undefined is allowed because a listed detail that the caller omits still gets its key.
     */
    eventData: Record<string, string | number | null | undefined>
    dtm_event: EpsilonEvent
  }
}

/** One id for all events until the app restarts. */
const runId = uuid()

let sendPayload: ((payload: EpsilonEventPayload) => unknown) | undefined

/** Set when the app starts, because this module can't import the API call. */
export const setEpsilonSender = (sender: (payload: EpsilonEventPayload) => unknown) => {
  sendPayload = sender
}

export const postEventToEpsilonHandler = (payload: EpsilonEventPayload) => {
  sendPayload?.(payload)
}

/** Checks without a prompt. Android always grants the permission, but returns no id if tracking is limited. */
const isTrackingLimited = async () => {
  // Awaiting inside the `try` means that a failure of either call ends in the `catch`.
  try {
    const status = await permissions.tracking.check()
    return status === 'blocked' || (status === 'granted' && (await advertisingId()) === '')
  } catch {
    // A failed check counts as not limited, so `readAdvertisingId` goes on using the stored id.
    return false
  }
}

/**
 * Gives an empty text, not an error, when there is no id, so an event can still be sent.
 */
const readAdvertisingId = async () => {
  const stored = LocalStorage.getItem<string>(StorageKeys.ADVERTISING_ID)
  if (stored) {
    if (!(await isTrackingLimited())) return stored
    // Removed so that later events can't reuse it. They ask the device again.
    LocalStorage.removeItem(StorageKeys.ADVERTISING_ID)
    return ''
  }
  try {
    const id = await advertisingId()
    // An empty id isn't stored, so the next event tries again and picks up an id that has become
    // available.
    if (id) LocalStorage.saveItem(StorageKeys.ADVERTISING_ID, id)
    return id
  } catch (error) {
    log('No advertising id:', error)
    return ''
  }
}

/** The vendor id on iOS, the app set id on Android. */
const readDeviceId = async () => {
  // Unlike the advertising id, a stored device id is returned without any further check.
  const stored = LocalStorage.getItem<string>(StorageKeys.UNIQUE_DEVICE_ID)
  if (stored) return stored
  try {
    const id = await (isAndroid() ? appSetId() : vendorId())
    if (id) LocalStorage.saveItem(StorageKeys.UNIQUE_DEVICE_ID, id)
    return id
  } catch (error) {
    log('No device id:', error)
    // A failure gives null here, but an empty text for the advertising id.
    return null
  }
}

const readDevice = async () => {
  // A failure to read the browser's name must not stop the event, so it becomes an empty text.
  const userAgent = await webUserAgent().catch(() => '')
  // The awaits run one after the other: the device id is read only once the advertising id is
  // settled.
  const [adId, deviceId] = [await readAdvertisingId(), await readDeviceId()]
  return {
    dtm_user_agent: userAgent,
    dtm_country_code: country(),
    ...(isAndroid() ? {google_play_id: adId, google_app_set_id: deviceId} : {idfa: adId, idfv: deviceId}),
  }
}

/**
 * A guest has no profile and gets empty texts, so both fields are present in every event.
 */
const readShopper = () => {
  const profile = readProfile()
  return {dtm_email_hash: profile?.hashedEmail ?? '', dtm_user_id: profile?.cid ?? ''}
}

/** Sends a shopper event to the ad network. Only for Kovex. The result doesn't matter to callers. */
export const sendEventToEpsilon = async (event: EpsilonEvent, details: EpsilonDetails = {}) => {
  // Leaves before any id is read or stored, so these cases don't touch the device or the storage.
  if (isAppZV() || event === EpsilonEvents.CoupRedeem) return
  // For `category` with a department, a category and a coupon id, `names` holds only the first
  // two, and the coupon id is dropped. An event without a list, such as `store`, adds no details.
  const {form, promotion, details: names = []} = EVENT_KINDS[event]
  const {dtm_cid, dtm_cmagic, appId} = buildSettings.adNetwork
  postEventToEpsilonHandler({
    id: runId,
    jsonrpc: '2.0',
    method: 'syncEvent',
    params: {
      appId,
      version: '1.0.1',
      eventData: {
        dtm_cid,
        dtm_cmagic,
        dtmc_tms: '11',
        ...(await readDevice()),
        ...readShopper(),
        dtm_fid: form,
        dtm_promo_id: promotion,
        ...Object.fromEntries(names.map(name => [DETAILS[name], details[name]])),
      },
      dtm_event: event,
    },
  })
}

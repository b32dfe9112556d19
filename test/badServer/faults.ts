import {act} from '@testing-library/react-native'
import axios, {type AxiosRequestConfig} from 'axios'
import {device, setConnected} from '@/platform/__mocks__/device'
import * as reachability from '@/platform/reachability'
import type {PlannedAnswer} from '@/sandbox/control'
import {sandbox} from '../sandbox'

type Fields = Record<string, unknown>

export type Fault = {
  /** Sent instead of the real response. */
  answer?: Partial<PlannedAnswer>
  /** The phone reports that it is offline, so no request is sent. */
  isOffline?: boolean
  /** Changes the body of the real response. */
  spoil?: (body: unknown) => unknown
  /** The screen's main request succeeds, so that the requests that follow it are sent. */
  sparesOwnCall?: boolean
}

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

const mapFields = (record: Fields, change: (value: unknown, name: string) => unknown) =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, change(value, name)]))

const isId = (name: string) => /^(id|productId|itemId|orderId|storeId|favoriteId|cartId|type)$/.test(name)

/** Sets every field at this depth to `null`, except for ids, because a record without an id may be skipped. */
const nullAt =
  (depth: number) =>
  (value: unknown): unknown => {
    if (Array.isArray(value)) return value.map(nullAt(depth))
    if (!isRecord(value)) return value
    return mapFields(value, (field, name) =>
      depth > 1 ? nullAt(depth - 1)(field) : isId(name) ? field : null,
    )
  }

/** The depth alternates: 2, 3 or 4 for the fields of a list's items, 2 or 3 for those of other objects. */
const nullInside = (body: unknown) => {
  const spoilPart = (part: unknown, turn: number) =>
    Array.isArray(part)
      ? part.map((entry, index) => nullAt(1 + (index % 3))(entry))
      : nullAt(1 + (turn % 2))(part)
  let turn = 0
  return isRecord(body) ? mapFields(body, part => spoilPart(part, turn++)) : spoilPart(body, 0)
}

/** Removes all fields except for objects, lists and ids. */
const withoutValues = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(withoutValues)
  return isRecord(value)
    ? mapFields(value, (field, name) =>
        typeof field === 'object' || isId(name) ? withoutValues(field) : undefined,
      )
    : value
}

/** Adds `null` to the start of every list, and an empty object if the list contains objects. */
const withBadEntries = (value: unknown): unknown => {
  if (Array.isArray(value)) return [null, ...(isRecord(value[0]) ? [{}] : []), ...value.map(withBadEntries)]
  return isRecord(value) ? mapFields(value, withBadEntries) : value
}

const page = {status: 200, headers: {'content-type': 'text/html'}, body: '<html>Log in to the Wi-Fi</html>'}

// biome-ignore format: one line per fault
export const faults = {
  'a lost connection':           {answer: {drop: true}},
  'no connection':               {answer: {drop: true}, isOffline: true},
  'a page of HTML':              {answer: page},
  'a 500':                       {answer: {status: 500, body: {errors: [{message: 'Down'}]}}},
  'a 500 for all but its own':   {answer: {status: 500}, sparesOwnCall: true},
  'null fields at the top':      {spoil: nullAt(1)},
  'null fields 2 to 4 deep':     {spoil: nullInside},
  'missing texts and numbers':   {spoil: withoutValues},
  'null and empty list entries': {spoil: withBadEntries},
} satisfies Record<string, Fault>

export type FaultName = keyof typeof faults

/** Content documents arrive as JSON strings. */
export const spoilBody = (body: unknown, spoil: (body: unknown) => unknown) => {
  if (typeof body === 'string') return /^[{[]/.test(body) ? JSON.stringify(spoil(JSON.parse(body))) : body
  return JSON.parse(JSON.stringify(spoil(body)))
}

/** The simulated connection between the app's HTTP client and the sandbox. */
export const line: {fault?: Fault; ownCall?: RegExp; sent: number; open: number} = {sent: 0, open: 0}

const {request} = axios.Axios.prototype

async function sendOverLine(this: unknown, config: AxiosRequestConfig) {
  const path = new URL(config.url ?? '').pathname
  const fault = line.fault?.sparesOwnCall && line.ownCall?.test(path) ? undefined : line.fault
  if (fault?.answer) sandbox.answer({method: config.method?.toUpperCase() ?? 'GET', path, ...fault.answer})
  line.sent++
  line.open++
  try {
    const response = (await request.call(this, config)) as {data: unknown}
    return fault?.spoil ? {...response, data: spoilBody(response.data, fault.spoil)} : response
  } finally {
    line.open--
  }
}

jest.spyOn(axios.Axios.prototype, 'request').mockImplementation(sendOverLine as never)
// Requests to the payment gateway use axios's default client, which is already bound to the original method.
jest.spyOn(axios, 'request').mockImplementation(sendOverLine.bind(axios) as never)

jest.spyOn(reachability, 'getReachability').mockImplementation(async () => {
  if (!device.isConnected) line.sent++
  return device.isConnected
})

export const setFault = (fault?: Fault) => {
  line.fault = fault
  act(() => setConnected(!fault?.isOffline))
}

const pause = () => act(() => new Promise(resolve => setTimeout(resolve, 10)))

/** Resolves when every request has its response and no new one follows. */
export const untilQuiet = async () => {
  let sent: number
  do {
    sent = line.sent
    while (line.open > 0) await pause()
    await pause()
  } while (sent !== line.sent)
}

import {entryOf, type Fields, noContent, ok, Refusal, type Route} from './router'
import {type Push, raisePush} from './services/push'
import {createState} from './state'

export type PlannedAnswer = {
  method: string
  /** Not decoded, and without the query. A "*" at the end matches any rest. */
  path: string
  /** Without it the real response is sent, after the delay. */
  status?: number
  body?: unknown
  headers?: Record<string, string>
  /** Milliseconds. */
  delay?: number
  /** Closes the connection without a response. */
  drop?: boolean
  /** How many requests get this response. Default: 1. */
  times?: number
}

export type LoggedRequest = {
  method: string
  path: string
  query: string
  headers: Record<string, unknown>
  // biome-ignore lint/suspicious/noExplicitAny: a JSON value, or text
  body: any
  /** 0 until the response is sent, or if the connection was closed without one. */
  status: number
  /** Milliseconds since 1970. */
  time: number
}

/** The name of the id field in each collection of plain records. */
const idFields = {
  products: 'id',
  categories: 'id',
  coupons: 'id',
  stores: 'storeId',
  publications: 'id',
  reviews: 'id',
  bannerAds: 'id',
  addresses: 'id',
  messages: 'id',
  orders: 'orderId',
} as const

type RecordsName = keyof typeof idFields
/** "users" and "carts" are found by e-mail address or id, "content" by the document's path. */
export type StateName = RecordsName | 'users' | 'carts' | 'content'

/** Older requests are removed from the log. */
const MOST_LOGGED = 20_000

/** The functions with which tests and developers control the server. */
export const createControl = () => {
  let state = createState()
  let answers: PlannedAnswer[] = []
  let requests: LoggedRequest[] = []

  const patchOne = (name: StateName, id: string, part: unknown) => {
    if (name === 'content') {
      return state.content.patch(id, part === null ? null : {path: id, content: part})
    }
    if (typeof part !== 'object') throw new Refusal(400, `The record ${id} is not an object`)
    if (name === 'users') return state.accounts.patch(id, part)
    if (name === 'carts') return state.accounts.patch(id, {cart: part ?? {items: []}})
    const idField = entryOf(idFields, name)
    if (!idField) throw new Refusal(404, `There is no state ${name}`)
    state[name].patch(id, part && {[idField]: id, ...part})
  }

  return {
    get state() {
      return state
    },
    get requests() {
      return requests
    },
    reset: () => {
      const waiting = [...state.pushListeners]
      state = createState()
      answers = []
      requests = []
      for (const listener of waiting) listener()
    },
    log: (request: LoggedRequest) => {
      requests.push(request)
      if (requests.length > MOST_LOGGED) requests.shift()
    },
    forgetRequests: () => {
      requests = []
    },
    answer: (answer: PlannedAnswer) => {
      if (typeof answer.method !== 'string' || typeof answer.path !== 'string')
        throw new Refusal(400, 'An answer needs a method and a path')
      answers.push({times: 1, ...answer})
    },
    takeAnswer: (method: string, path: string) => {
      const fits = (answer: PlannedAnswer) =>
        answer.method.toUpperCase() === method &&
        (answer.path.endsWith('*') ? path.startsWith(answer.path.slice(0, -1)) : path === answer.path)
      const answer = answers.find(fits)
      if (!answer) return undefined
      answer.times = (answer.times ?? 1) - 1
      if (answer.times <= 0) answers = answers.filter(other => other !== answer)
      return answer
    },
    /** Changes values of the remote configuration. Null removes one. */
    configure: (values: Fields) => {
      for (const [key, value] of Object.entries(values)) {
        state.config[key] = value === null || typeof value === 'string' ? value : JSON.stringify(value)
      }
    },
    /** Merges each record into the one with its id. Null removes it. */
    patch: (name: StateName, records: Fields) => {
      for (const [id, part] of Object.entries(records)) patchOne(name, id, part)
    },
    push: (push: Push) => raisePush(state, push),
  }
}

export type Control = ReturnType<typeof createControl>

const done = (step: () => void) => {
  step()
  return noContent
}

export const controlRoutes = (control: Control): Route[] => [
  ['POST', '/__sandbox/reset', () => done(control.reset)],
  ['POST', '/__sandbox/answers', ({body}) => done(() => control.answer(body as PlannedAnswer))],
  ['GET', '/__sandbox/requests', () => ok(control.requests)],
  ['DELETE', '/__sandbox/requests', () => done(control.forgetRequests)],
  ['PATCH', '/__sandbox/config', ({body}) => done(() => control.configure(body))],
  [
    'PATCH',
    '/__sandbox/state/:name',
    ({params, body}) => done(() => control.patch(params.name as StateName, body)),
  ],
  ['POST', '/__sandbox/push', ({body}) => done(() => control.push(body as Push))],
  ['GET', '/__sandbox/codes', () => ok(Object.fromEntries(control.state.codes))],
]

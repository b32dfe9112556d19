/*
 * Emulates a push service: events and messages are kept in the shared state, and a client reads
 * the events by long polling. `raisePush` accepts a new push, stores a message unless the push has
 * a type, and appends an event through `raise`, which wakes each waiting `readEvents` call. The
 * start route returns the latest event id, and a client then passes the last id it has seen as
 * `after`. The message routes work on the stored messages alone and raise no events.
 */
import {type Handler, noContent, ok, Refusal, type Route} from '../router'
import type {State} from '../state'
import {appFont} from './webFont'
import {escapeHtml} from './webPages'

/** An event of the push service, with a sequential id. */
export type PushEvent = {id: number; type: string; [field: string]: unknown}

const LONGEST_WAIT = 25_000
const kinds = ['received', 'opened', 'channelCreated', 'messageCentre', 'link']

/**
 * Ids continue from the last stored event. An empty list counts as 0, so the first event gets id
 * 1.
 */
const lastNumber = (state: State) => state.pushEvents.at(-1)?.id ?? 0

const raise = (state: State, event: Omit<PushEvent, 'id'>) => {
  state.pushEvents.push({...event, id: lastNumber(state) + 1} as PushEvent)
  // The event is already in the list here, so a woken reader finds it. The loop runs over a copy
  // because the listeners remove themselves from the set while it runs.
  for (const listener of [...state.pushListeners]) listener()
}

const start: Handler = ({body}, state) => {
  if (!body.key || !body.secret) throw new Refusal(401, 'The app key or its secret is missing')
  return ok({ready: true, last: lastNumber(state)})
}

const readEvents: Handler = async ({query, onClose}, state) => {
  const after = Number(query.get('after') ?? 0)
  const news = () => state.pushEvents.filter(event => event.id > after)
  // Waits only if nothing is newer and `after` isn't ahead of the list. If the last id is 3,
  // `after=3` waits, while `after=7` returns at once with no events and `last: 3`, from which the
  // client can continue.
  if (news().length === 0 && after <= lastNumber(state)) {
    await new Promise<void>(resolve => {
      // A new event, the timeout and a closed connection all end the wait through this one
      // function, so neither the timer nor the listener outlives the request.
      const end = () => {
        clearTimeout(timer)
        state.pushListeners.delete(end)
        resolve()
      }
      const timer = setTimeout(end, LONGEST_WAIT)
      state.pushListeners.add(end)
      onClose(end)
    })
  }
  return ok({events: news(), last: lastNumber(state)})
}

const messageOf = (state: State, id: string) => {
  const message = state.messages.get(id)
  if (!message) throw new Refusal(404, 'There is no such message')
  return message
}

const listMessages: Handler = (_, state) => {
  const newestFirst = [...state.messages.all()].sort((one, other) => other.sentAt.localeCompare(one.sentAt))
  return ok({
    messages: newestFirst.map(({id, title, text, sentAt, isRead}) => ({
      id,
      title,
      text,
      date: sentAt,
      sentDate: Date.parse(sentAt),
      isRead,
    })),
  })
}

/**
 * Escapes the title but inserts `html` as it is, so the texts within it have to be escaped
 * beforehand, as `raisePush` does for its default markup.
 */
const page = (title: string, html: string) => `<!doctype html>
<html lang="en"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeHtml(title)}</title><style>${appFont}
body {line-height: 1.5; margin: 0; padding: 20px; color: #363230; background: #fff}
h1 {font-size: 22px; line-height: 1.25} img {max-width: 100%; height: auto; border-radius: 8px} a {color: #0041cc}
</style></head><body>${html}</body></html>`

/** An event with a `type`, or a new message, which also causes a "received" event. */
export type Push = {type?: string; title?: string; [field: string]: unknown}

export const raisePush = (state: State, push: Push) => {
  const {type, title, text = ''} = push
  if (type) {
    if (!kinds.includes(type)) throw new Refusal(400, `An event is one of ${kinds.join(', ')}`)
    return raise(state, {...push, type})
  }
  if (!title) throw new Refusal(400, 'A push needs a type, or the title of a message')
  // A push that repeats an id updates the message stored under it and still raises a new event.
  const id = String(push.id ?? `m${Date.now()}`)
  const message = {
    text,
    html: `<h1>${escapeHtml(String(title))}</h1><p>${escapeHtml(String(text))}</p>`,
    isRead: false,
    sentAt: new Date().toISOString(),
  }
  // Fields of the push replace the defaults, for example its own `sentAt`. The `id` comes last so
  // that the stored one is text even if the push has a number.
  state.messages.patch(id, {...message, ...push, id})
  raise(state, {type: 'received', notification: {title, alert: text, notificationId: id}})
}

export const pushRoutes: Route[] = [
  ['POST', '/__vendor/push/start', start],
  ['GET', '/__vendor/push/events', readEvents],
  ['PUT', '/__vendor/push/user-notifications', () => noContent],
  ['PUT', '/__vendor/push/contact', () => noContent],
  ['GET', '/__vendor/push/messages', listMessages],
  [
    'POST',
    '/__vendor/push/messages/:id/read',
    ({params}, state) => {
      // Called for its 404. It has to come before the patch, since `raisePush` creates messages
      // with the same `patch` method.
      messageOf(state, params.id)
      state.messages.patch(params.id, {isRead: true})
      return noContent
    },
  ],
  [
    'DELETE',
    '/__vendor/push/messages/:id',
    ({params}, state) => {
      messageOf(state, params.id)
      state.messages.patch(params.id, null)
      return noContent
    },
  ],
  [
    'GET',
    '/__vendor/push/messages/:id/content',
    ({params}, state) => {
      const {title, html} = messageOf(state, params.id)
      return {status: 200, body: page(title, html), headers: {'content-type': 'text/html; charset=utf-8'}}
    },
  ],
]

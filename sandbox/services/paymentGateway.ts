/*
 * Plays the payment gateway for the sandbox: it checks the signature of a request, turns card
 * details into a stored payment instrument, and hands that instrument out again by its id. Both
 * handlers call checkSignature before they look at anything else, so a wrongly signed request gets
 * a 401 whatever it asks for. Tokenising writes to state.instruments and the lookup reads from
 * there, so an id must come from an earlier successful POST. Faults of the request are thrown as a
 * Refusal, while an unusable card is a normal 201 answer whose body tells the reason.
 */
import {createHash, createHmac, randomUUID} from 'node:crypto'
import {type Call, type Handler, Refusal, type Route} from '../router'

/** The merchant's account at the gateway. The app gets it from the remote configuration. */
export const gateway = {
  host: 'payments.localhost',
  merchantId: 'kovex_sandbox',
  keyId: '5a1d9c1e-0000-4000-8000-000000000001',
  secret: Buffer.from('a secret of the sandbox only').toString('base64'),
  paymentsPath: '/pts/v2/payments',
  instrumentsPath: '/tms/v1/paymentinstruments/',
}

/**
 * The routes carry this prefix, but the signed request target doesn't: checkSignature cuts it off
 * the path before it builds the text to sign.
 */
const prefix = '/__vendor/payment-gateway'
/** This card is valid, and always declined. */
const DECLINED_CARD = '4000000000000002'

const refuse = (status: number, message: string) => new Refusal(status, message, {errors: {message}})

/**
 * Turns `keyid="a", algorithm="b"` into {keyid: 'a', algorithm: 'b'}. Parts without double quotes
 * are skipped, and the last one of a repeated name wins.
 */
const readSignature = (text: string) =>
  Object.fromEntries([...text.matchAll(/(\w+)="([^"]*)"/g)].map(([, name, value]) => [name, value]))

/** Browsers can't set the headers "Host" and "Date", so these are sent under other names. */
const checkSignature = ({method, path, headers, text}: Call) => {
  // A missing header becomes an empty string, so it fails the comparisons below instead of
  // throwing here.
  const lines: Record<string, string> = {
    host: String(headers['x-gateway-host'] ?? ''),
    date: String(headers['x-gateway-date'] ?? ''),
    '(request-target)': `${method.toLowerCase()} ${path.slice(prefix.length)}`,
    digest: String(headers.digest ?? ''),
    'v-c-merchant-id': String(headers['v-c-merchant-id'] ?? ''),
  }
  const isPost = method === 'POST'
  // The order matters twice: it is the order of the signed lines, and the "headers" part of the
  // signature must list the same names in the same order. Only a POST has a digest line.
  const names = ['host', 'date', '(request-target)', ...(isPost ? ['digest'] : []), 'v-c-merchant-id']
  const signed = names.map(name => `${name}: ${lines[name]}`).join('\n')
  // The secret is kept as base64, and the key is the decoded bytes, not the text.
  const expected = createHmac('sha256', Buffer.from(gateway.secret, 'base64')).update(signed).digest('base64')
  const given = readSignature(String(headers.signature ?? ''))
  const digest = `SHA-256=${createHash('sha256').update(text).digest('base64')}`

  // The date must be written just as toUTCString does it, like "Thu, 01 Jan 2026 00:00:00 GMT". A
  // missing date gives "Invalid Date", which differs from the empty string.
  const isDated = new Date(lines.date).toUTCString() === lines.date
  const isKnown = lines.host === gateway.host && lines['v-c-merchant-id'] === gateway.merchantId
  const isSigned =
    given.keyid === gateway.keyId &&
    given.algorithm === 'HmacSHA256' &&
    given.headers === names.join(' ') &&
    given.signature === expected
  if (!isDated || !isKnown || !isSigned || (isPost && lines.digest !== digest)) {
    throw refuse(401, 'Authentication failed')
  }
}

/**
 * Goes by the first digits and the length, so a number with spaces or hyphens has no type.
 */
const typeOf = (number: string) => {
  if (/^4\d{15}$/.test(number)) return 'visa'
  if (/^(5[1-5]|2[2-7])\d{14}$/.test(number)) return 'mastercard'
  if (/^3[47]\d{13}$/.test(number)) return 'american express'
  if (/^6\d{15}$/.test(number)) return 'discover'
  return undefined
}

/**
 * The Luhn check: from the right, every second digit is doubled, less 9 if that exceeds 9. For
 * 4000000000000002 the 4 counts as 8, and 8 + 2 = 10 passes, so the declined card gets as far as
 * its own test.
 */
const passesCheckDigit = (number: string) => {
  const digits = [...number].reverse().map(Number)
  const sum = digits.reduce((total, digit, index) => {
    const value = index % 2 === 1 ? digit * 2 : digit
    return total + (value > 9 ? value - 9 : value)
  }, 0)
  return sum % 10 === 0
}

/**
 * Months count from 0 in Date.UTC, so the card's month, counted from 1, gives the start of the
 * next one: '12' and '26' become 1 January 2027. The card thus stays valid through its last month,
 * in UTC.
 */
const isPast = (month: string, year: string) => Date.UTC(2000 + Number(year), Number(month)) <= Date.now()

const tokenise: Handler = (call, state) => {
  checkSignature(call)
  const {processingInformation, paymentInformation, orderInformation} = call.body
  const card = paymentInformation?.card ?? {}
  const fields = [card.number, card.expirationMonth, card.expirationYear, card.securityCode]
  const [number, expirationMonth, expirationYear, securityCode] = fields.map(value => String(value ?? ''))
  const billTo = orderInformation?.billTo ?? {}
  const actions = processingInformation?.actionList ?? []
  // Only a token for a zero amount is served, and the amount must be the text '0'.
  const asksForToken =
    actions.includes('TOKEN_CREATE') && orderInformation?.amountDetails?.totalAmount === '0'
  if (!asksForToken || !billTo.lastName || !billTo.postalCode)
    throw refuse(400, 'The request is not complete')

  const reject = (status: string, message: string) => ({
    status: 201,
    body: {status, errorInformation: {message}},
  })
  // The first failing check decides the answer. The always declined card therefore gets the bank's
  // message only with a date to come and a code of three digits.
  const type = typeOf(number)
  if (!type || !passesCheckDigit(number)) return reject('INVALID_REQUEST', 'The card number is not valid.')
  if (isPast(expirationMonth, expirationYear)) return reject('DECLINED', 'The card has expired.')
  if (securityCode.length !== (type === 'american express' ? 4 : 3)) {
    return reject('DECLINED', 'The security code is not valid.')
  }
  if (number === DECLINED_CARD) return reject('DECLINED', 'The card was declined by the bank.')

  const id = randomUUID().replaceAll('-', '').toUpperCase()
  // Only the masked number is kept, 4111111111111111 as 411111XXXXXX1111, and the security code
  // isn't stored at all. The year '27' becomes '2027'.
  state.instruments.set(id, {
    identifier: `7${id.slice(1)}`,
    type,
    number: `${number.slice(0, 6)}XXXXXX${number.slice(-4)}`,
    month: expirationMonth,
    year: `20${expirationYear}`,
    billTo,
  })
  return {status: 201, body: {status: 'AUTHORIZED', tokenInformation: {paymentInstrument: {id}}}}
}

const getInstrument: Handler = (call, state) => {
  checkSignature(call)
  const instrument = state.instruments.get(call.params.id)
  if (!instrument) throw refuse(404, 'Token not found')
  const {identifier, type, number, month, year, billTo} = instrument
  return {
    status: 200,
    body: {
      id: call.params.id,
      card: {expirationMonth: month, expirationYear: year, type},
      billTo,
      _embedded: {instrumentIdentifier: {id: identifier, card: {number}}},
    },
  }
}

export const paymentGatewayRoutes: Route[] = [
  ['POST', `${prefix}${gateway.paymentsPath}`, tokenise],
  ['GET', `${prefix}${gateway.instrumentsPath}:id`, getInstrument],
]

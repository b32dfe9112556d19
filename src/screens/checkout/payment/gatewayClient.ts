/*
 * Builds, signs and sends two requests to the payment gateway: a POST that turns a card into
 * tokens, and a GET that reads a payment instrument back. The preparation has to run first,
 * because host, path and keys come from the active remote configuration. They are read once per
 * request, so the signed host and path are also the ones that are called. Both requests end in the
 * same helper, which reduces the answer to a success flag and a body.
 */
import {fromBase64, hmacSha256, requireCiphers, sha256, toBase64, toUtf8} from '@/platform/crypto'
import {askGateway} from '@/platform/gateway'
import type {GatewayRequest} from '@/platform/gatewayRequest'
import {remoteConfig} from '@/platform/remoteConfig'
import type {CardAndBilling, PaymentInstrumentResponse, TokenisationResponse} from '@/types/payment'

const SETTINGS_EXPIRY_SECONDS = 10

/** Call it before each request. Rejects if the settings or the code for signing can't be loaded. */
export const prepareGateway = async () => {
  // Activation waits for the fetch, so that the settings read afterwards can come from it. If
  // either promise rejects, nothing is activated.
  await Promise.all([remoteConfig.fetch(SETTINGS_EXPIRY_SECONDS), requireCiphers()])
  await remoteConfig.fetchAndActivate()
}

/** Read from the active remote configuration, because its copy in the local storage contains no secrets. */
const getRemoteConfigValues = (instrumentId?: string) => ({
  cyberSourceApiURL: remoteConfig.getText('CyberSourceApiURL'),
  cyberSourceMerchantID: remoteConfig.getText('CyberSourceMerchantID'),
  cyberSourceMerchantKeyID: remoteConfig.getText('CyberSourceMerchantKeyID'),
  cyberSourceMerchantSecretKey: remoteConfig.getText('CyberSourceMerchantSecretKey'),
  cyberSourceApiEndPoints: instrumentId
    ? remoteConfig.getText('PAYMENT_INSTRUMENTS_END_POINTS') + encodeURIComponent(instrumentId)
    : remoteConfig.getText('PROCESS_PAYMENT_END_POINTS'),
})

type CyberSourceConfig = ReturnType<typeof getRemoteConfigValues>

/**
 * The total is zero, and the action list asks for tokens. Both address lines share one field: "1
 * Main St" and "Apt 2" become "1 Main St Apt 2".
 */
const getCyberSourceRequestPayload = ({cardDetails, billingAddressDetails: billing}: CardAndBilling) => {
  const {number, expirationMonth, expirationYear, securityCode} = cardDetails
  return JSON.stringify({
    processingInformation: {
      actionList: ['DECISION_SKIP', 'TOKEN_CREATE'],
      actionTokenTypes: ['customer', 'paymentInstrument', 'shippingAddress'],
    },
    paymentInformation: {card: {number, expirationMonth, expirationYear, securityCode}},
    orderInformation: {
      amountDetails: {totalAmount: '0', currency: 'USD'},
      billTo: {
        firstName: billing.firstName,
        lastName: billing.lastName,
        address1: `${billing.address1} ${billing.address2}`,
        locality: billing.city,
        administrativeArea: billing.state,
        postalCode: billing.zipCode,
        country: 'US',
        email: billing.email,
        phoneNumber: billing.phoneNumber,
      },
    },
  })
}

const generateHeaderDigest = async (text: string) => toBase64(await sha256(toUtf8(text)))

/** Only a POST has a digest. */
const getHttpSignature = async (settings: CyberSourceConfig, date: string, digest?: string) => {
  // This order is used twice, for the signed text and for the names in the headers parameter, and
  // the two must agree. A POST lists host, date, (request-target), digest and v-c-merchant-id; a
  // GET lists the same without digest.
  const lines = [
    ['host', settings.cyberSourceApiURL],
    ['date', date],
    ['(request-target)', `${digest ? 'post' : 'get'} ${settings.cyberSourceApiEndPoints}`],
    ...(digest ? [['digest', digest]] : []),
    ['v-c-merchant-id', settings.cyberSourceMerchantID],
  ]
  const signed = lines.map(([name, value]) => `${name}: ${value}`).join('\n')
  // The secret key is held as base64 text, so it is decoded to bytes before it keys the HMAC.
  const mac = await hmacSha256(fromBase64(settings.cyberSourceMerchantSecretKey), toUtf8(signed))
  return [
    `keyid="${settings.cyberSourceMerchantKeyID}"`,
    'algorithm="HmacSHA256"',
    `headers="${lines.map(([name]) => name).join(' ')}"`,
    `signature="${toBase64(mac)}"`,
  ].join(', ')
}

/**
 * A status of 201 counts as success, 302 and 404 don't. A null or undefined body becomes an empty
 * object, so callers can read its fields without a check.
 */
const ask = async <Body>(settings: CyberSourceConfig, request: Omit<GatewayRequest, 'host' | 'path'>) => {
  const {cyberSourceApiURL: host, cyberSourceApiEndPoints: path} = settings
  const {status, data} = await askGateway({...request, host, path})
  return {isSuccess: status >= 200 && status < 300, data: (data ?? {}) as Body}
}

/** Resolves with any HTTP status. Rejects only without a response. */
export const tokeniseCard = async (cardAndBilling: CardAndBilling) => {
  // The body is serialised once, because the digest must cover exactly the text that is sent. The
  // signed date must likewise equal the one in the Date header.
  const settings = getRemoteConfigValues()
  const body = getCyberSourceRequestPayload(cardAndBilling)
  const digest = `SHA-256=${await generateHeaderDigest(body)}`
  const date = new Date().toUTCString()
  const headers = {
    Digest: digest,
    'v-c-merchant-id': settings.cyberSourceMerchantID,
    Date: date,
    Host: settings.cyberSourceApiURL,
    Signature: await getHttpSignature(settings, date, digest),
    'Content-Type': 'application/json',
  }
  return ask<TokenisationResponse>(settings, {method: 'POST', headers, body})
}

/** Resolves with any HTTP status. Rejects only without a response. */
export const fetchInstrument = async (instrumentId: string) => {
  // The ID becomes part of the path, and so of the signed request target.
  const settings = getRemoteConfigValues(instrumentId)
  const date = new Date().toUTCString()
  const headers = {
    'Content-Type': 'application/json',
    Host: settings.cyberSourceApiURL,
    Date: date,
    Signature: await getHttpSignature(settings, date),
    'v-c-merchant-id': settings.cyberSourceMerchantID,
  }
  return ask<PaymentInstrumentResponse>(settings, {method: 'GET', headers})
}

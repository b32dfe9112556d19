import axios, {type InternalAxiosRequestConfig} from 'axios'
import {getApiKeyValue} from '@/config/configuration'
import {getUserAgent} from '@/config/userAgent'
import {uuid} from '@/platform/crypto'
import {isBrowser} from '@/platform/system'
import {getStoreId} from '@/utils/stores'

export type Headers = Record<string, string | null | undefined>
export type RequestConfig = {headers?: Headers}

// The services use tokens, not an XSRF cookie. Looking for one would delay each request until after the next paint.
const client = axios.create({timeout: 10_000, withXSRFToken: false})

const userAgent = getUserAgent()

/** The caller's headers override the standard ones. Headers without a value aren't sent. */
const withStandardHeaders = (config?: RequestConfig) => ({
  headers: {
    // A browser sends its own and doesn't allow another.
    'User-Agent': isBrowser ? undefined : userAgent,
    'x-api-key': getApiKeyValue(),
    storeId: getStoreId(),
    requestId: uuid(),
    ...config?.headers,
  },
})

export const httpGet = (url: string, config?: RequestConfig) => client.get(url, withStandardHeaders(config))
export const httpPost = (url: string, body: object = {}, config?: RequestConfig) =>
  client.post(url, body, withStandardHeaders(config))
export const httpPut = (url: string, body: object = {}, config?: RequestConfig) =>
  client.put(url, body, withStandardHeaders(config))
export const httpDelete = (url: string, config?: RequestConfig) =>
  client.delete(url, withStandardHeaders(config))
/** Sends a request again. */
export const httpRepeat = (config: InternalAxiosRequestConfig, token: string) =>
  client.request({...config, headers: {...config.headers, token}})
export const httpPatch = (url: string, config?: RequestConfig) =>
  client.patch(url, undefined, withStandardHeaders(config))

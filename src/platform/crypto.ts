import {loadCode} from './loadCode'
import {randomBytes} from './random'

export {randomBytes}

const importCiphers = () => import('./ciphers')

/**
 * Loads the code of the ciphers, which the app doesn't need to start. Rejects if it can't be loaded. Call this before a
 * sign-in, because the new tokens can't be stored without it.
 */
export const requireCiphers = () => loadCode(importCiphers)

/** A 256-bit key by PBKDF2 with HMAC-SHA-256. */
export const deriveKey = async (password: string, salt: string, rounds: number): Promise<Uint8Array> =>
  (await requireCiphers()).deriveKey(password, salt, rounds)

export const encryptAesCbc = async (
  key: Uint8Array,
  iv: Uint8Array,
  bytes: Uint8Array,
): Promise<Uint8Array> => (await requireCiphers()).encryptAesCbc(key, iv, bytes)

/** Rejects when the bytes were not encrypted with this key. */
export const decryptAesCbc = async (
  key: Uint8Array,
  iv: Uint8Array,
  bytes: Uint8Array,
): Promise<Uint8Array> => (await requireCiphers()).decryptAesCbc(key, iv, bytes)

export const sha256 = async (bytes: Uint8Array): Promise<Uint8Array> => (await requireCiphers()).sha256(bytes)

export const hmacSha256 = async (key: Uint8Array, bytes: Uint8Array): Promise<Uint8Array> =>
  (await requireCiphers()).hmacSha256(key, bytes)

/** A version-4 UUID. */
export const uuid = (): string => {
  const bytes = randomBytes(16)
  bytes[6] = (bytes[6] & 0x0f) | 0x40
  bytes[8] = (bytes[8] & 0x3f) | 0x80
  const hex = Array.from(bytes, byte => byte.toString(16).padStart(2, '0')).join('')
  return hex.replace(/^(.{8})(.{4})(.{4})(.{4})(.{12})$/, '$1-$2-$3-$4-$5')
}

export const toBase64 = (bytes: Uint8Array): string =>
  btoa(Array.from(bytes, byte => String.fromCharCode(byte)).join(''))

/** Throws for a text that is not Base64. */
export const fromBase64 = (text: string): Uint8Array =>
  Uint8Array.from(atob(text), character => character.charCodeAt(0))

export const toUtf8 = (text: string): Uint8Array => new TextEncoder().encode(text)

/** Throws for bytes that are not UTF-8. */
export const fromUtf8 = (bytes: Uint8Array): string =>
  new TextDecoder('utf-8', {fatal: true, ignoreBOM: true}).decode(bytes)

import {cbc} from '@noble/ciphers/aes.js'
import {hmac} from '@noble/hashes/hmac.js'
import {pbkdf2Async} from '@noble/hashes/pbkdf2.js'
import {sha256 as hash} from '@noble/hashes/sha2.js'
import {randomBytes} from './random'

export {randomBytes}

/** A 256-bit key by PBKDF2 with HMAC-SHA-256. */
export const deriveKey = (password: string, salt: string, rounds: number): Promise<Uint8Array> =>
  pbkdf2Async(hash, password, salt, {c: rounds, dkLen: 32})

export const encryptAesCbc = (key: Uint8Array, iv: Uint8Array, bytes: Uint8Array): Uint8Array =>
  cbc(key, iv).encrypt(bytes)

/** Throws when the bytes were not encrypted with this key. */
export const decryptAesCbc = (key: Uint8Array, iv: Uint8Array, bytes: Uint8Array): Uint8Array =>
  cbc(key, iv).decrypt(bytes)

export const sha256 = (bytes: Uint8Array): Uint8Array => hash(bytes)

export const hmacSha256 = (key: Uint8Array, bytes: Uint8Array): Uint8Array => hmac(hash, key, bytes)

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

/*
 * Binds the noble libraries to the few operations that `crypto.ts` offers. That file loads this
 * one by a dynamic import, so a static import elsewhere would pull the ciphers into the start.
 */
import {cbc} from '@noble/ciphers/aes.js'
import {hmac} from '@noble/hashes/hmac.js'
import {pbkdf2Async} from '@noble/hashes/pbkdf2.js'
import {sha256 as hash} from '@noble/hashes/sha2.js'

export const deriveKey = (password: string, salt: string, rounds: number): Promise<Uint8Array> =>
  pbkdf2Async(hash, password, salt, {c: rounds, dkLen: 32})

/**
 * CBC pads to whole 16-byte blocks, so 16 bytes become 32.
 */
export const encryptAesCbc = (key: Uint8Array, iv: Uint8Array, bytes: Uint8Array): Uint8Array =>
  cbc(key, iv).encrypt(bytes)

export const decryptAesCbc = (key: Uint8Array, iv: Uint8Array, bytes: Uint8Array): Uint8Array =>
  cbc(key, iv).decrypt(bytes)

export const sha256 = (bytes: Uint8Array): Uint8Array => hash(bytes)

export const hmacSha256 = (key: Uint8Array, bytes: Uint8Array): Uint8Array => hmac(hash, key, bytes)

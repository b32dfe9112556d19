import {buildSettings} from '@/platform/buildSettings'
import {
  decryptAesCbc,
  deriveKey,
  encryptAesCbc,
  fromBase64,
  fromUtf8,
  randomBytes,
  toBase64,
  toUtf8,
} from '@/platform/crypto'
import {log} from '@/platform/log'
import {secureStore} from '@/platform/secureStore'

type SecureRecord = {cipher: string; iv: string}

// A parser's error message quotes the text, which contains tokens, so only the error's name is logged.
const nameOf = (error: unknown) => (error instanceof Error ? error.name : 'Unknown error')

/** Logs the error of a promise that isn't awaited. */
export const logFailure = (label: string) => (error: unknown) => log(label, nameOf(error))

/** Retries a step that fails. Rejects with the error of the last try. */
export const withTries = async <T>(tries: number, step: () => Promise<T>): Promise<T> => {
  try {
    return await step()
  } catch (error) {
    if (tries === 1) throw error
    return withTries(tries - 1, step)
  }
}

// Cached, because deriving a key takes about a frame on a phone, and most requests read the record first.
const recordKeys = new Map<string, Uint8Array>()

const deriveRecordKey = async (name: string) => {
  const key = recordKeys.get(name) ?? (await deriveKey(name, buildSettings.credentialDerivationValue, 500))
  recordKeys.set(name, key)
  return key
}

const encrypt = async (name: string, text: string): Promise<SecureRecord> => {
  const key = await deriveRecordKey(name)
  const iv = randomBytes(16)
  return {cipher: toBase64(await encryptAesCbc(key, iv, toUtf8(text))), iv: toBase64(iv)}
}

const decrypt = async <T>(key: Uint8Array, {cipher, iv}: SecureRecord): Promise<T | null> => {
  try {
    return JSON.parse(fromUtf8(await decryptAesCbc(key, fromBase64(iv), fromBase64(cipher))))
  } catch (error) {
    log('Decryption failed:', nameOf(error))
    return null
  }
}

// Only call `readRecord` and `writeRecord` inside `inCredentialQueue`.

export const writeRecord = async (name: string, record: object) => {
  try {
    const text = JSON.stringify(record)
    if (text === undefined) throw new TypeError('No record')
    await secureStore.set(name, JSON.stringify(await encrypt(name, text)))
  } catch (error) {
    log('Error saving credentials:', nameOf(error))
    throw new Error(`Failed to save token ${name} to encrypted storage`)
  }
}

export const readRecord = async <T>(name: string): Promise<T | null | undefined> => {
  try {
    const text = await secureStore.get(name)
    if (!text) return null
    const stored = JSON.parse(text)
    if (!stored) return undefined
    // Older versions of the app stored the record unencrypted.
    if (stored.cipher === undefined) return stored
    if (!stored.cipher && !stored.iv) return undefined
    return await decrypt<T>(await deriveRecordKey(name), stored)
  } catch (error) {
    log('Error during decryption:', nameOf(error))
    throw new Error(`Failed to get token ${name} from encrypted storage`)
  }
}

const deleting = async (step: () => Promise<void>) => {
  try {
    await step()
  } catch (error) {
    log('Error deleting credentials:', nameOf(error))
    throw new Error('Failed to delete from encrypted storage')
  }
}

export const clearRecords = () => deleting(() => secureStore.clear())

let lastTask: Promise<unknown> = Promise.resolve()

/**
 * Runs the tasks one after the other, so that none overwrites another's changes with older data. Tasks must not call
 * the four functions below, because they would wait for themselves.
 */
export const inCredentialQueue = <T>(task: () => Promise<T>): Promise<T> => {
  const result = lastTask.then(task)
  lastTask = result.catch(() => undefined)
  return result
}

export const saveCredentials = (name: string, record: object) =>
  inCredentialQueue(() => writeRecord(name, record))

export const getCredentials = <T>(name: string) => inCredentialQueue(() => readRecord<T>(name))

export const removeCredentials = (name: string) =>
  inCredentialQueue(() => deleting(() => secureStore.remove(name)))

export const clearSecureCredentials = () => inCredentialQueue(clearRecords)

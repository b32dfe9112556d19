/*
 * Runs the credential functions against a fake device whose `secrets` map exposes the stored text.
 * The tests compare that text, replace it with older or broken values, and read it back through
 * the same queue that the app uses. A check after each test covers what was logged on the way.
 */
import {device, resetDevice} from '@/platform/__mocks__/device'
import {secureStore} from '@/platform/secureStore'
import {clearSecureCredentials, getCredentials, removeCredentials, saveCredentials} from './credentials'

const name = 'userCredentials'
/**
 * The password has characters of two and four bytes, so the round trip also covers the UTF-8
 * conversion.
 */
const record = {accessToken: 'secret-access', usr_pswd: 'pässwörd 🔑'}

let log: jest.SpyInstance
beforeEach(() => {
  resetDevice()
  log = jest.spyOn(console, 'log').mockImplementation()
})
afterEach(() => {
  // Token, broken text and mocked error all contain this word, so logging any of them fails the
  // test.
  expect(JSON.stringify(log.mock.calls)).not.toContain('secret')
  jest.restoreAllMocks()
})

it('encrypts each save anew and reads it back', async () => {
  await saveCredentials(name, record)
  const first = device.secrets.get(name)!
  await saveCredentials(name, record)
  const second = device.secrets.get(name)!

  expect(first).not.toContain('secret')
  expect(JSON.parse(second).iv).not.toBe(JSON.parse(first).iv)
  expect(JSON.parse(second).cipher).not.toBe(JSON.parse(first).cipher)
  expect(await getCredentials(name)).toEqual(record)
  // Each record carries its own IV, so the earlier text still decrypts after a later save.
  device.secrets.set(name, first)
  expect(await getCredentials(name)).toEqual(record)
})

// Null means nothing stored or a failed decryption, undefined an empty record. The last row has
// valid AES lengths, two blocks and a 16-byte IV, so it gets as far as decrypting.
it.each([
  ['nothing', undefined, null],
  ['a record from before the encryption', '{"cid":"7"}', {cid: '7'}],
  ['an empty value', 'null', undefined],
  ['an empty cipher', '{"cipher":"","iv":""}', undefined],
  ['a cipher that is no Base64', '{"cipher":"?","iv":"?"}', null],
  ['a cipher of another key', `{"cipher":"${btoa('x'.repeat(32))}","iv":"${btoa('y'.repeat(16))}"}`, null],
])('reads %s', async (_, stored, expected) => {
  if (stored) device.secrets.set(name, stored)
  expect(await getCredentials(name)).toEqual(expected)
})

it('fails with its own messages and goes on with the next operation', async () => {
  await saveCredentials(name, record)
  const saved = device.secrets.get(name)
  // `JSON.stringify(undefined)` gives undefined, which is refused before the write, so the earlier
  // record survives.
  await expect(saveCredentials(name, undefined as never)).rejects.toThrow(
    'Failed to save token userCredentials to encrypted storage',
  )
  expect(device.secrets.get(name)).toBe(saved)

  device.secrets.set(name, 'secret, but no JSON')
  await expect(getCredentials(name)).rejects.toThrow(
    'Failed to get token userCredentials from encrypted storage',
  )
  jest.spyOn(secureStore, 'clear').mockRejectedValueOnce(new Error('secret'))
  await expect(clearSecureCredentials()).rejects.toThrow('Failed to delete from encrypted storage')

  // Runs although the task before it was rejected, because the queue swallows a failure before it
  // starts the next task.
  await removeCredentials(name)
  expect(await getCredentials(name)).toBeNull()
})

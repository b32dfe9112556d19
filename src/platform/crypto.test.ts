/*
 * Tests the crypto helpers through their public functions, by round trips, known results and input
 * that must be refused.
 */
import {
  decryptAesCbc,
  deriveKey,
  encryptAesCbc,
  fromBase64,
  fromUtf8,
  hmacSha256,
  randomBytes,
  sha256,
  toBase64,
  toUtf8,
  uuid,
} from './crypto'

const hex = (bytes: Uint8Array) => Buffer.from(bytes).toString('hex')

describe('crypto', () => {
  it('reads back what it encrypted, and only with the same key', async () => {
    // Characters of two to four UTF-8 bytes show that text survives the way through bytes.
    const text = JSON.stringify({name: 'Zoë', sign: '½ 🛒'})
    const key = await deriveKey('userCredentials', 'abcd', 500)
    const iv = randomBytes(16)
    const secret = await encryptAesCbc(key, iv, toUtf8(text))

    expect(fromUtf8(await decryptAesCbc(key, iv, secret))).toBe(text)
    const otherKey = await deriveKey('otherRecord', 'abcd', 500)
    // A wrong key usually fails at the padding, but by chance the padding can look valid. Decoding
    // as strict UTF-8 then catches nearly all of the remaining cases.
    await expect(decryptAesCbc(otherKey, iv, secret).then(fromUtf8)).rejects.toThrow()
  })

  it('agrees with the published results', async () => {
    expect(hex(await deriveKey('password', 'salt', 2))).toBe(
      'ae4d0c95af6b46d32d0adff928f06dd02a303f8ef3c251dfd6e2d85a95474c43',
    )
    expect(toBase64(await sha256(toUtf8('abc')))).toBe('ungWv48Bz+pBQUDeXa4iI7ADYaOWF3qctBD/YfIAFa0=')
    expect(hex(await hmacSha256(toUtf8('Jefe'), toUtf8('what do ya want for nothing?')))).toBe(
      '5bdcc146bf60754e6a042426089575c75a003f089d2739839dec58b964ec3843',
    )
  })

  it('takes Base64 both ways and refuses other texts', () => {
    // Covers each byte value once. As 256 leaves a remainder of 1 when divided by 3, the Base64
    // padding is covered too.
    const bytes = Uint8Array.from({length: 256}, (_, index) => index)
    expect(fromBase64(toBase64(bytes))).toEqual(bytes)
    expect(() => fromBase64('no Base64!')).toThrow()
    // 0xff never occurs in UTF-8.
    expect(() => fromUtf8(Uint8Array.of(0xff, 0xfe))).toThrow()
  })

  it('draws UUIDs of version 4', () => {
    expect(uuid()).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/)
    expect(uuid()).not.toBe(uuid())
  })
})

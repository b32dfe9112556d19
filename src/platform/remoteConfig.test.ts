/**
 * Tests the real module with a fake clock and a fake fetch. The module is loaded once, so its
 * fetched values and their time carry over from one test to the next, and the order of the tests
 * matters.
 */
const {remoteConfig} = jest.requireActual<typeof import('./remoteConfig')>('./remoteConfig')

describe('remoteConfig', () => {
  let served: Record<string, string>
  const ask = jest.fn(async () => Response.json({values: served}))

  beforeEach(() => {
    jest.useFakeTimers()
    jest.spyOn(globalThis, 'fetch').mockImplementation(ask)
  })
  afterEach(() => {
    jest.useRealTimers()
    jest.restoreAllMocks()
  })

  it('fetches anew after the expiry only, and values count once they are activated', async () => {
    served = {LIMIT: '5', IS_ON: 'true'}
    await remoteConfig.fetch(10)
    // The values are fetched but not yet active, so the number falls back to 0.
    expect(remoteConfig.getNumber('LIMIT')).toBe(0)
    await remoteConfig.fetchAndActivate()
    expect([remoteConfig.getNumber('LIMIT'), remoteConfig.getBoolean('IS_ON')]).toEqual([5, true])

    served = {LIMIT: '6'}
    // After 9 seconds the values are within the expiry of 10, so no request is made and "5" stays.
    jest.advanceTimersByTime(9_000)
    await remoteConfig.fetch(10)
    await remoteConfig.fetchAndActivate()
    expect(remoteConfig.getText('LIMIT')).toBe('5')

    // Now 11 seconds have passed, so the next fetch makes a request.
    jest.advanceTimersByTime(2_000)
    await remoteConfig.fetch(10)
    await remoteConfig.fetchAndActivate()
    expect(remoteConfig.getText('LIMIT')).toBe('6')
    // Activating replaces the whole record, so a key that the new response lacks becomes empty.
    expect(remoteConfig.getValue('IS_ON')).toEqual({_value: ''})
  })

  it('fetches anew after the device’s clock was set back', async () => {
    served = {LIMIT: '8'}
    // The last fetch now lies about an hour in the future. Its negative age would pass as newer
    // than 10 seconds if its sign weren't dropped.
    jest.setSystemTime(Date.now() - 3_600_000)
    await remoteConfig.fetch(10)
    await remoteConfig.fetchAndActivate()
    expect(remoteConfig.getText('LIMIT')).toBe('8')
  })

  it('gives up a request that nobody answers, and asks again', async () => {
    // Makes the values from the test before older than the expiry, so that a request is made.
    jest.advanceTimersByTime(60_000)
    jest.spyOn(globalThis, 'fetch').mockImplementationOnce(
      (_, options) =>
        new Promise((_resolve, reject) => {
          options?.signal?.addEventListener('abort', () => reject(new Error('aborted')))
        }),
    )
    // The expectation is attached before the clock moves, so the rejection is handled when it
    // comes. Awaiting it here would hang, because the time limit runs on the fake clock.
    const failed = expect(remoteConfig.fetch(10)).rejects.toThrow('aborted')
    jest.advanceTimersByTime(10_000)
    await failed

    served = {LIMIT: '7'}
    // This works only if the failed request was cleared, since a running request is shared by
    // later fetches.
    await remoteConfig.fetch(10)
    await remoteConfig.fetchAndActivate()
    expect(remoteConfig.getText('LIMIT')).toBe('7')
  })
})

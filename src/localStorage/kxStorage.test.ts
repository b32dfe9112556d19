/*
 * Checks `LocalStorage` against a mocked device whose writes can be made to fail. `fill` makes
 * `set` throw, which sends values to the in-memory map, and `makeRoom` restores the real function.
 * That map belongs to the module and `resetDevice` isn't given it, so each test ends with its own
 * key no longer held there.
 */
import {device, resetDevice} from '@/platform/__mocks__/device'
import {keyValueStore} from '@/platform/keyValueStore'
import {LocalStorage} from './kxStorage'

const {saveItem, getItem, removeItem} = LocalStorage

describe('on a full device', () => {
  const fill = () =>
    jest.spyOn(keyValueStore, 'set').mockImplementation(() => {
      throw new Error('No space left')
    })
  const makeRoom = () => jest.restoreAllMocks()

  beforeEach(resetDevice)
  afterEach(makeRoom)

  it('keeps a value, and stores it when it is saved again after there is room', () => {
    const listener = jest.fn()
    const unsubscribe = LocalStorage.subscribe(listener)
    saveItem('coupons', ['old'])
    fill()
    saveItem('coupons', ['new'])
    expect(getItem('coupons')).toEqual(['new'])
    expect(device.store.get('coupons')).toBe('["old"]')

    makeRoom()
    // The value equals the one in memory, so this save writes to the device without calling the
    // listener: two calls for three saves.
    saveItem('coupons', ['new'])
    expect(device.store.get('coupons')).toBe('["new"]')
    expect(listener).toHaveBeenCalledTimes(2)
    unsubscribe()
  })

  it('removes the kept value together with the stored one', () => {
    saveItem('profile', 'old')
    fill()
    saveItem('profile', 'new')
    removeItem('profile')
    expect(getItem('profile')).toBeNull()
  })
})

/*
 * Replaces the real sender by one that collects payloads in `sent`, then checks what
 * `sendEventToEpsilon` builds from the fake device, the stored profile and the event's details.
 * Awaiting the call is enough, since the payload is handed over before its promise resolves.
 */
import * as brand from '@/config/brand'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {device, resetDevice} from '@/platform/__mocks__/device'
import {type EpsilonEventPayload, EpsilonEvents, sendEventToEpsilon, setEpsilonSender} from './epsilon'

const sent: EpsilonEventPayload[] = []
setEpsilonSender(payload => sent.push(payload))

beforeEach(() => {
  resetDevice()
  // Emptied in place, because the sender keeps pushing to this same array.
  sent.length = 0
})

const lastData = () => sent.at(-1)?.params.eventData

it('describes the phone, the shopper and the event', async () => {
  LocalStorage.saveItem(StorageKeys.USER_PROFILE, {hashedEmail: 'hash', cid: 'C1'})
  await sendEventToEpsilon(EpsilonEvents.Category, {department: 'Home', category: 'Soap', couponId: '1'})
  await sendEventToEpsilon(EpsilonEvents.CoupClip, {couponId: '1'})
  expect(sent[0]).toMatchObject({jsonrpc: '2.0', method: 'syncEvent', params: {dtm_event: 'category'}})
  // Both events carry the id that was made when the module loaded.
  expect(sent[1].id).toBe(sent[0].id)
  // Compares the whole object, so it also proves that the coupon id passed with the category event
  // is left out.
  expect(sent[0].params.eventData).toEqual({
    dtm_cid: expect.stringMatching(/^\d{5}$/),
    dtm_cmagic: expect.stringMatching(/^[0-9a-f]{6}$/),
    dtmc_tms: '11',
    dtm_user_agent: 'Test browser',
    dtm_country_code: 'US',
    idfa: device.advertisingId,
    idfv: 'vendor-id',
    dtm_email_hash: 'hash',
    dtm_user_id: 'C1',
    dtm_fid: 7632,
    dtm_promo_id: 755,
    dtmc_department: 'Home',
    dtmc_category: 'Soap',
  })
  expect(lastData()).toMatchObject({dtm_fid: 7633, dtm_promo_id: 760, dtmc_coupon_id: '1'})
})

it('names an Android phone by its own ids and a guest by none', async () => {
  device.system = 'android'
  await sendEventToEpsilon(EpsilonEvents.Store)
  expect(lastData()).toMatchObject({
    google_play_id: device.advertisingId,
    google_app_set_id: 'app-set-id',
    dtm_email_hash: '',
    dtm_user_id: '',
    dtm_promo_id: 758,
  })
  expect(lastData()).not.toHaveProperty('idfa')
})

it('forgets the stored advertising id once the shopper limits tracking', async () => {
  const stored = () => LocalStorage.getItem(StorageKeys.ADVERTISING_ID)
  LocalStorage.saveItem(StorageKeys.ADVERTISING_ID, 'old-id')
  await sendEventToEpsilon(EpsilonEvents.AppOpen)
  expect(lastData()?.idfa).toBe('old-id')
  // "denied" alone doesn't count as limited, so the stored id was still sent.
  expect(device.permissions.tracking).toBe('denied')

  device.permissions.tracking = 'blocked'
  await sendEventToEpsilon(EpsilonEvents.AppOpen)
  expect(lastData()?.idfa).toBe('')
  expect(stored()).toBeNull()
  // With nothing stored, this event asks the device again. Storage must stay empty afterwards.
  await sendEventToEpsilon(EpsilonEvents.AppOpen)
  expect(stored()).toBeNull()
})

it('sends nothing for brand Zolvane', async () => {
  // The sender module sees this replacement too. It is undone before the assertion, so that a
  // failure can't carry it over into another test.
  const isZV = jest.spyOn(brand, 'isAppZV').mockReturnValue(true)
  await sendEventToEpsilon(EpsilonEvents.AppOpen)
  isZV.mockRestore()
  expect(sent).toEqual([])
})

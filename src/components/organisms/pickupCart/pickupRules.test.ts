/*
 * Checks the pickup countdown against a cut-off hour of 15 and the placing of the quantity popup,
 * both as plain functions without rendering.
 */
import {getPopupPlace} from './KXQuantitySelectorPopup'
import {getPickupCountdown} from './pickupCountdown'

// At 16:20 the cut-off is tomorrow's: (15 + 24 - 16) * 60 - 20 = 1360 minutes, which is 22h 40m.
// Exactly 15:00 already counts as tomorrow.
it.each([
  ['09:05', 'Today', '5h 55m'],
  ['14:00', 'Today', '1h 0m'],
  ['14:59', 'Today', '0h 1m'],
  ['15:00', 'Tomorrow', '24h 0m'],
  ['16:20', 'Tomorrow', '22h 40m'],
  ['00:30', 'Today', '14h 30m'],
])('at %s in the store an order is ready %s if it comes within %s', (time, day, timeLeft) => {
  const now = new Date(`2026-01-15T${time}:00-07:00`)
  // Both spellings of the zone field must work.
  for (const geodata of [{timezone: 'America/Denver'}, {timeZone: 'America/Denver'}]) {
    expect(getPickupCountdown({geodata}, 15, now)).toEqual({day, timeLeft})
  }
})

it('counts by the phone’s clock for a zone that it does not know', () => {
  // Built from local parts, so the result doesn't depend on the zone of the machine.
  const now = new Date(2026, 0, 15, 9, 30)
  expect(getPickupCountdown({geodata: {timezone: 'Mars/Olympus'}}, 15, now).timeLeft).toBe('5h 30m')
})

it.each([
  [300, 70, {top: 240, left: 0}],
  [500, 100, {top: 380, left: 15}],
  [undefined, 200, {top: 0, left: 90}],
])('places the list of counts for a box at top %s and left %s', (top, left, place) => {
  expect(getPopupPlace(top, left)).toEqual(place)
})

import {getTimeInZone} from '@/platform/clock'

/** A date from the services: milliseconds, or a string that `new Date` can parse. */
export type TimeStamp = number | string | Date

const DAY_NAMES = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'] as const

export type DayName = (typeof DAY_NAMES)[number]

const twoDigits = (value: number) => String(value).padStart(2, '0')

const isAbsent = (timeStamp?: TimeStamp | null): timeStamp is undefined | null | '' =>
  timeStamp === undefined || timeStamp === null || timeStamp === ''

/** "2024-03-07" or "2024-03-07T10:15:00": the same day in every time zone. */
const withoutZone = /^\d{4}-\d{2}-\d{2}(T[\d:.]+)?$/

/** Reads a time without a zone as UTC. `new Date` would read it as the device's time. */
const toMoment = (timeStamp: TimeStamp) =>
  new Date(typeof timeStamp === 'string' ? timeStamp.replace(/T[\d:.]+$/, '$&Z') : timeStamp)

/**
 * The moment, by default the present one, as a date whose UTC fields are what the device's clock shows. `Date`'s local
 * getters don't work for that: Hermes keeps the time zone in which the app was started (its issue 1751), but `Intl`
 * follows the device.
 */
export const toDeviceClock = (timeStamp: TimeStamp = Date.now()) => {
  const moment = toMoment(timeStamp)
  if (withoutZone.test(String(timeStamp)) || Number.isNaN(moment.getTime())) return moment
  const {year, month, day, hour, minute, second} = getTimeInZone(undefined, moment)
  return new Date(Date.UTC(year, month - 1, day, hour, minute, second))
}

/** DD/MM/YYYY hh:mm AM: day before month, and the hour after midnight is "00". */
export const getParsedDate = (date: TimeStamp) => {
  const moment = toDeviceClock(date)
  const hour = moment.getUTCHours()
  const day = `${twoDigits(moment.getUTCDate())}/${twoDigits(moment.getUTCMonth() + 1)}/${moment.getUTCFullYear()}`
  const time = `${twoDigits(hour > 12 ? hour - 12 : hour)}:${twoDigits(moment.getUTCMinutes())}`
  return `${day} ${time} ${hour >= 12 ? 'PM' : 'AM'}`
}

/** MM/DD/YYYY in UTC. */
export const convertTimeStampToDateFormatGrid = (timeStamp: TimeStamp) => {
  const moment = toMoment(timeStamp)
  return `${twoDigits(moment.getUTCMonth() + 1)}/${twoDigits(moment.getUTCDate())}/${moment.getUTCFullYear()}`
}

/** MM/DD/YYYY in the device's time zone. */
export const getParsedDateFormat = (date: TimeStamp) => convertTimeStampToDateFormatGrid(toDeviceClock(date))

/** "Thursday, March 7" */
export const convertTimeStampToDate = (timeStamp?: TimeStamp | null) =>
  isAbsent(timeStamp)
    ? ''
    : toMoment(timeStamp).toLocaleDateString('en-US', {
        weekday: 'long',
        month: 'long',
        day: 'numeric',
        timeZone: 'UTC',
      })

const monthName = (moment: Date, locale?: string, month: 'long' | 'short' = 'long') =>
  moment.toLocaleDateString(locale, {month, timeZone: 'UTC'})

/** "March 7" */
export const convertTimeStampToDateForExpired = (timeStamp?: TimeStamp | null) => {
  if (isAbsent(timeStamp)) return ''
  const moment = toMoment(timeStamp)
  return `${monthName(moment, 'en-US')} ${moment.getUTCDate()}`
}

/** "March 7", the month in the device's language. */
export const convertToRedeemedTimeStamp = (timeStamp: TimeStamp) => {
  const moment = toMoment(timeStamp)
  return `${monthName(moment)} ${moment.getUTCDate()}`
}

/** "March 07" in the device's time zone. */
export const formatDateToMonthDay = (timeStamp: TimeStamp) => {
  const moment = toDeviceClock(timeStamp)
  return `${monthName(moment, 'en-US')} ${twoDigits(moment.getUTCDate())}`
}

/** "2024-03-07 10:15" or "03/07/2024 10:15" gives "7 Mar 2024". */
export const dateFormat = (dateAndTime: string) => {
  const [date] = dateAndTime.split(' ')
  const moment = toDeviceClock(date.includes('/') ? dateObjectParser(date) : date)
  return `${moment.getUTCDate()} ${monthName(moment, 'en-US', 'short')} ${moment.getUTCFullYear()}`
}

/** MM/DD/YYYY to YYYY-MM-DD */
export const dateObjectParser = (date: string) => {
  const [month, day, year] = date.split('/')
  return `${year}-${month}-${day}`
}

/** YYYYMMDDhhmmss */
export const getCurrentTimeStamp = () => toDeviceClock().toISOString().replace(/\D/g, '').slice(0, 14)

/** YYYY-M-D */
export const returnCurrentDate = () => {
  const now = toDeviceClock()
  return `${now.getUTCFullYear()}-${now.getUTCMonth() + 1}-${now.getUTCDate()}`
}

/** h:m:s on the 24-hour clock */
export const returnCurrentTimeStamp = () => {
  const now = toDeviceClock()
  return `${now.getUTCHours()}:${now.getUTCMinutes()}:${now.getUTCSeconds()}`
}

export const getCurrentDayName = (): DayName => DAY_NAMES[toDeviceClock().getUTCDay()]

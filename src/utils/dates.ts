/** A date from the services: milliseconds, or a string that `new Date` can parse. */
export type TimeStamp = number | string | Date

const DAY_NAMES = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'] as const

export type DayName = (typeof DAY_NAMES)[number]

const twoDigits = (value: number) => String(value).padStart(2, '0')

const isAbsent = (timeStamp?: TimeStamp | null): timeStamp is undefined | null | '' =>
  timeStamp === undefined || timeStamp === null || timeStamp === ''

/** DD/MM/YYYY hh:mm AM: day before month, and the hour after midnight is "00". */
export const getParsedDate = (date: TimeStamp) => {
  const moment = new Date(date)
  const hour = moment.getHours()
  const day = `${twoDigits(moment.getDate())}/${twoDigits(moment.getMonth() + 1)}/${moment.getFullYear()}`
  const time = `${twoDigits(hour > 12 ? hour - 12 : hour)}:${twoDigits(moment.getMinutes())}`
  return `${day} ${time} ${hour >= 12 ? 'PM' : 'AM'}`
}

/** MM/DD/YYYY in the device's time zone. */
export const getParsedDateFormat = (date: TimeStamp) => {
  const moment = new Date(date)
  return `${twoDigits(moment.getMonth() + 1)}/${twoDigits(moment.getDate())}/${moment.getFullYear()}`
}

/** MM/DD/YYYY in UTC. */
export const convertTimeStampToDateFormatGrid = (timeStamp: TimeStamp) => {
  const moment = new Date(timeStamp)
  return `${twoDigits(moment.getUTCMonth() + 1)}/${twoDigits(moment.getUTCDate())}/${moment.getUTCFullYear()}`
}

/** "Thursday, March 7" */
export const convertTimeStampToDate = (timeStamp?: TimeStamp | null) =>
  isAbsent(timeStamp)
    ? ''
    : new Date(timeStamp).toLocaleDateString('en-US', {
        weekday: 'long',
        month: 'long',
        day: 'numeric',
        timeZone: 'UTC',
      })

const monthName = (moment: Date, locale: string | undefined, timeZone?: 'UTC') =>
  moment.toLocaleDateString(locale, {month: 'long', timeZone})

/** "March 7" */
export const convertTimeStampToDateForExpired = (timeStamp?: TimeStamp | null) => {
  if (isAbsent(timeStamp)) return ''
  const moment = new Date(timeStamp)
  return `${monthName(moment, 'en-US', 'UTC')} ${moment.getUTCDate()}`
}

/** "March 7", the month in the device's language. */
export const convertToRedeemedTimeStamp = (timeStamp: TimeStamp) => {
  const moment = new Date(timeStamp)
  return `${monthName(moment, undefined, 'UTC')} ${moment.getUTCDate()}`
}

/** "March 07" in the device's time zone. */
export const formatDateToMonthDay = (timeStamp: TimeStamp) => {
  const moment = new Date(timeStamp)
  return `${monthName(moment, 'en-US')} ${twoDigits(moment.getDate())}`
}

/** "2024-03-07 10:15" gives "7 Mar 2024". */
export const dateFormat = (dateAndTime: string) => {
  const [date] = dateAndTime.split(' ')
  // An ISO date without a time is parsed as midnight in UTC, which is the day before in America.
  const moment = new Date(/^\d{4}-\d{2}-\d{2}$/.test(date) ? `${date}T00:00:00` : date)
  return `${moment.getDate()} ${moment.toLocaleDateString('en-US', {month: 'short'})} ${moment.getFullYear()}`
}

/** MM/DD/YYYY to YYYY-MM-DD */
export const dateObjectParser = (date: string) => {
  const [month, day, year] = date.split('/')
  return `${year}-${month}-${day}`
}

/** YYYYMMDDhhmmss */
export const getCurrentTimeStamp = () => {
  const now = new Date()
  return [
    now.getFullYear(),
    now.getMonth() + 1,
    now.getDate(),
    now.getHours(),
    now.getMinutes(),
    now.getSeconds(),
  ]
    .map(twoDigits)
    .join('')
}

/** YYYY-M-D */
export const returnCurrentDate = () => {
  const now = new Date()
  return `${now.getFullYear()}-${now.getMonth() + 1}-${now.getDate()}`
}

/** h:m:s on the 24-hour clock */
export const returnCurrentTimeStamp = () => {
  const now = new Date()
  return `${now.getHours()}:${now.getMinutes()}:${now.getSeconds()}`
}

export const getCurrentDayName = (): DayName => DAY_NAMES[new Date().getDay()]

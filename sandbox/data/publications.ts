/*
 * Turns the weekly ads into publication records with dates around a given `now`. An ad's day
 * offsets become a period of validity, and its pages are numbered and grouped by category.
 */
import {type Ad, ads, PAGE, placed} from './adPages'
import {picture} from './picture'
import type {AdPageData, PublicationData} from './types'

const DAY = 86_400_000

/** Midnight of the week's first day, Sunday. */
const weekStart = (now: Date) =>
  Date.UTC(now.getUTCFullYear(), now.getUTCMonth(), now.getUTCDate() - now.getUTCDay())

const dateTime = (time: number) => new Date(time).toISOString().slice(0, 19)

const toPublication = ({id, name, runs, storeNumbers, pages}: Ad, now: Date): PublicationData => {
  // Offsets count from this week's Sunday: 0 and 6 would run from Sunday 00:00:00 to Saturday
  // 23:59:59 UTC, since `validTo` ends one second before the next day.
  const [from, to] = runs.map(days => weekStart(now) + days * DAY)
  const categories: PublicationData['categories'] = []
  pages.forEach((page, index) => {
    const pageNo = index + 1
    const record: AdPageData = {
      pageNo,
      image2000hUrl: picture(`weekly-ad/${id}-${pageNo}.svg`),
      ...PAGE,
      left: 0,
      top: 0,
      products: placed(page, `${id}${pageNo}`),
    }
    // Groups keep the order in which their category first appears; page numbers run on across
    // them.
    const known = categories.find(category => category.name === page.category)
    if (known) known.pages.push(record)
    else categories.push({name: page.category, pages: [record]})
  })
  return {
    id,
    name,
    validFrom: dateTime(from),
    validTo: dateTime(to + DAY - 1000),
    carouselPicture: picture(`weekly-ad/${id}.svg`),
    pdfUrl: picture(`weekly-ad/${id}.pdf`),
    storeNumbers,
    categories,
  }
}

export const publications = (now: Date): PublicationData[] => ads.map(ad => toPublication(ad, now))

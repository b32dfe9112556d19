/*
 * Turns a stored document into stories that can be shown, their display time and their analytics
 * parameters. Reading comes first and checks the fields against a shape; filtering then works on
 * the result, which may be undefined. The functions keep no state.
 */
import type {WhatsNewContent, WhatsNewItem} from '@/types/content'
import {readContent} from '@/utils/contentDocument'
import type {AnalyticsEventParams} from '@/utils/GAManager'

const DEFAULT_SECONDS = 5

const storyShape = {
  image: 'text',
  productTitle: 'text',
  productBody: 'text',
  couponId: 'id',
  ctaTitle: 'text',
  ctaURL: 'text',
  badge: 'text',
} as const

export const readStories = (data: unknown) =>
  readContent<WhatsNewContent>(data, {duration: 'id', newItems: [storyShape]})

const opensLink = ({ctaURL, ctaTitle}: WhatsNewItem) => Boolean(ctaURL && ctaTitle)

/** Stories need a picture, a headline, and a coupon or a link; the others are left out. */
export const getShownStories = (content?: WhatsNewContent) =>
  (Array.isArray(content?.newItems) ? content.newItems : []).filter(
    story => story.image && story.productTitle && (story.couponId || opensLink(story)),
  )

/** Milliseconds for each story. */
export const getStoryTime = (content?: WhatsNewContent) => {
  // A missing duration becomes NaN, which isn't above 0, so it gets the default just as 0 and -1
  // do. Fractions work: 0.4 gives 400 ms.
  const seconds = Number(content?.duration)
  return (seconds > 0 ? seconds : DEFAULT_SECONDS) * 1000
}

export const getStoryParameters = (stories: WhatsNewItem[], selectedIndex: number): AnalyticsEventParams => {
  const story = stories[selectedIndex]
  return {
    event_parameter11: String(selectedIndex + 1),
    event_parameter12: String(stories.length),
    event_parameter15: story?.couponId ? String(story.couponId) : story?.ctaURL?.split('/').at(-1),
    event_parameter16: story?.productTitle,
  }
}

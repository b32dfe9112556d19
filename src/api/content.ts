/*
 * Fetches content documents and hands them to the caller as unparsed JSON text. Apart from the
 * home content, every call goes through `getDocument` and so through the repository that checks
 * bodies with `isDocument`. The home content has a repository of its own with a wider check. The
 * calls differ otherwise only in their URL, which is either a constant or built from an optional
 * name.
 */
import {
  COUPON_BOOSTED_API,
  GET_ANNOUNCEMENTS_CONTENT_API,
  GET_BROWSE_CONTENT_DETAILS_API,
  GET_HOME_CONTENT_DETAILS_API,
  GET_MENU_CONTENT_DETAILS_API,
  GET_OCCASION_CONTENT_API,
  GET_WELCOME_CONTENT_API,
  GET_WHATS_NEW_CONTENT_API,
  INSTACART_CONTENT_API,
  LOGIN_BANNER_CONTENT_API,
  ONBOARDING_CONTENT_API,
  SIGNUP_CONTENT_API,
} from '@/config/urls'
import {AppRepository} from '@/network/AppRepository'
import {type BodyCheck, isDocument} from '@/network/bodies'
import {traced} from './traced'

const repository = new AppRepository(isDocument)

/**
 * True for `[]`, false for `[1]`, `{}` and null.
 */
const isEmptyList: BodyCheck = body => Array.isArray(body) && body.length === 0
/**
 * One accepted check is enough, so `[]` passes for the home content.
 */
const homeRepository = new AppRepository(body => isDocument(body) || isEmptyList(body))

/** A document arrives as its JSON text. */
const getDocument = async (url: string | undefined) => repository.getResponse<string>(url)

export const getOnboardingContentDetails = () => getDocument(ONBOARDING_CONTENT_API)
/** An empty list means that there is nothing new, so the current content stays. */
export const getHomeContentDetails = async () =>
  homeRepository.getResponse<string>(GET_HOME_CONTENT_DETAILS_API())
/**
 * A missing name is handed on as undefined, so the URL builder decides what that means.
 */
export const getMenuContentDetails = ({menuName}: {menuName?: string}) =>
  getDocument(GET_MENU_CONTENT_DETAILS_API(menuName))
export const getOccasionContentDetails = ({occasionName}: {occasionName?: string}) =>
  getDocument(GET_OCCASION_CONTENT_API(occasionName))
export const getWelcomeContentDetails = () => getDocument(GET_WELCOME_CONTENT_API)
export const getLoginBannerContent = () => getDocument(LOGIN_BANNER_CONTENT_API)
export const getSignUpContentDetails = () => getDocument(SIGNUP_CONTENT_API)
export const getInstaCartContentDetails = () => getDocument(INSTACART_CONTENT_API)
export const getWhatsNewContentDetails = () => getDocument(GET_WHATS_NEW_CONTENT_API)
export const getAnnouncementContent = () => getDocument(GET_ANNOUNCEMENTS_CONTENT_API)
/**
 * The trace spans the whole request and is stopped on failure too.
 */
export const getBoostedCouponIds = () => traced('getBoostedCouponIds', () => getDocument(COUPON_BOOSTED_API))
export const getBrowseContentDetails = () => getDocument(GET_BROWSE_CONTENT_DETAILS_API())

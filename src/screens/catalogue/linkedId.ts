import type {DeepLinkParams} from '@/types/routes'

/** The id from a deep link, without a query or fragment. */
export const getLinkedId = (link?: DeepLinkParams) =>
  link?.isComingFromDeepLink ? link.dataID?.split(/[?#]/)[0] : undefined

import type {DeepLinkParams} from '@/types/routes'

/** The id that a link names, without the query or fragment that may follow it. */
export const getLinkedId = (link?: DeepLinkParams) =>
  link?.isComingFromDeepLink ? link.dataID?.split(/[?#]/)[0] : undefined

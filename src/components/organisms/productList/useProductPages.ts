import {useEffect, useEffectEvent, useState} from 'react'
import {useStore} from 'react-redux'
import {useIsFocused} from '@/hooks/useFocus'
import {useAudience} from '@/hooks/useOnNewAudience'
import type {StoreState} from '@/slices/reducers'
import type {BannerAdRecord} from '@/types/bannerAd'
import type {ProductRecord} from '@/types/product'
import {SEARCH_PLP_PAGE_SIZE} from '@/utils/constants/catalogue'
import {unlessLate} from '@/utils/unlessLate'
import {
  askBanners,
  askProducts,
  askSponsored,
  type ListQuery,
  type Sponsorship,
  toPayload,
} from './listRequests'
import {getNextShown, type ListRequest, nothingShown, type ProductsAnswer, type Shown} from './shownList'
import {useListVisit} from './useListVisit'

export type ProductListSource = {
  /** Without it no request is sent. */
  query?: ListQuery
  sponsoredFor?: Sponsorship
  /** Banner ads between the products. */
  hasBanners?: boolean
}

type SentRequest = ListRequest & {
  /** The query, audience and visit for which the request was sent. */
  occasion: string
  audience: string
  /** Requested once for each audience. */
  sponsored: Promise<ProductRecord[]>
}

type ListState = {
  shown: Shown
  /** Only the latest request may change the list. */
  latest?: SentRequest
  /** Cancelled by another list's request, it is repeated on the return to this list. */
  progress: 'loading' | 'cancelled' | 'ended'
  /** The latest response while its ads load. If the next request fails first, it is shown without them. */
  answer?: ProductsAnswer
  failure?: {request: ListRequest; statusCode?: number}
}

const listOf = <Entry>(entries?: Entry[]) => (Array.isArray(entries) ? entries.filter(Boolean) : [])

/**
 * The products of one list screen, independent of all other lists. They load once for each query, visit, and shopper or
 * store. Each page is added together with its ads. Only the latest request counts, and a failed one changes nothing.
 */
export const useProductPages = ({query, sponsoredFor, hasBanners = false}: ProductListSource) => {
  const store = useStore<StoreState>()
  const isFocused = useIsFocused()
  const audience = useAudience()
  const visit = useListVisit()
  const [{shown, latest, progress, answer, failure}, setList] = useState<ListState>({
    shown: nothingShown,
    progress: 'ended',
  })
  const pending = progress === 'ended' ? undefined : latest
  const occasion = query && JSON.stringify([query, audience, visit])

  const fetchProducts = async (wanted: ListRequest) => {
    if (!query || !occasion) return
    const {reason, pages} = wanted
    const isMore = reason === 'more'
    const payload = isMore
      ? toPayload(query, wanted, pages)
      : toPayload(query, wanted, 1, pages * SEARCH_PLP_PAGE_SIZE)
    // In parallel, but the products first, because a phone sends only a few requests at a time.
    const answering = askProducts(store, payload)
    const sponsored = latest?.audience === audience ? latest.sponsored : askSponsored(store, sponsoredFor)
    const banners = hasBanners ? askBanners(store) : undefined

    const request = {...wanted, occasion, audience, sponsored}
    setList(list => ({...list, latest: request, progress: 'loading', failure: undefined}))
    const update = (change: (list: ListState) => ListState) =>
      setList(list => (list.latest === request ? change(list) : list))

    const response = await answering
    if (!response) return update(list => ({...list, progress: 'cancelled'}))
    if (!response.success) {
      return update(list => ({
        shown: list.answer ? getNextShown(list.shown, list.answer) : list.shown,
        latest: request,
        progress: 'ended',
        failure: {request, statusCode: response.statusCode},
      }))
    }

    const {products, filters, count} = response.data ?? {}
    const received = {request, products: listOf(products), groups: listOf(filters), count}
    update(list => ({...list, answer: received}))
    const show = (advertised?: ProductRecord[], placed?: BannerAdRecord[]) =>
      update(list => ({
        shown: getNextShown(list.shown, received, advertised, placed),
        latest: request,
        progress: 'ended',
      }))
    if (received.products.length === 0) return show()
    show(...(await Promise.all([isMore ? [] : unlessLate(sponsored), banners ? unlessLate(banners) : []])))
  }

  const {sortLabel, filterUrl, pages} = pending ?? shown
  const reload = (reason: ListRequest['reason'] = 'load') =>
    fetchProducts({reason, sortLabel, filterUrl, pages: Math.max(pages, 1)})

  const load = useEffectEvent(() => {
    if (latest?.occasion === occasion && progress !== 'cancelled') return
    reload(pending?.reason === 'choice' ? 'choice' : 'load')
  })
  useEffect(() => {
    if (isFocused && occasion) load()
  }, [isFocused, occasion])

  return {
    shown,
    /** The latest filters, even before the ads have loaded, because the next selection needs their URLs. */
    groups: answer?.groups ?? shown.groups,
    pending,
    isAnswered: answer !== undefined && answer.request === latest,
    failure,
    fetchProducts,
    reload,
  }
}

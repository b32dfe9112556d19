import {useEffect, useRef, useState} from 'react'
import {useStore} from 'react-redux'
import {useOnRefocus} from '@/hooks/useFocus'
import {getAudience, useOnNewAudience} from '@/hooks/useOnNewAudience'
import type {StoreState} from '@/slices/reducers'
import type {BannerAdRecord} from '@/types/bannerAd'
import type {AvailableFilterRecord, ProductRecord} from '@/types/product'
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
import {getNextShown, type ListRequest, nothingShown} from './shownList'

export type ProductListSource = {
  /** Without it no request is sent. */
  query?: ListQuery
  sponsoredFor?: Sponsorship
  /** Banner ads between the products. */
  hasBanners?: boolean
  /** The screen itself reloads the list on each focus and for a new audience. */
  isReloadedByScreen?: boolean
}

const listOf = <Entry>(entries?: Entry[]) => (Array.isArray(entries) ? entries.filter(Boolean) : [])

/**
 * The products of one list screen, independent of all other lists. Each page is added together with its ads. Only the
 * latest request counts, and a failed one changes nothing.
 */
export const useProductPages = ({
  query,
  sponsoredFor,
  hasBanners = false,
  isReloadedByScreen = false,
}: ProductListSource) => {
  const store = useStore<StoreState>()
  const [shown, setShown] = useState(nothingShown)
  const [pending, setPending] = useState<ListRequest & {isAnswered?: boolean}>()
  // Updated before the ads have loaded, because the next selection needs the URLs of the latest response.
  const [nextGroups, setNextGroups] = useState<AvailableFilterRecord[]>()
  const [failure, setFailure] = useState<{request: ListRequest; statusCode?: number}>()
  const latest = useRef<ListRequest>(undefined)
  const interrupted = useRef<ListRequest>(undefined)
  /** Shows the latest response without its ads. Undefined unless they are still loading. */
  const showWithoutAds = useRef<() => void>(undefined)
  const audience = useRef<string>(undefined)
  const sponsored = useRef<Promise<ProductRecord[]>>(undefined)

  const fetchProducts = async (request: ListRequest) => {
    if (!query) return
    const {reason, pages} = request
    const isMore = reason === 'more'
    latest.current = request
    interrupted.current = undefined
    setPending(request)
    setFailure(undefined)

    const payload = isMore
      ? toPayload(query, request, pages)
      : toPayload(query, request, 1, pages * SEARCH_PLP_PAGE_SIZE)
    // In parallel, but the products first, because a phone sends only a few requests at a time.
    const answering = askProducts(store, payload)
    if (!sponsored.current || audience.current !== getAudience()) {
      sponsored.current = askSponsored(store, sponsoredFor)
    }
    audience.current = getAudience()
    const banners = hasBanners ? askBanners(store) : undefined

    const answer = await answering
    if (latest.current !== request) return
    if (!answer) {
      interrupted.current = request
      return
    }
    if (!answer.success) {
      setPending(undefined)
      setNextGroups(undefined)
      showWithoutAds.current?.()
      setFailure({request, statusCode: answer.statusCode})
      return
    }

    const products = listOf(answer.data?.products)
    const groups = listOf(answer.data?.filters)
    setPending({...request, isAnswered: true})
    setNextGroups(groups)

    const show = (advertised?: ProductRecord[], placed?: BannerAdRecord[]) => {
      showWithoutAds.current = undefined
      setPending(undefined)
      setNextGroups(undefined)
      setShown(
        getNextShown(shown, request, {products, groups, count: answer.data?.count}, advertised, placed),
      )
    }

    if (products.length === 0) return show()
    // If the next request fails first, this response counts.
    showWithoutAds.current = show
    const ads = await Promise.all([
      isMore ? [] : unlessLate(sponsored.current),
      banners ? unlessLate(banners) : [],
    ])
    if (latest.current === request) show(...ads)
  }

  const {sortLabel, filterUrl} = pending ?? shown
  const reload = (reason: 'load' | 'refresh' = 'load') =>
    fetchProducts({reason, sortLabel, filterUrl, pages: Math.max(shown.pages, 1)})

  useOnNewAudience(() => {
    if (audience.current && !isReloadedByScreen) reload()
  })
  useOnRefocus(() => {
    if (interrupted.current && !isReloadedByScreen) fetchProducts({...interrupted.current})
  })

  useEffect(
    () => () => {
      latest.current = undefined
    },
    [],
  )

  return {shown, groups: nextGroups ?? shown.groups, pending, failure, fetchProducts, reload}
}

/*
 * Runs one coupon tab of the hub: it loads the list, follows clips and keeps the sort order, the
 * view and the notice. The hub calls it once per list tab, so several instances live side by side
 * and `isActive` has to guard whatever touches shared state such as GAManager. A change of
 * activity, sort label or pulls starts a load with a loader; a return to the screen or a late clip
 * starts a quiet one. Leaving the tab puts the local state back to its start.
 */
import {useEffect, useEffectEvent, useState} from 'react'
import {useOnClipResult} from '@/components/organisms/couponClip/useOnClipResult'
import {isFromOwnList, useUnclipNotice} from '@/components/organisms/couponTiles/UnclipNotice'
import {useCouponList} from '@/components/organisms/couponTiles/useCouponList'
import {useCouponListReport} from '@/components/organisms/couponTiles/useCouponListReport'
import {useIsFocused, useOnRefocus} from '@/hooks/useFocus'
import {useOnForeground} from '@/hooks/useOnForeground'
import {readShopperToken} from '@/requests/shopperToken'
import {useAppDispatch} from '@/slices/hooks'
import {setSelectedSortValue} from '@/slices/searchPlp'
import {eventValues} from '@/utils/analyticsNames'
import {CLIP} from '@/utils/constants/coupons'
import {getCouponsFromStorage, saveClippedCouponDate} from '@/utils/couponStorage'
import {GAManager} from '@/utils/GAManager'
import {getInitialSort, getSortOption} from '@/utils/sortOptions'
import {useStillClipped} from '../useStillClipped'
import {associateOffersTab, clippedTab, type ListTab} from './listTabs'

/** The coupons, sort order and view of one tab. It loads while the tab is active, and is reset afterwards. */
export const useListTab = (tab: ListTab, isActive: boolean, pulls: number) => {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const isClipped = tab === clippedTab
  const {entries, loading, load} = useCouponList({
    action: tab.action,
    initial: () => getCouponsFromStorage(tab.request.couponListType),
  })
  const coupons = useStillClipped(entries, isClipped)
  // Inactive tabs ignore clips. The associate offers tab accepts each clip without asking
  // isFromOwnList.
  const {isNoticeShown, hideNotice} = useUnclipNotice(
    clip => isActive && (tab === associateOffersTab || isFromOwnList(clip)),
  )
  const [sortLabel, setSortLabel] = useState<string>(getInitialSort)
  const [isListView, setIsListView] = useState(false)
  // `starting` until the request is sent. `returned`: reloads without a loader, so that the scroll position stays.
  const [phase, setPhase] = useState<'starting' | 'asked' | 'returned'>('starting')
  // Hooks can't be called conditionally, so a tab with nothing to report passes an empty list.
  useCouponListReport(isActive && !isClipped ? coupons : [], isListView)

  const fetchCoupons = async (nextPhase: typeof phase = 'asked') => {
    const shopperToken = await readShopperToken()
    // Set after the wait for the token. If the phase were 'asked' earlier, `loading` could still
    // be false and a tab without coupons would briefly show its empty text.
    setPhase(nextPhase)
    if (isClipped) saveClippedCouponDate(new Date())
    // Without a token only the clipped tab sends its request; the others leave 'starting' and show
    // what they already hold.
    if (shopperToken || isClipped) load({...tab.request, sortBy: getSortOption(sortLabel)})
  }

  // The parameters are unused here. They let the effect list what triggers a reload, while the
  // event itself reads the latest tab and sort label.
  const reload = useEffectEvent((_sortLabel: string, _pulls: number) => fetchCoupons())
  useEffect(() => {
    if (isActive) reload(sortLabel, pulls)
  }, [isActive, sortLabel, pulls])

  const onReturn = () => {
    if (!isActive) return
    GAManager.couponType = tab.couponType
    fetchCoupons('returned')
  }
  useOnRefocus(onReturn)
  useOnForeground(onReturn)

  // For a clip from another tab or screen whose response arrives late.
  useOnClipResult(({action}) => {
    // An unclip needs no request, since useStillClipped already removes that coupon.
    if (isClipped && isActive && isFocused && action === CLIP) fetchCoupons('returned')
  })

  // Returns its own cleanup, which runs when the tab is left. The reset of the sort label doesn't
  // cause a request, because the reload effect sees an inactive tab by then.
  const enter = useEffectEvent(() => {
    GAManager.couponView = eventValues.LIST_VIEW
    GAManager.couponType = tab.couponType
    if (isClipped) dispatch(setSelectedSortValue({sortValue: getInitialSort()}))
    return () => {
      setSortLabel(getInitialSort())
      setIsListView(false)
      setPhase('starting')
      hideNotice()
    }
  })
  useEffect(() => (isActive ? enter() : undefined), [isActive])

  // These tabs' header has no title, so events name no list until the next focus.
  const hasUntitledHeader = isActive && !isClipped && coupons.length > 0
  // Has to stay below the effect that calls `enter`: effects run in order, so with stored coupons
  // the name is set first and then blanked.
  useEffect(() => {
    if (hasUntitledHeader) GAManager.couponType = ''
  }, [hasUntitledHeader])

  // A quiet reload still counts as loading if the tab has no coupons, so the empty text doesn't
  // appear before the answer.
  return {
    tab,
    coupons,
    isLoading: phase === 'starting' || (loading && (phase === 'asked' || coupons.length === 0)),
    sortLabel,
    // Sends no request itself: the new label triggers the reload effect, and choosing the current
    // label again loads nothing.
    onApplySort: (label: string) => {
      setSortLabel(label)
      hideNotice()
    },
    isListView,
    setIsListView,
    isNoticeShown,
    hideNotice,
    refresh: () => fetchCoupons(),
  }
}

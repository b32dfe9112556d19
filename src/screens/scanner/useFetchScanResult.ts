import {skipToken, useQuery} from '@tanstack/react-query'
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {useIsFocused} from '@/hooks/useFocus'
import {useOnNewAudience} from '@/hooks/useOnNewAudience'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import {resetCodeScannedData, type ScanCodeRecord} from '@/slices/scanProduct'
import {getScanProductSelector} from '@/slices/selectors'
import {QueryKeys} from '@/utils/constants/queryKeys'
import {isSameLookup, type Lookup, toLookup} from './codes'
import {type Finding, LookupRefused, lookUp} from './lookUp'

type ScanListeners = {
  /** Called for each new code from the camera. Without a lookup it is a QR code that contains no coupon link. */
  onCode: (lookup?: Lookup) => void
  onFinding: (finding: Finding) => void
  /** `wasSent` is false if the device is offline. */
  onFailure: (wasSent: boolean) => void
  /** While the shopper is typing a code, a failed one in front of the camera isn't looked up again. */
  isTyping: boolean
}

/** Limits the requests for a code that stays in front of the camera while the server fails. */
const retryPauseMs = 3000

/** Looks up codes from the camera and from `onBarcodeReceived`. Calls each listener once per code or result. */
export const useFetchScanResult = ({onCode, onFinding, onFailure, isTyping}: ScanListeners) => {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const scanData = useAppSelector(state => getScanProductSelector(state).scanData)
  const [lookup, setLookup] = useState<Lookup>()
  const [isRetryWanted, setIsRetryWanted] = useState(false)
  const lastScan = useRef<ScanCodeRecord>({})
  const reported = useRef<Lookup>(undefined)

  const {data, error, errorUpdatedAt, isLoading, refetch} = useQuery({
    queryKey: [QueryKeys.CodeScanResult, lookup?.code, lookup?.kind],
    queryFn: lookup ? () => lookUp(lookup) : skipToken,
    // Not cached, because a price found minutes ago may be outdated at the next scan.
    gcTime: 0,
  })
  useOnNewAudience(() => {
    if (data) refetch()
  })
  const failure = data ? null : error
  const isCurrent = (other?: Lookup) => isSameLookup(other, lookup)

  /** Always sets a new object, so that looking up the same code again counts as a new lookup. */
  const takeCode = (next?: Lookup) => {
    setIsRetryWanted(false)
    setLookup(next && {...next})
    if (error && isCurrent(next)) refetch()
  }

  const onScan = useEffectEvent((scan: ScanCodeRecord) => {
    const last = lastScan.current
    lastScan.current = scan
    if (scan === last) return
    if (!scan.data) {
      if (last.data) takeCode(undefined)
      return
    }
    const next = toLookup(scan)
    if (scan.data === last.data) {
      if (failure && isCurrent(next)) setIsRetryWanted(true)
      return
    }
    onCode(next)
    if (next) takeCode(next)
  })
  useEffect(() => {
    if (isFocused) onScan(scanData)
  }, [isFocused, scanData])

  const retry = useEffectEvent(() => takeCode(lookup))
  useEffect(() => {
    if (!isRetryWanted || !isFocused || isTyping) return
    const timer = setTimeout(() => retry(), errorUpdatedAt + retryPauseMs - Date.now())
    return () => clearTimeout(timer)
  }, [isRetryWanted, isFocused, isTyping, errorUpdatedAt])

  const reportFinding = useEffectEvent((finding: Finding) => {
    if (reported.current !== lookup) onFinding(finding)
    reported.current = lookup
  })
  useEffect(() => {
    if (lookup && data) reportFinding(data)
  }, [lookup, data])

  const reportFailure = useEffectEvent(onFailure)
  useEffect(() => {
    if (failure) reportFailure(failure instanceof LookupRefused)
  }, [failure])

  return {
    lookup,
    isLoading,
    productData: data?.product,
    scannedCouponData: data?.coupon,
    onBarcodeReceived: (code: string) => takeCode({kind: 'product', code}),
    resetScanData: () => {
      dispatch(resetCodeScannedData())
      takeCode(undefined)
    },
  }
}

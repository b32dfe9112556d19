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
  /** The camera has delivered another code; without a lookup it is a QR code that names no coupon. */
  onCode: (lookup?: Lookup) => void
  onFinding: (finding: Finding) => void
  /** `wasSent` is false while the device is offline. */
  onFailure: (wasSent: boolean) => void
  /** The shopper is typing a code: a failed one that is still under the camera waits. */
  isTyping: boolean
}

/** A code that stays under the camera must not hammer a failing service. */
const retryPauseMs = 3000

/** Looks up the codes of the camera and those handed in. Each listener hears once of each code or answer. */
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
    // A price found minutes ago is no answer to a new scan.
    gcTime: 0,
  })
  useOnNewAudience(() => {
    if (data) refetch()
  })
  const failure = data ? null : error
  const isCurrent = (other?: Lookup) => isSameLookup(other, lookup)

  /** Always a new record, so that the same code counts as asked again. */
  const takeCode = (next?: Lookup) => {
    setIsRetryWanted(false)
    setLookup(next && {...next})
    if (error && isCurrent(next)) refetch()
  }

  const onScan = useEffectEvent((scan: ScanCodeRecord) => {
    const last = lastScan.current
    lastScan.current = scan
    if (scan === last || !scan.data) return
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

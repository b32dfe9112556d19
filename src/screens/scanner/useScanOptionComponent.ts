/*
 * Turns camera scans and typed codes into a result, a loader or a prompt. Both kinds of code go
 * through `useFetchScanResult`, whose listeners set the flags below, save what was found and send
 * the reports. The lookup it returns also feeds the coupon check, and `prompt` is derived from the
 * flags on each render.
 */
import {useEffect, useState} from 'react'
import {useScreenView} from '@/hooks/useScreenView'
import {onAppStateChange} from '@/platform/appState'
import {useAppSelector} from '@/slices/hooks'
import {getScanProductSelector} from '@/slices/selectors'
import {screenName} from '@/utils/analyticsNames'
import {reportScan, reportScanError} from './scanEvents'
import {ScanHistoryItemType, saveScanHistoryData} from './storedScans'
import {useCodeEntry} from './useCodeEntry'
import {useFetchScanResult} from './useFetchScanResult'
import {useQualifyCheck} from './useQualifyCheck'

export type ScanOptions = {
  checkIfProductQualify?: boolean
  couponId?: string
  isTorchOn: boolean
  setIsTorchOn: (isOn: boolean) => void
}

/** The text of the sheet while it shows no result. */
type ScanPrompt = 'notFound' | 'invalidCode' | 'enterCode' | 'scan'

/** The scan flow, from a scanned or typed code to the content of the sheet. */
export const useScanOptionComponent = ({
  checkIfProductQualify,
  couponId,
  isTorchOn,
  setIsTorchOn,
}: ScanOptions) => {
  const scanData = useAppSelector(state => getScanProductSelector(state).scanData)
  const entry = useCodeEntry()
  const {typedText} = entry.field
  /** True until a button is pressed. */
  const [isNotFound, setIsNotFound] = useState(false)
  /** True until the server responds again. */
  const [hasFailed, setHasFailed] = useState(false)
  /** Set until the next code. */
  const [codeProblem, setCodeProblem] = useState<'notFound' | 'invalidCode'>()

  useScreenView(screenName.SCAN_PRODUCT)
  useEffect(() => onAppStateChange(state => state !== 'active' && setIsTorchOn(false)), [setIsTorchOn])

  const showNotFound = () => {
    setIsNotFound(true)
    // A late response for a scanned code must not hide the code that the shopper is typing.
    if (!typedText || lookup?.code === typedText) entry.hide()
    reportScanError({typedText, scanData}, 'productNotFoundError')
  }

  const {lookup, isLoading, productData, scannedCouponData, onBarcodeReceived, resetScanData} =
    useFetchScanResult({
      onCode: next => {
        // After a camera code `typedText` is empty, so a later report doesn't carry an old number
        // and `showNotFound` closes the field.
        entry.clearText()
        setCodeProblem(next ? undefined : 'invalidCode')
        if (!next) reportScanError({scanData}, 'couponIdNotFound')
      },
      onFinding: ({product, coupon, missing}) => {
        setHasFailed(false)
        if (missing === 'product') showNotFound()
        if (missing === 'coupon') setCodeProblem('notFound')
        // If a finding has both, the product wins, in the history as well as in the report.
        const found = product ?? coupon
        if (!found) return
        saveScanHistoryData(found.id, product ? ScanHistoryItemType.PRODUCT : ScanHistoryItemType.COUPON)
        setIsTorchOn(false)
        entry.hide()
        reportScan({typedText, scanData, isCoupon: !product})
      },
      onFailure: wasSent => {
        // Both kinds of failure show the `notFound` prompt, but an offline one leaves the field
        // open and isn't reported as a missing product.
        setHasFailed(true)
        if (wasSent) showNotFound()
      },
      isTyping: entry.isShown,
    })
  // Without `checkIfProductQualify` the coupon's id is held back, which turns the check off.
  const {isChecking, verdict} = useQualifyCheck(lookup, checkIfProductQualify ? couponId : undefined)

  const barCodeSubmitButtonPressed = () => {
    if (entry.validate()) {
      // `onCode` isn't called for typed codes, so the problem of the last scan has to be cleared
      // here.
      setCodeProblem(undefined)
      onBarcodeReceived(typedText)
    } else if (typedText) reportScanError({typedText, scanData}, 'barcodeEnterError')
  }

  const showEntry = (isShown: boolean) => {
    entry.reset({isShown})
    setIsNotFound(false)
  }

  const usualPrompt = entry.isShown ? 'enterCode' : 'scan'
  // A failed lookup outranks a problem with the code, which outranks the usual prompt: an unusable
  // QR code scanned while the field is open gives `invalidCode`, not `enterCode`.
  const prompt: ScanPrompt = isNotFound || hasFailed ? 'notFound' : (codeProblem ?? usualPrompt)

  // `isChecking` is true from the moment of the lookup, so it counts as loading only once there is
  // a product to show.
  return {
    isLoading: isLoading || (isChecking && productData !== undefined),
    productData,
    scannedCouponData,
    verdict,
    prompt,
    showEnterCodeModal: entry.isShown,
    /** The props of `EnterCodeComponent`. */
    entry: {...entry.field, barCodeSubmitButtonPressed},
    onTorchPress: () => {
      setIsNotFound(false)
      setIsTorchOn(!isTorchOn)
    },
    onEnterCodePress: () => {
      showEntry(true)
      setIsTorchOn(false)
    },
    closeResult: () => {
      showEntry(false)
      resetScanData()
    },
  }
}

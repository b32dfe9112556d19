/*
 * Reports scans to analytics, as either a success or an error event. Both take their parameters
 * from `describe`, so they can be compared field by field, and the error event adds its reason.
 */
import {getLocalizedString} from '@/localization/localization'
import {qrSymbology} from '@/platform/barcodes'
import type {ScanCodeRecord} from '@/slices/scanProduct'
import {eventName} from '@/utils/analyticsNames'
import {returnCurrentDate, returnCurrentTimeStamp} from '@/utils/dates'
import {GAManager} from '@/utils/GAManager'

type Scan = {typedText?: string; scanData: ScanCodeRecord; isCoupon?: boolean}

/**
 * Typed text wins over scanned data, and a missing symbology is reported with the manual-entry
 * label. The time and date are those of the report.
 */
const describe = ({typedText, scanData, isCoupon}: Scan) => ({
  event_parameter1: typedText || scanData.data,
  event_parameter2: scanData.symbology ?? getLocalizedString('scanProduct.enterBarCode'),
  event_parameter4: scanData.symbologyType === qrSymbology ? 'QRcode' : 'barcode',
  event_parameter6: isCoupon ? 'coupon' : 'Product',
  barcode_scanned_time: returnCurrentTimeStamp(),
  barcode_scanned_date: returnCurrentDate(),
})

export const reportScan = (scan: Scan) => GAManager.trackEvent(eventName.BARCODE_SCAN, describe(scan))

/**
 * `reason` completes a localization key, so each new one needs a text under `scanProduct`.
 */
export const reportScanError = (
  scan: Scan,
  reason: 'productNotFoundError' | 'barcodeEnterError' | 'couponIdNotFound',
) =>
  GAManager.trackEvent(eventName.BARCODE_SCAN_ERROR, {
    ...describe(scan),
    event_parameter3: getLocalizedString(`scanProduct.${reason}`),
  })

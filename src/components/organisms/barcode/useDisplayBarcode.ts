/*
 * Turns the stored phone number and coupon count into the barcode's value and the texts around it.
 */
import {useProfile, useStored} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import {getClippedCouponCount} from '@/utils/couponStorage'

export const getClippedCoupons = (count: number) =>
  `${count} ${getLocalizedString(count > 1 ? 'myBarcode.coupons' : 'myBarcode.coupon')} ${getLocalizedString('myBarcode.clipped')}`

/**
 * Groups the first ten digits and leaves further ones at the end; shorter numbers stay ungrouped.
 */
export const getFormattedPhoneNumber = (phoneNumber: string) =>
  phoneNumber.replace(/\D/g, '').replace(/(\d{3})(\d{3})(\d{4})/, '$1-$2-$3')

/** Only reads stored values, so the barcode also works offline. */
export const useDisplayBarcode = () => {
  // The barcode gets the number as stored, not as formatted: ten digits give a value of 15
  // characters.
  const phoneNumber = useProfile()?.phoneNumber ?? ''
  const count = useStored(getClippedCouponCount)
  return {
    scanData: phoneNumber.length > 1 ? `4440${phoneNumber}5` : undefined,
    phoneLine: getFormattedPhoneNumber(phoneNumber),
    countText: getClippedCoupons(count),
  }
}

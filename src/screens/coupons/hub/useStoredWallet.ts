/*
 * Gives components the coupon wallet from local storage, read through useStored under a single
 * key.
 */
import {useStored} from '@/hooks/useStored'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import type {CouponWalletRecord} from '@/types/user'

export const useStoredWallet = () =>
  useStored(() => LocalStorage.getItem<CouponWalletRecord>(StorageKeys.IBOTTA_COUPON_WALLET))

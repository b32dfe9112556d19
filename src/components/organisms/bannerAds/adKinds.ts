import type {BannerAdRecord} from '@/types/bannerAd'

// An ad without `inHouseAd` is neither in-house nor paid.

export const isInHouseAd = ({inHouseAd}: BannerAdRecord) =>
  inHouseAd
    ?.normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase() === 'yes'

export const isPaidAd = ({inHouseAd}: BannerAdRecord) => inHouseAd?.trim().toLowerCase() === 'no'

export const isCouponAd = ({coupons}: BannerAdRecord) => Boolean(coupons?.length)

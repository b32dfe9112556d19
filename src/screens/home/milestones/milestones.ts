import {getLocalizedString} from '@/localization/localization'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import type {CouponWalletRecord} from '@/types/user'
/** In dollars. Each is the start of a band. */
export const thresholds = [10, 50, 100, 250]

const seenKeys = [
  StorageKeys.IBOTTA_THRESHOLD_1_KEY,
  StorageKeys.IBOTTA_THRESHOLD_2_KEY,
  StorageKeys.IBOTTA_THRESHOLD_3_KEY,
  StorageKeys.IBOTTA_THRESHOLD_4_KEY,
]

/** The index in `thresholds`; -1 below the first one and for NaN. */
export const getBand = (savings: number) => thresholds.filter(threshold => savings >= threshold).length - 1

/** Returns the lifetime savings if this device hasn't seen their band yet, and marks it as seen. */
export const takeNewMilestone = () => {
  const wallet = LocalStorage.getItem<CouponWalletRecord>(StorageKeys.IBOTTA_COUPON_WALLET)
  const savings = Number(wallet?.savingsHistory?.lifetimeSavings) / 100
  const key = seenKeys[getBand(savings)]
  if (!key || LocalStorage.getItem<Record<string, boolean>>(key)?.[key]) return undefined
  LocalStorage.saveItem(key, {[key]: true})
  return savings
}

const text = getLocalizedString

const titles = [
  (name: string) => `${text('lifeTimeSavingTitleDescription1.title')} ${name}!`,
  (name: string) => `${text('lifeTimeSavingTitleDescription2.title')}${name}!`,
  (name: string) => `${text('lifeTimeSavingTitleDescription3.title')}${name}!`,
  (name: string) =>
    `${text('lifeTimeSavingTitleDescription4.title1')}${name}${text('lifeTimeSavingTitleDescription4.title2')}`,
]

const sentences = [
  ['lifeTimeSavingTitleDescription1.text1', 'lifeTimeSavingTitleDescription1.text2'],
  ['lifeTimeSavingTitleDescription2.text1', 'lifeTimeSavingTitleDescription2.text2'],
  ['lifeTimeSavingTitleDescription3.text1', 'lifeTimeSavingTitleDescription3.text2'],
  ['lifeTimeSavingTitleDescription4.text1', 'lifeTimeSavingTitleDescription4.text2'],
] as const

/** The amount is the threshold that was reached, not the savings. */
export const getMilestoneTexts = (savings: number, name: string) => {
  const band = getBand(savings)
  const [before, after] = sentences[band]
  return {title: titles[band](name), before: text(before), amount: `$${thresholds[band]}`, after: text(after)}
}

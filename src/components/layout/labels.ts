/*
 * Collects localized labels under fixed keys. The texts are looked up once, when the module is
 * first loaded, so the localization must be able to answer by then, and a later change of language
 * doesn't reach these objects.
 */
import {getLocalizedString} from '@/localization/localization'

/** The profile's fields are identified by their labels, so each label must be unique. */
export const ProfileFields = {
  name: getLocalizedString('profileUpdate.name'),
  dateOfBirth: getLocalizedString('profileUpdate.dateOfBirth'),
  zipCode: getLocalizedString('profileUpdate.zipCode'),
  changePassword: getLocalizedString('profileUpdate.changePassword'),
  email: getLocalizedString('profileUpdate.email'),
  phoneNumber: getLocalizedString('profileUpdate.phoneNumber'),
  associateIDNo: getLocalizedString('profileUpdate.associateIDNumber'),
}

export const WalletSavingsDropDownItems = {
  lifeTimeSavings: getLocalizedString('wallet.lifetimeSavings'),
  savingsThisYear: getLocalizedString('wallet.savingsThisYear'),
  savingsThisMonth: getLocalizedString('wallet.savingsThisMonth'),
  totalSavings: getLocalizedString('wallet.totalAvailableSaving'),
}

/**
 * Fixed English text, not looked up like the labels above.
 */
export const HOTSPOT_NEW = "What's New"

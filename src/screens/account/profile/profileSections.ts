/*
 * Builds the titled sections of rows that describe a profile. Each row carries the text to show
 * and, in `fieldTitle`, the `ProfileFields` label of the part it stands for, which is also how the
 * editor and its rules are chosen. A null profile still gives the rows, with empty values.
 */
import {ProfileFields} from '@/components/layout/labels'
import {isKXApp} from '@/config/brand'
import {getLocalizedString, type LocalizationKey} from '@/localization/localization'
import type {UserProfile} from '@/types/user'

export type ProfileRow = {category: string; value: string; fieldTitle: string; isLocked?: boolean}

/**
 * Has a fixed length, so it tells nothing about the length of the real password.
 */
const passwordMask = '*'.repeat(14)

const row = (label: LocalizationKey, fieldTitle: string, value?: string | null): ProfileRow => ({
  category: getLocalizedString(label),
  value: value ?? '',
  fieldTitle,
})

/**
 * Expects bare digits: 7575550177 becomes (757) 555-0177. A missing number is passed on, and `row`
 * turns it into an empty string.
 */
const formatPhone = (phone?: string) =>
  phone && `(${phone.slice(0, 3)}) ${phone.slice(3, 6)}-${phone.slice(6)}`

export const getProfileSections = (profile: UserProfile | null, isEmailEditEnabled: boolean) => {
  // Names that are missing are filtered out before joining, so a lone last name gets no leading
  // space. The email is locked only if there is one, which lets a shopper without an email add it.
  const {firstName, lastName, dob, zipcode, email, phoneNumber, associate, iamAssociateCode} = profile ?? {}
  return [
    {
      title: getLocalizedString('profile.personalSectionTitle'),
      data: [
        row('profile.nameCategory', ProfileFields.name, [firstName, lastName].filter(Boolean).join(' ')),
        row('profile.dobCategory', ProfileFields.dateOfBirth, dob),
        row('profile.zipCodeCategory', ProfileFields.zipCode, zipcode),
        row('profile.passwordCategory', ProfileFields.changePassword, profile && passwordMask),
      ],
    },
    {
      title: getLocalizedString('profile.contactSectionTitle'),
      data: [
        {
          ...row('profile.emailCategory', ProfileFields.email, email),
          isLocked: Boolean(email) && !isEmailEditEnabled,
        },
        row('profile.phoneNumberCategory', ProfileFields.phoneNumber, formatPhone(phoneNumber)),
        ...(associate && isKXApp()
          ? [row('profileUpdate.associateIDNumber', ProfileFields.associateIDNo, iamAssociateCode)]
          : []),
      ],
    },
  ]
}

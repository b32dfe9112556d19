/*
 * Checks that the Zolvane app replaces the brand name in exactly the texts listed in `brandTexts`.
 * The brand is mocked for the whole file, so each lookup takes the replacing path.
 */
import {brandTexts} from './brandTexts'
import {getLocalizedString, type LocalizationKey} from './localization'
import {texts} from './texts'

jest.mock('@/platform/pageSettings', () => ({pageSettings: {brand: 'ZV'}}))

it('Zolvane calls itself by its own name, also within a whole section', () => {
  for (const key of brandTexts) expect(getLocalizedString(key as LocalizationKey)).toContain('Zolvane')
  // The heading is listed and the consent isn't, so one section must come back with both names in
  // it.
  expect(getLocalizedString('signUP')).toMatchObject({
    signUpHeading: 'Sign up for Zolvane',
    userConsenttext1: 'I want to receive news and promotional emails from Kovex',
  })
})

/**
 * Collects the full keys of the texts that still say Kovex. List items get their index as the last
 * name.
 */
const keysNamingKovex = (entry: unknown, key: string): string[] => {
  if (typeof entry === 'string') return entry.includes('Kovex') ? [key] : []
  return Object.entries(entry as object).flatMap(([name, part]) => keysNamingKovex(part, `${key}.${name}`))
}

it('Zolvane names Kovex only in consents, the copyright and the coupon programme', () => {
  const sections = Object.keys(texts) as LocalizationKey[]
  // The order counts too: it follows the sections in `texts`. A new text with Kovex fails here
  // until it is added to `brandTexts` or to this list.
  expect(sections.flatMap(name => keysNamingKovex(getLocalizedString(name), name))).toEqual([
    'signUP.userConsenttext1',
    'signUP.userConsenttext3',
    'emailUpdates.settingDescription',
    'smsNotifications.settingDescription1',
    'privacyOptions.settingDescription',
    'privacyOptions.settingDescriptionForPrivacy1',
    'accountSettingsFooter.copyright',
    'couponDetail.couponShareMessage',
    'signUpSmsUpdates.labelMessage1',
  ])
})

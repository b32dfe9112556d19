import {brandTexts} from './brandTexts'
import {getLocalizedString, type LocalizationKey} from './localization'

jest.mock('@/platform/pageSettings', () => ({pageSettings: {brand: 'ZV'}}))

it('Zolvane calls itself by its own name, also within a whole section', () => {
  for (const key of brandTexts) expect(getLocalizedString(key as LocalizationKey)).toContain('Zolvane')
  expect(getLocalizedString('signUP')).toMatchObject({
    signUpHeading: 'Sign up for Zolvane',
    userConsenttext1: 'I want to receive news and promotional emails from Kovex',
  })
})

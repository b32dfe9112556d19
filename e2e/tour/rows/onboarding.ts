/*
 * Walks through the screens after a first login. Rows have no `as`, so the app starts at
 * onboarding, and each helper goes one screen further than the one before: login, biometrics,
 * welcome.
 */
import type {Page} from '@playwright/test'
import {press} from '@/e2e/journey'
import type {Brand} from '@/e2e/launch'
import {logIn, skipStores} from '@/e2e/signIn/signIn'
import type {TourRow} from '../row'

const toLogin = ['Onboarding:LoginBtn']

const passBiometrics = async (page: Page) => {
  await logIn(page)
  await press(page, 'Biometric:NotNowLink')
}

const passWelcome = async (page: Page, brand: Brand) => {
  await passBiometrics(page)
  // Only KX has the welcome screen. Pressing its button for ZV would wait until the timeout.
  if (brand === 'KX') await press(page, 'WelcomeScreen:StartSavingButton')
}

export const rows: TourRow[] = [
  {name: 'biometrics', screen: 'Biometric', press: toLogin, steps: page => logIn(page)},
  {name: 'welcome', screen: 'WelcomeScreen', press: toLogin, steps: passBiometrics, only: 'KX'},
  {name: 'location', screen: 'enableMyLocation', press: toLogin, steps: passWelcome},
  {
    name: 'notifications',
    screen: 'EnableNotification',
    device: {permissionAnswers: {location: 'blocked'}},
    press: toLogin,
    // Location is blocked from the start, so sharing it leads to the stores, which are skipped.
    steps: async (page, brand) => {
      await passWelcome(page, brand)
      await press(page, 'EnableMyLocation:HandleShareMyLocation')
      await skipStores(page)
    },
  },
]

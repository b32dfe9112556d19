import './sandbox'
import {render, waitFor} from '@testing-library/react-native'
import {Navigation} from '@/navigation/Navigation'
import {AppProviders, signIn} from './openScreen'
import {shownStack} from './steps'

/** Signs Ann in and renders the whole navigation, with the real tabs and screens. */
export const startAtHome = async () => {
  await signIn()
  render(<Navigation setIsNavigationReady={() => undefined} />, {wrapper: AppProviders})
  await waitFor(() => expect(shownStack()).toBe('TabHome: Home'))
}

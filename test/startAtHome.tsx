import './sandbox'
import {render, waitFor} from '@testing-library/react-native'
import {Provider} from 'react-redux'
import {Navigation} from '@/navigation/Navigation'
import {store} from '@/requests/store'
import {signIn} from './openScreen'
import {shownStack} from './steps'

/** Signs Ann in and renders the whole navigation, with the real tabs and screens. */
export const startAtHome = async () => {
  await signIn()
  render(
    <Provider store={store}>
      <Navigation setIsNavigationReady={() => undefined} />
    </Provider>,
  )
  await waitFor(() => expect(shownStack()).toBe('TabHome: Home'))
}

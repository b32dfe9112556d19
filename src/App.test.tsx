import {render, screen} from '@testing-library/react-native'
import {sandbox} from '../test/sandbox'
import {App} from './App'
import {device, resetDevice} from './platform/__mocks__/device'

beforeEach(() => {
  resetDevice()
  device.remoteConfig = sandbox.remoteConfig()
})

it('draws the first screen', async () => {
  render(<App />)
  expect(await screen.findByText('OnBoardingScreen')).toBeVisible()
})

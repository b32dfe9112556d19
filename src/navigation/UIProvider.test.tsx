import {act, screen, waitFor} from '@testing-library/react-native'
import {useEffect} from 'react'
import {openWidget, signIn} from '@/test/openScreen'
import {useUIElements} from '@/components/organisms/uiElements'
import {logOutUser} from '@/localStorage/session'

function RefusedClip() {
  const {showCustomError} = useUIElements()
  useEffect(() => showCustomError(true, 410), [showCustomError])
  return null
}

it('takes the toast of a refused clip away when the shopper signs out', async () => {
  await signIn()
  openWidget(<RefusedClip />)
  expect(await screen.findByText('Coupon Not Available')).toBeVisible()
  act(() => logOutUser())
  await waitFor(() => expect(screen.queryByText('Coupon Not Available')).toBeNull())
})

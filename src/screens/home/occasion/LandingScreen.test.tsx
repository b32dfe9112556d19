import {screen} from '@testing-library/react-native'
import {openScreen} from '../../../../test/openScreen'
import {sandbox} from '../../../../test/sandbox'
import {store} from '../../../requests/store'
import {setError} from '../../../slices/error'

const open = () => openScreen('landingOccasion', {params: {occasionName: 'picnic'}})
const find = (text: string) => screen.findByText(text, {}, {timeout: 30_000})

it('draws its blocks whatever error an earlier screen has left', async () => {
  store.dispatch(setError({statusCode: 404, screenName: 'Product'}))
  open()
  expect(await find('Picnic Bestsellers')).toBeVisible()
  expect(await find('Coupons That Fit')).toBeVisible()
})

it.each([
  [403, 'Store Not Found'],
  [404, 'Something has gone wrong'],
])('explains a refusal with status %i', async (status, title) => {
  sandbox.fail('GET', '/content-exp-svc/*', status)
  open()
  expect(await find(title)).toBeVisible()
})

/*
 * Checks that the key goes only to addresses with the API's scheme, host and port. The path "/v2"
 * plays no part, and a relative address gets no key.
 */
import {getPictureHeaders, setPictureAccess} from './pictureAccess'

it.each([
  ['https://api.example/pictures/1.png', true],
  ['https://api.example:8443/pictures/1.png', false],
  ['http://api.example/pictures/1.png', false],
  ['https://api.example.ads.test/1.png', false],
  ['https://api.example@ads.test/1.png', false],
  ['/pictures/1.png', false],
])('the key goes along to %s: %s', (url, isSent) => {
  setPictureAccess(() => ({host: 'https://api.example/v2', apiKey: 'secret'}))
  expect(getPictureHeaders(url)).toEqual(isSent ? {'x-api-key': 'secret'} : undefined)
})

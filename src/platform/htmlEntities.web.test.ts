/** @jest-environment jsdom */
import * as phone from './htmlEntities'
import * as browser from './htmlEntities.web'

// The second row guards against decoding twice: `&amp;lt;` must give `&lt;`, not `<`. Unknown
// names stay unchanged.
it.each([
  ['Caf&eacute; &amp; Bar&#39;s &#x20AC;5', "Café & Bar's €5"],
  ['&lt;b&gt; &amp;lt; A&ampB', '<b> &lt; A&B'],
  ['&brand; 5 & 6 &', '&brand; 5 & 6 &'],
])('reads %s like a phone', (text, expected) => {
  expect(browser.decodeEntities(text)).toBe(expected)
  expect(phone.decodeEntities(text)).toBe(expected)
})

/*
 * Checks which content documents count as usable.
 */
import {readOnboardingPages, readWelcomePage} from './onboardingContent'

it.each([
  ['text', undefined],
  [[null, {title: {en: 'Save'}}], undefined],
  [
    [null, {title: {}, description: 'More'}, {title: 'Save'}],
    [{description: 'More'}, {title: 'Save'}],
  ],
])('leaves the unusable pages out of %j', (components, pages) => {
  // A record in place of a text costs only that field: the page with an empty record as title
  // stays because of its description.
  expect(readOnboardingPages(JSON.stringify({content: {components}}))).toEqual(pages)
})

it('takes no welcome whose title is a record', () => {
  // A welcome needs a title, so here the whole document is refused.
  expect(readWelcomePage({content: {title: {en: 'Hello'}}})).toBeUndefined()
})

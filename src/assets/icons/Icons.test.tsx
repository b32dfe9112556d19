/*
 * Renders the entries of `Icons` and checks the resulting SVG root: that it has a size, which
 * source of the size wins, and that paired icons differ. The names come from the table itself, so
 * a new drawing is tested without a change here.
 */
import {render} from '@testing-library/react-native'
import type {Icon} from './drawing'
import {type IconName, Icons} from './Icons'

/**
 * The PNG entries are image sources, not components, and can't be rendered as JSX.
 */
const drawings = Object.keys(Icons).filter(name => !name.endsWith('PNG'))

/**
 * The cast is sound only for names that aren't PNG entries.
 */
const iconOf = (name: string) => Icons[name as IconName] as Icon
const draw = (name: string, props = {}) => {
  // The capital letter matters: JSX takes a lower-case name for a built-in element.
  const Drawing = iconOf(name)
  return render(<Drawing {...props} />).toJSON() as {props: Record<string, unknown>}
}

it('draws every picture', () => {
  // `name` is in both objects so that a failure tells which icon broke.
  for (const name of drawings)
    expect({name, ...draw(name).props}).toMatchObject({name, bbWidth: expect.any(Number)})
})

it('draws at its own size unless the caller or the style gives one', () => {
  expect(draw('NoStoreIcon').props).toMatchObject({bbWidth: 160, bbHeight: 160})
  expect(draw('NoStoreIcon', {width: 40, height: 30}).props).toMatchObject({bbWidth: 40, bbHeight: 30})
  // The list of styles also checks that `keepSize` flattens it before the size is read.
  expect(draw('Notifications', {style: [{width: 90}, {height: 80}]}).props).toMatchObject({
    bbWidth: 90,
    bbHeight: 80,
  })
})

it.each([
  ['HeaderIcon', 'HeaderIconZV'],
  ['HomepageLogo', 'HomepageLogoZV'],
  ['KXSelectedCheckbox', 'ZVSelectedCheckbox'],
  ['FaceIdIcon', 'FaceIdIconZV'],
  ['FingerPrintIcon', 'FingerPrintIconZV'],
  ['OpenLock', 'OpenLockZV'],
  ['LocationIcon', 'LocationIconZV'],
  ['Bell', 'BellZV'],
  ['SearchNoResult', 'SearchNoResultZV'],
  ['ShoppingBasket', 'ShoppingBasketZV'],
  ['MapPinSelected', 'MapPinSelectedZV'],
  ['MapPinUnselected', 'MapPinUnselectedZV'],
  ['CreditCard', 'EbtZV'],
  ['RadioSelected', 'RadioSelectedZV'],
  ['TabAddBookSelected', 'TabAddBookSelectedZV'],
])('draws %s and %s differently', (kovex, zolvane) => {
  // Compares the whole rendered trees, so a different colour is enough.
  expect(draw(kovex)).not.toEqual(draw(zolvane))
})

/*
 * Compares sorted name lists, so a name that is listed twice fails too.
 */
import {screens} from '../../src/navigation/screens'
import {rows, withoutRow} from './rows'

it('has a row for every screen, or the reason why not', () => {
  const named = [...Object.values(rows), withoutRow].flatMap(Object.keys)
  expect(named.sort()).toEqual(Object.keys(screens).sort())
})

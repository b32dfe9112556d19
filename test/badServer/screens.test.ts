/*
 * Checks that the tables together name exactly the registered screens, and then registers the
 * screen tests.
 */
import '../sandbox'
import {screens} from '@/navigation/screens'
import {actions} from './actions'
import {rows, screensThatAskNothing} from './rows'
import {describeScreens} from './table'

it('has a line for every screen that asks a server', () => {
  // 'CouponScreen: clipped' counts as `CouponScreen`, and the set drops the repetition.
  const named = new Set([
    ...Object.keys({...rows, ...actions}).map(name => name.split(':')[0]),
    ...screensThatAskNothing,
  ])
  expect([...named].sort()).toEqual(Object.keys(screens).sort())
})

describeScreens()

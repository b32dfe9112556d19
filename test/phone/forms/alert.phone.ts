/*
 * Checks when an alert reaches the system's `Alert`, which a spy replaces. Both tests share the
 * alert module's memory of what is open, so their order and their titles matter.
 */
import {Alert, AppState, type AppStateStatus, Platform} from 'react-native'
import {showAlert} from '@/platform/alert'

const isAndroid = Platform.OS === 'android'
const shown = jest.spyOn(Alert, 'alert').mockImplementation(() => undefined)
/**
 * Empties the record, so each check sees only the alerts since the last one.
 */
const titles = () => shown.mock.calls.splice(0).map(([title]) => title)

it('shows an alert again that another has replaced', () => {
  showAlert({title: 'First'})
  showAlert({title: 'First'})
  expect(titles()).toEqual(['First'])
  showAlert({title: 'Second'})
  showAlert({title: 'First'})
  // iOS stacks alerts, and the first one is still open.
  expect(titles()).toEqual(isAndroid ? ['Second', 'First'] : ['Second'])
})

it('holds an alert back that Android would drop in the background', () => {
  // Must come before `showAlert`, because the spy records only listeners added after it.
  const listen = jest.spyOn(AppState, 'addEventListener')
  const inState = (currentState: AppStateStatus) => Object.assign(AppState, {currentState})
  inState('background')
  showAlert({title: 'Third'})
  expect(titles()).toEqual(isAndroid ? [] : ['Third'])
  if (!isAndroid) return
  inState('active')
  for (const [, tell] of listen.mock.calls) tell('active')
  expect(titles()).toEqual(['Third'])
})

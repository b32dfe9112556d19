import '../sandbox'
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {isAppZV} from '../../src/config/brand'
import {navigationRef} from '../../src/navigation/navigationRef'
import {screens} from '../../src/navigation/screens'
import {device} from '../../src/platform/__mocks__/device'
import {configureApp, openScreen, signIn} from '../openScreen'
import {type Fault, faults, line, untilQuiet} from './faults'
import type {Row} from './rows'

const eventually = (check: () => void) => waitFor(check, {interval: 20, onTimeout: error => error})

/** One walk through the tree: the library's queries cost more than drawing it does. */
const look = () => {
  const views = screen.UNSAFE_root.findAll(({type}) => typeof type === 'string')
  return {
    texts: views
      .filter(({type}) => String(type) === 'Text')
      .map(({children}) => children.filter(child => typeof child === 'string').join('')),
    labels: views.map(({props}) => String(props.accessibilityLabel)),
    pull: views.find(({props}) => props.refreshControl)?.props.refreshControl.props.onRefresh,
  }
}

const complaintsAbout = (row: Row) => {
  const {texts, labels} = look()
  const needsWayBack = !row.isRoot && !row.isStep
  const hasWayBack = [...labels, ...texts].some(name => /\bback( button| to home)?$|^cancel/i.test(name))
  return [
    // Error boundaries, those of single rows too, and workflows report here what they catch.
    ...device.crashLog.errors.map(error => `throws ${(error as Error).stack?.split('\n', 3).join('')}`),
    ...device.crashLog.lines.filter(entry => /failed: \w*Error/.test(entry)),
    ...texts.filter(text => /undefined|\bnull\b|NaN|Invalid Date|\[object|<html/.test(text)),
    labels.includes('loading') && 'keeps loading',
    !texts.some(Boolean) && 'is blank',
    needsWayBack && !hasWayBack && 'has no way back',
  ].filter(Boolean)
}

const open = async (row: Row) => {
  const {sent} = line
  openScreen(...row.open)
  await row.steps?.()
  await eventually(() => expect(line.sent).toBeGreaterThan(sent))
  await untilQuiet()
}

/** What a shopper does: the page's button; else opening it anew, or on a tab's root a pull and coming back. */
const tryAgain = async (row: Row) => {
  const {texts, pull} = look()
  if (texts.includes('Try Again')) return fireEvent.press(screen.getByText('Try Again'))
  if (!row.isRoot) {
    screen.unmount()
    return open(row)
  }
  await act(async () => pull?.())
  await untilQuiet()
  act(() => navigationRef.navigate('WebView' as never))
  act(() => navigationRef.goBack())
}

const meet = async (row: Row, fault: Fault) => {
  await configureApp({IS_ECOMMERCE_ENABLED: 'true'})
  if (!row.isGuest) await signIn()
  row.prepare?.()
  Object.assign(line, {fault, ownCall: row.ownCall})

  await open(row)
  await eventually(() => expect(complaintsAbout(row)).toEqual([]))
  if (fault.answer?.drop && row.offersRetry) expect(look().texts).toContain('Try Again')
  if (!(fault.endsFor === 'all' || (fault.endsFor === 'roots' && row.isRoot))) return

  line.fault = undefined
  await tryAgain(row)
  await eventually(() => expect(look().texts.join('\n')).toMatch(row.shows))
  await untilQuiet()
  await eventually(() => expect(complaintsAbout(row)).toEqual([]))
}

/** Every row of the file's brand meets every fault. */
export const describeUnderBadServer = (group: Record<string, Row>) => {
  const ofBrand = Object.entries(group).filter(([, {brands}]) => (isAppZV() ? brands : brands !== 'ZV'))
  describe.each(ofBrand)('%s', (name, row) => {
    // On a cold cache a screen's code takes longer to load than a test waits.
    beforeAll(async () => {
      const component = screens[name as keyof typeof screens]
      if ('preload' in component) await component.preload()
    }, 120_000)

    const met = Object.entries(faults).filter(([, fault]) => row.ownCall || !fault.sparesOwnCall)
    it.each(met)('stands %s', (_, fault) => meet(row, fault), 60_000)
  })
}

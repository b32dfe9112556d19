import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {device} from '@/platform/__mocks__/device'
import {shownRoute} from '../openScreen'

type View = Exclude<ReturnType<typeof screen.toJSON>, null | unknown[]>

export const eventually = <Result>(check: () => Result) =>
  waitFor(check, {interval: 20, onTimeout: error => error})

/** The elements that the shopper can see, without those of the screens below the current one. */
const shownViews = () => {
  const shownScreen = `Screen:${shownRoute()?.name}`
  const views: View[] = []
  const visit = (view: View | string | null) => {
    if (!view || typeof view === 'string') return
    const {testID} = view.props
    if (testID?.startsWith('Screen:') && testID !== shownScreen) return
    views.push(view)
    view.children?.forEach(visit)
  }
  ;[screen.toJSON()].flat().forEach(visit)
  return views
}

const textOf = ({type, children}: View) =>
  type === 'Text' ? (children ?? []).filter(child => typeof child === 'string').join('') : ''

const wayBack = /^(press back|(click to )?go back|back( button| to home)?|cancel.*|close( button)?)$/i

/** Walks through the tree only once, because the library's queries take longer than rendering it. */
export const look = () => {
  const views = shownViews()
  return {
    texts: views.map(textOf).filter(Boolean),
    isBusy: views.some(({props}) => props.accessibilityLabel === 'loading' || props.accessibilityState?.busy),
    waysBack: views
      .map(view => view.props.accessibilityLabel ?? textOf(view))
      .filter(name => wayBack.test(name)),
    pull: views.find(({props}) => props.refreshControl)?.props.refreshControl.props.onRefresh,
  }
}

/** All controls with this test id, text or label, on any screen. */
export const controlsNamed = (name: string | RegExp) => {
  const fits = (value: unknown) =>
    typeof value === 'string' && (typeof name === 'string' ? value === name : name.test(value))
  return screen.UNSAFE_root.findAll(
    ({type, props}) =>
      typeof type === 'string' && [props.testID, props.children, props.accessibilityLabel].some(fits),
  )
}

export const openAlerts = () => device.alerts.filter(({isOpen}) => isOpen)

export const closeAlerts = () => {
  for (const alert of openAlerts()) {
    alert.isOpen = false
    act(() => void alert.buttons?.[0]?.onPress?.())
  }
}

const alertTexts = () => openAlerts().map(({title, message}) => `${title} ${message}`)

/** The route's name, the page's texts and the open alerts, one to a line. */
export const shown = () => [shownRoute()?.name, ...look().texts, ...alertTexts()].join('\n')

/** Technical text that a shopper should never see. */
const rawText = /undefined|\bnull\b|NaN|Invalid Date|\[object|<html|status code|socket hang up|ECONN/

export const complaints = () => {
  const {texts, isBusy} = look()
  return [
    // The errors caught by workflows and error boundaries, including those of single rows.
    ...device.crashLog.errors.map(error => `throws ${(error as Error).stack?.split('\n', 3).join('')}`),
    ...device.crashLog.lines.filter(entry => /failed: \w*Error/.test(entry)),
    ...[...texts, ...alertTexts()].filter(text => rawText.test(text)),
    isBusy && 'keeps loading',
    texts.length === 0 && 'is blank',
  ].filter(Boolean)
}

/** Closes open alerts, sheets and editors, and then the screen. */
export const goBack = async () => {
  const key = shownRoute()?.key
  const isLeft = () => shownRoute()?.key !== key
  closeAlerts()
  for (const name of look().waysBack.reverse()) {
    const control = isLeft() ? undefined : controlsNamed(name).at(-1)
    if (control) fireEvent.press(control)
  }
  await eventually(() => expect(isLeft() || `no way back from:\n${shown()}`).toBe(true))
}

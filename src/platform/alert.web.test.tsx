/** @jest-environment jsdom */
import {act} from 'react'
import {createRoot} from 'react-dom/client'
import {AlertHost, showAlert} from './alert.web'

const page = () => document.body
const byId = (id: string) => page().querySelector<HTMLElement>(`[data-testid="${id}"]`)
const windows = () => page().querySelectorAll('dialog')
/**
 * Sends the key to the focused element, so the alert sees it only if it has taken the focus.
 */
const press = (key: string) =>
  act(async () => {
    document.activeElement?.dispatchEvent(
      new KeyboardEvent('keydown', {key, bubbles: true, cancelable: true}),
    )
  })

describe('the browser’s alert', () => {
  let root: ReturnType<typeof createRoot>

  beforeAll(() => {
    // React warns about `act` in an environment without this flag.
    Object.assign(globalThis, {IS_REACT_ACT_ENVIRONMENT: true})
    // jsdom doesn't implement these methods.
    HTMLDialogElement.prototype.showModal = function () {
      this.open = true
    }
    HTMLDialogElement.prototype.close = function () {
      this.open = false
    }
  })

  beforeEach(async () => {
    const container = document.createElement('div')
    page().replaceChildren(container)
    root = createRoot(container)
    await act(async () => root.render(<AlertHost />))
  })
  // The list of open alerts belongs to the module and outlives the unmount, so an alert left open
  // would show again in the next test.
  afterEach(() => act(async () => root.unmount()))

  it('shows the newest alert, each of them once, and closes it before its action runs', async () => {
    const message = {title: 'Try Again!', message: 'An error occurred.', buttons: [{text: 'Ok'}]}
    // Shows another alert from within a button's action.
    const answer = () => showAlert({title: 'Removed', buttons: [{text: 'Fine'}]})
    await act(async () => {
      showAlert(message)
      showAlert(message)
      showAlert({title: 'Remove?', buttons: [{text: 'Keep'}, {text: 'Remove', onPress: answer}]})
    })
    // Two alerts are open by now, as the repeated one was dropped, but only the newest is
    // rendered.
    expect(windows()).toHaveLength(1)
    expect(byId('Alert:Title')?.textContent).toBe('Remove?')

    await act(async () => byId('Alert:Button-1')?.click())
    // "Remove?" had left the list before its action added "Removed", which is therefore on top.
    expect(byId('Alert:Title')?.textContent).toBe('Removed')
    await act(async () => byId('Alert:Button-0')?.click())
    expect(byId('Alert:Message')?.textContent).toBe('An error occurred.')
    await act(async () => byId('Alert:Button-0')?.click())
    // Had the repeated alert been added as well, one window would still be here.
    expect(windows()).toHaveLength(0)
  })

  it('answers Escape with its only button, but leaves a choice to the shopper', async () => {
    const onPress = jest.fn()
    await act(async () => showAlert({title: 'Offline', buttons: [{text: 'Okay', onPress}]}))
    expect(document.activeElement?.textContent).toBe('Okay')
    await press('Escape')
    expect(onPress).toHaveBeenCalledTimes(1)
    expect(windows()).toHaveLength(0)

    await act(async () =>
      showAlert({title: 'Update?', buttons: [{text: 'Later'}, {text: 'Update', onPress}]}),
    )
    // Neither button has the cancel style and the alert isn't cancelable, so Escape has nothing to
    // choose.
    await press('Escape')
    expect(windows()).toHaveLength(1)
    // This is still the one call from the first alert.
    expect(onPress).toHaveBeenCalledTimes(1)
  })
})

/*
 * Turns a shopper's gestures into functions that run later, so that they can be chained before the
 * screen exists. `tap` and `type` look up their control through `find` when their turn comes, so a
 * step may name a control that an earlier one brings up.
 */
import {act, fireEvent} from '@testing-library/react-native'
import {navigationRef} from '@/navigation/navigationRef'
import {pressAlertButton} from '@/platform/__mocks__/device'
import {untilQuiet} from './faults'
import {controlsNamed, eventually, shown} from './page'

export type Step = () => unknown

export const inTurn =
  (...steps: Step[]): Step =>
  async () => {
    // Each step is awaited before the next starts, so one that fails stops the rest.
    for (const step of steps) await step()
  }

/** The first control with this test id, text or label, as soon as there is one. */
export const find = (name: string | RegExp) =>
  eventually(() => {
    const [control] = controlsNamed(name)
    // Throwing makes `eventually` check again, until its time runs out.
    if (!control) throw new Error(`There is no ${name} in:\n${shown()}`)
    return control
  })

export const tap = (...names: (string | RegExp)[]) =>
  inTurn(...names.map(name => async () => fireEvent.press(await find(name))))
export const type = (entries: Record<string, string>) =>
  inTurn(
    ...Object.entries(entries).map(
      ([name, text]) =>
        async () =>
          fireEvent.changeText(await find(name), text),
    ),
  )
export const fire = (name: string, event: string, value?: unknown) => async () =>
  fireEvent(await find(name), event, value)
export const answerAlert = (text: string) => async () => act(() => pressAlertButton(text))
export const loaded = (step: Step) => inTurn(untilQuiet, step)
export const isShowing = (name: string | RegExp) => () => controlsNamed(name).length > 0
/**
 * The check happens when the step runs, not when it is built.
 */
export const unlessShowing = (name: string, step: Step) => () => isShowing(name)() || step()

export const leaveAndReturn = () => {
  act(() => navigationRef.navigate('WebView' as never))
  act(() => navigationRef.goBack())
}

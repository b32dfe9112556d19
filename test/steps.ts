import {fireEvent, screen, waitFor} from '@testing-library/react-native'
import {navigationRef} from '@/navigation/navigationRef'
import {device} from '@/platform/__mocks__/device'

/** Presses the control as soon as it shows. */
export const press = async (testID: string) => fireEvent.press(await screen.findByTestId(testID))

export const pressText = async (text: string) => fireEvent.press(await screen.findByText(text))

/** Replaces the field's text as soon as the field shows. */
export const fill = async (testID: string, text: string) =>
  fireEvent.changeText(await screen.findByTestId(testID), text)

export const waitUntilGone = (testID: string | RegExp) =>
  waitFor(() => expect(screen.queryByTestId(testID)).not.toBeOnTheScreen())

export const eventsNamed = (name: string) => device.events.filter(event => event.name === name)

export const eventNames = () => device.events.map(({name}) => name)

/** The routes from the tab to the shown screen, such as "TabHome: Home, ProductDetail". */
export const shownStack = () => {
  const tabs = navigationRef.getRootState()?.routes.at(-1)?.state
  const tab = tabs?.routes[tabs.index ?? 0]
  return `${tab?.name}: ${tab?.state?.routes.map(({name}) => name).join(', ')}`
}

import {fireEvent, screen} from '@testing-library/react-native'
import {navigationRef} from '../src/navigation/navigationRef'
import {device} from '../src/platform/__mocks__/device'

/** Presses the control as soon as it shows. */
export const press = async (testID: string) => fireEvent.press(await screen.findByTestId(testID))

export const eventsNamed = (name: string) => device.events.filter(event => event.name === name)

export const eventNames = () => device.events.map(({name}) => name)

/** The routes from the tab to the shown screen, such as "TabHome: Home, ProductDetail". */
export const shownStack = () => {
  const tabs = navigationRef.getRootState()?.routes.at(-1)?.state
  const tab = tabs?.routes[tabs.index ?? 0]
  return `${tab?.name}: ${tab?.state?.routes.map(({name}) => name).join(', ')}`
}

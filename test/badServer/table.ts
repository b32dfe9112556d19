import '../sandbox'
import {act, fireEvent, screen} from '@testing-library/react-native'
import {isAppZV} from '@/config/brand'
import {configureApp, openScreen, signIn} from '../openScreen'
import {type Action, actions} from './actions'
import {type Fault, type FaultName, faults, line, setFault, untilQuiet} from './faults'
import {leaveAndReturn} from './gestures'
import {closeAlerts, complaints, eventually, goBack, look, openAlerts, shown} from './page'
import {type Row, rows} from './rows'

type Place = Omit<Row, 'shows'>

type NamedFault = [FaultName, Fault]

const allFaults = Object.entries(faults) as NamedFault[]
/** Without a valid response no data is stored, so one test can go through all of these faults. */
const failures = allFaults.filter(([, {answer, sparesOwnCall}]) => answer && !sparesOwnCall)
/** Without the offline fault, where no request is sent at all. It is tested with a newly opened screen. */
const refusals = failures.filter(([, {isOffline}]) => !isOffline)
const badRecords = allFaults.filter(fault => !refusals.includes(fault))
/** Responses to actions are flat, or their deeper fields are already tested with a screen in `rows`. */
const badConfirmations: FaultName[] = ['null fields at the top', 'missing texts and numbers']

const hasWayBack = ({isRoot, isStep}: Place) => !isRoot && !isStep

const expectSound = async (place: Place, during: string) => {
  await untilQuiet()
  const found = () => complaints().filter(complaint => !(place.mayBeBlank && complaint === 'is blank'))
  await eventually(() => expect({during, complaints: found()}).toEqual({during, complaints: []}))
}

const start = async (place: Place) => {
  Object.assign(line, {fault: undefined, ownCall: place.ownCall})
  await configureApp({IS_ECOMMERCE_ENABLED: 'true', IS_ASSOCIATE_OFFERS_ENABLED: 'true'})
  if (!place.isGuest) await signIn()
}

/** Runs the step, and resolves when the requests that it causes have their responses. */
const ask = async (step: () => unknown) => {
  const {sent} = line
  await step()
  await eventually(() => expect(line.sent).toBeGreaterThan(sent))
  await untilQuiet()
}

const open = async (place: Place) => {
  await place.prepare?.()
  openScreen(...place.open)
  await place.steps?.()
}

/** Closes and reopens the screen. A tab's root screen is refreshed by a pull, and focused again. */
const comeAgain = async (row: Row) => {
  if (row.isRoot) {
    closeAlerts()
    await act(async () => look().pull?.())
    await untilQuiet()
    return leaveAndReturn()
  }
  if (hasWayBack(row)) await goBack()
  screen.unmount()
  await open(row)
}

const tryAgain = (row: Row) => {
  if (!look().texts.includes('Try Again')) return comeAgain(row)
  closeAlerts()
  fireEvent.press(screen.getByText('Try Again'))
}

const expectRecovery = async (row: Row) => {
  setFault()
  await tryAgain(row)
  await eventually(() => expect(shown()).toMatch(row.shows))
  await expectSound(row, 'a good server')
}

const meet = async (row: Row, [name, fault]: NamedFault, load: (row: Row) => unknown = open) => {
  setFault(fault)
  await ask(() => load(row))
  await expectSound(row, name)
  const {waysBack, texts} = look()
  if (hasWayBack(row)) expect({name, waysBack}).not.toEqual({name, waysBack: []})
  if (fault.answer?.drop && row.offersRetry) expect(texts).toContain('Try Again')
}

const isDone = ({done}: Action) => (typeof done === 'function' ? done() : shown().match(done) !== null)

const openFor = async (action: Action) => {
  await start(action)
  await open(action)
  await untilQuiet()
  expect(isDone(action)).toBe(false)
}

const send = async (action: Action, fault?: Fault) => {
  setFault(fault)
  await ask(action.send)
}

const sendInVain = async (action: Action, [name, fault]: NamedFault) => {
  await send(action, fault)
  await expectSound(action, name)
  const {answer, isOffline} = fault
  const isSilent = !isOffline && (action.silentOn === 'all' || (action.silentOn === 'drop' && answer?.drop))
  const alerts = () => openAlerts().filter(({message}) => message).length
  const isTold = () => alerts() > 0 || Boolean(action.tells?.test(shown()))
  await eventually(() =>
    expect({name, isTold: isTold(), isDone: isDone(action)}).toEqual({
      name,
      isTold: !isSilent,
      isDone: false,
    }),
  )
  // Offline, the connection alert appears in addition to the form's own.
  expect(alerts()).toBeLessThanOrEqual(isOffline ? 2 : 1)
  setFault()
  closeAlerts()
}

const expectSuccess = async (action: Action) => {
  await send(action)
  await eventually(() => expect(isDone(action) || shown()).toBe(true))
  await expectSound(action, 'a good server')
}

const ofBrand = <Line extends Place>(lines: Record<string, Line>) =>
  Object.entries(lines).filter(([, {brands}]) => (isAppZV() ? brands : brands !== 'ZV'))

/** Tests every screen of the file's brand with every fault while it loads. */
export const describeScreens = () =>
  describe.each(ofBrand<Row>(rows))('%s', (_, row) => {
    it('stands one refusal after the other, and then works', async () => {
      await start(row)
      const loads = [open, tryAgain, comeAgain]
      for (const [turn, refusal] of refusals.entries()) await meet(row, refusal, loads[turn])
      await expectRecovery(row)
    })

    it.each(badRecords.filter(([, {sparesOwnCall}]) => row.ownCall || !sparesOwnCall))(
      'stands %s',
      async (name, fault) => {
        await start(row)
        await meet(row, [name, fault])
        if (!row.skipsRecovery || fault.isOffline || (row.isRoot && name === 'missing texts and numbers'))
          await expectRecovery(row)
      },
    )
  })

/** Tests every action of the file's brand with failures and bad responses, on a screen that has loaded normally. */
export const describeActions = () => {
  for (const [screenName, ofScreen] of Object.entries(actions)) {
    for (const [actionName, action] of ofBrand<Action>(ofScreen)) {
      describe(`${screenName}: ${actionName}`, () => {
        it('stands one refusal after the other, and then succeeds', async () => {
          await openFor(action)
          for (const refusal of failures) {
            await sendInVain(action, refusal)
            await action.again?.()
            await untilQuiet()
          }
          await expectSuccess(action)
        })

        if (hasWayBack(action) && !(screenName in rows)) {
          it('lets the shopper leave after a failure', async () => {
            await openFor(action)
            await send(action, faults['a 500'])
            await goBack()
          })
        }

        it.each(badConfirmations)('stands %s', async name => {
          await openFor(action)
          await send(action, faults[name])
          await expectSound(action, name)
        })
      })
    }
  }
}

// The mocks of React Native's views keep every call, and with it every rendered tree in memory.
afterEach(() => jest.clearAllMocks())
// React records a stack trace for every element that it creates.
Error.stackTraceLimit = 6

/*
 * Renders the app's platform views and looks at the native elements they end in. For the web and
 * map views, the props that arrive there are compared with the types in the library's own
 * declaration, read by React Native's codegen parser. The other tests check that a view is drawn
 * at all, or how it treats dates, the loading indicator and bar codes.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import type {ReactElement} from 'react'
import {Platform, Text} from 'react-native'
import {BarcodeCamera} from '@/platform/BarcodeCamera'
import {buildSettings} from '@/platform/buildSettings'
import {DatePicker, openDateDialog} from '@/platform/DatePicker'
import {KeyboardArea} from '@/platform/KeyboardArea'
import {MessageView} from '@/platform/MessageView'
import {RefreshControl} from '@/platform/RefreshControl'
import {RemoteImage} from '@/platform/RemoteImage'
import {StreetMap} from '@/platform/StreetMap'
import {WebPage} from '@/platform/WebPage'

// Gives the message its page at once, so `MessageView` has something to show in the first render.
jest.mock('@/platform/useMessagePage', () => ({useMessagePage: () => '<p>Hello</p>'}))

const {TypeScriptParser} = require('@react-native/codegen/lib/parsers/typescript/parser')

/**
 * Native elements have a string as their type, components a function or object, so wrappers of the
 * same name don't count.
 */
const nativeViews = (name: RegExp) =>
  screen.UNSAFE_root.findAll(({type}) => typeof type === 'string' && name.test(type))

const plainTypes: Record<string, string> = {
  BooleanTypeAnnotation: 'boolean',
  DoubleTypeAnnotation: 'number',
  FloatTypeAnnotation: 'number',
  Int32TypeAnnotation: 'number',
  StringTypeAnnotation: 'string',
  StringEnumTypeAnnotation: 'string',
}

/** The props whose type differs from the library's native declaration. Each of them would crash the app. */
const mistypedProperties = (declaration: string): string[] => {
  // Takes the first component of the first module in the file, so a declaration must list the
  // wanted view first.
  const {modules} = new TypeScriptParser().parseFile(require.resolve(declaration))
  const [{components}] = Object.values<{components: object}>(modules)
  const [[name, {props}]] = Object.entries(components)
  // The view must already be rendered. The anchors keep out longer names that merely contain this
  // one.
  const [view] = nativeViews(new RegExp(`^${name}$`))
  return (props as {name: string; typeAnnotation: {type: string}}[])
    .filter(({name, typeAnnotation: {type}}) => {
      // Null counts as not set, like a missing prop.
      const value = view.props[name] ?? undefined
      // A prop declared as a double but given `'16'` is reported, since `typeof` says string.
      // Objects, arrays and other types outside `plainTypes` are not compared.
      return value !== undefined && type in plainTypes && typeof value !== plainTypes[type]
    })
    .map(({name}) => name)
}

const webView = 'react-native-webview/src/RNCWebViewNativeComponent.ts'
const place = {latitude: 36.7, longitude: -76.2}
const map = (
  <StreetMap
    region={{...place, latitudeDelta: 0.1, longitudeDelta: 0.1}}
    pins={[{...place, id: '1', title: 'Store', callout: <Text>Open</Text>}]}
  />
)

afterEach(() => jest.restoreAllMocks())

it.each<[string, ReactElement, string]>([
  ['a web page', <WebPage key="" url="https://a.example" userAgent="app" script="1" />, webView],
  ['a payment page', <WebPage key="" url="https://a.example" isPrivate />, webView],
  ['a message', <MessageView key="" messageId="1" />, webView],
  ['a map', map, 'react-native-maps/src/specs/NativeComponentMapView.ts'],
])('hands %s the types that its native view takes', (_name, view, declaration) => {
  // Without the key Android draws no map, and there would be no native view to compare.
  jest.replaceProperty(buildSettings, 'hasAndroidMapsKey', true)
  render(view)
  expect(mistypedProperties(declaration)).toEqual([])
})

it('leaves a map’s place empty on Android without a maps key', () => {
  jest.replaceProperty(buildSettings, 'hasAndroidMapsKey', false)
  render(map)
  // iOS needs no key, so its map is still there.
  expect(nativeViews(/MapView/)).toHaveLength(Platform.OS === 'android' ? 0 : 1)
})

it.each<[string, ReactElement, RegExp]>([
  ['the camera', <BarcodeCamera key="" isActive onCode={() => {}} />, /Camera/],
  ['a picture', <RemoteImage key="" source={{uri: 'https://a.example/1.png'}} />, /ExpoImage/],
  ['the refresh control', <RefreshControl key="" refreshing />, /Refresh/],
  ['the keyboard area', <KeyboardArea key="" />, /^View$/],
])('draws %s', (_name, view, nativeName) => {
  render(view)
  expect(nativeViews(nativeName)).toHaveLength(1)
})

it('shows the system’s date picker at the given day', () => {
  const props = {value: new Date(1990, 4, 17), maximumDate: new Date(2020, 0, 1), onChange: () => {}}
  if (Platform.OS === 'ios') {
    render(<DatePicker {...props} />)
    // The native side takes milliseconds, not a `Date`. Months count from zero, so the day is 17
    // May 1990.
    expect(nativeViews(/DateTimePicker/)[0].props.date).toBe(props.value.getTime())
  } else {
    // Android's picker is a dialog opened by a call, so there is no element to find and the native
    // module is checked instead.
    openDateDialog(props)
    expect(require('react-native').NativeModules.RNCDatePicker.open).toHaveBeenCalledWith(
      expect.objectContaining({value: props.value.getTime()}),
    )
  }
})

it('shows the brand’s indicator where iOS doesn’t hide it: outside the refresh control', () => {
  render(<RefreshControl refreshing indicator={<Text>Loading</Text>} />)
  // The indicator must be a sibling of the native control, not its child.
  const inside = nativeViews(/Refresh/)[0].findAll(({type}) => type === Text)
  expect(inside).toHaveLength(0)
  expect(screen.getByText('Loading')).toBeOnTheScreen()
})

it('reads a bar code that the camera reports without its place', () => {
  const onCode = jest.fn()
  render(<BarcodeCamera isActive onCode={onCode} testID="Camera" />)
  // No real layout happens in a test, so the camera's size has to be reported by hand.
  fireEvent(screen.getByTestId('Camera'), 'layout', {nativeEvent: {layout: {width: 390, height: 600}}})
  const [camera] = screen.UNSAFE_root.findAll(({props}) => props.onBarcodeScanned)
  // The event has only a type and data, without bounds or corner points, and the code must still
  // be reported.
  camera.props.onBarcodeScanned({type: 'org.iso.Code39', data: '2000115100013'})
  expect(onCode).toHaveBeenCalledWith(expect.objectContaining({data: '2000115100013'}))
})

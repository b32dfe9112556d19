/*
 * Lets a person or a test try the features that need a web implementation: alert, camera, map,
 * date, web page, pull to refresh and protected picture. The interactive samples are small
 * components that keep their own state and print the outcome through Result, where a test can read
 * it. Addresses are built from the origin of the page, so the module needs a browser's window as
 * soon as it loads.
 */
import {type ReactNode, useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import KXButton from '@/components/buttons/KXButton'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {showAlert} from '@/platform/alert'
import {BarcodeCamera} from '@/platform/BarcodeCamera'
import type {ScannedCode} from '@/platform/barcodes'
import {DatePicker} from '@/platform/DatePicker'
import {setPictureAccess} from '@/platform/pictureAccess'
import {RefreshControl} from '@/platform/RefreshControl'
import {RemoteImage} from '@/platform/RemoteImage'
import {StreetMap} from '@/platform/StreetMap'
import {WebPage} from '@/platform/WebPage'
import {Section, State} from '../Section'

// The gallery is served by the sandbox too.
const server = window.location.origin
// Runs when the module loads, so the access is set before the picture below is first rendered. The
// host is the same value with which the address of that picture begins.
setPictureAccess(() => ({host: server, apiKey: 'kovex-sandbox-key'}))

/** Native features for which the app has its own web implementation. */
export const Platform = () => (
  <Section title="Platform">
    <State name="alert">
      <Alert />
    </State>
    <State name="camera that reads codes">
      <Camera />
    </State>
    <State name="map">
      <StreetMap
        region={{...store, latitudeDelta: 0.02, longitudeDelta: 0.02}}
        pins={pins}
        style={styles.frame}
        testID="Platform:Map"
      />
    </State>
    <State name="date">
      <Dates />
    </State>
    <State name="web page">
      <View style={styles.frame}>
        <WebPage url={`${server}/web/contact-kovex`} testID="Platform:WebPage" />
      </View>
    </State>
    <State name="list that is pulled down">
      <List />
    </State>
    <State name="picture that only the key opens">
      <RemoteImage
        source={{uri: `${server}/content-exp-svc/v1/content/scenes%2Fdeals.svg`}}
        accessibilityLabel="Deals"
        contentFit="contain"
        style={styles.frame}
        testID="Platform:Picture"
      />
    </State>
  </Section>
)

/**
 * The name becomes part of the test ID, as in Platform:Answer, so renaming a result also changes
 * how it is found.
 */
const Result = ({name, children}: {name: string; children: ReactNode}) => (
  <Text style={styles.result} testID={`Platform:${name}`}>
    {children}
  </Text>
)

function Alert() {
  const [answer, setAnswer] = useState('No answer yet')
  // Returns at once, and the answer arrives later through one of the button handlers: Cancel leads
  // to "Kept" and Delete to "Deleted". Until one of them runs, the previous text stays.
  const ask = () =>
    showAlert({
      title: 'Delete this list?',
      message: 'The products on it stay in your other lists.',
      buttons: [
        {text: 'Cancel', style: 'cancel', onPress: () => setAnswer('Kept')},
        {text: 'Delete', style: 'destructive', onPress: () => setAnswer('Deleted')},
      ],
    })
  return (
    <View style={styles.state}>
      <KXButton type="emphasisSubtle" size="medium" title="Ask" onPress={ask} testID="Platform:Ask" />
      <Result name="Answer">{answer}</Result>
    </View>
  )
}

/**
 * The button only flips isOn, and the camera follows through isActive. Codes and errors come back
 * through the two setters. The result prefers the message of an error, then the last code, then
 * the text for no code.
 */
function Camera() {
  // Off at first, so that opening the gallery doesn't activate the camera.
  const [isOn, setIsOn] = useState(false)
  const [code, setCode] = useState<ScannedCode>()
  const [error, setError] = useState<Error>()
  return (
    <View style={styles.state}>
      <KXButton
        type="emphasisSubtle"
        size="medium"
        title={isOn ? 'Stop the camera' : 'Start the camera'}
        onPress={() => setIsOn(!isOn)}
        testID="Platform:Camera"
      />
      <BarcodeCamera
        isActive={isOn}
        onCode={setCode}
        onError={setError}
        style={[styles.frame, styles.camera]}
      />
      <Result name="Code">
        {error?.message ?? (code ? `${code.symbology} ${code.data}` : 'No code yet')}
      </Result>
    </View>
  )
}

function Dates() {
  // Months count from zero, so this is 17 May 1990, and the latest date allowed below is 31
  // January 2008. The result reads "Thu May 17 1990". Both making and printing the date use local
  // time, so the day doesn't shift with the time zone.
  const [date, setDate] = useState(new Date(1990, 4, 17))
  return (
    <View style={styles.state}>
      <DatePicker
        value={date}
        maximumDate={new Date(2008, 0, 31)}
        onChange={setDate}
        accessibilityLabel="Birthday"
        testID="Platform:DateField"
      />
      <Result name="Date">{date.toDateString()}</Result>
    </View>
  )
}

function List() {
  const [refreshes, setRefreshes] = useState(0)
  const [isRefreshing, setIsRefreshing] = useState(false)
  // Plays the part of a request: the control shows as refreshing for half a second, then stops,
  // and the count goes up, from 0 to 1 after the first pull.
  const refresh = () => {
    setIsRefreshing(true)
    setTimeout(() => {
      setIsRefreshing(false)
      setRefreshes(refreshes + 1)
    }, 500)
  }
  return (
    <ScrollView
      focusable
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
      style={styles.frame}
      testID="Platform:List"
    >
      <Result name="Refreshes">Refreshed {refreshes} times</Result>
      {['Apples', 'Bread', 'Coffee', 'Dish soap', 'Eggs', 'Flour', 'Grapes', 'Honey'].map(product => (
        <Text key={product} style={styles.row}>
          {product}
        </Text>
      ))}
    </ScrollView>
  )
}

/**
 * Centre of the map and place of its only pin. These constants stand below the component that uses
 * them, which works because they are read only when it renders.
 */
const store = {latitude: 39.1, longitude: -84.5}
const pins = [
  {...store, id: '1', drawing: <View style={{width: 16, height: 16, backgroundColor: '#F55A00'}} />},
]

/**
 * The frame gives the map, camera, web page, picture and list a fixed height. The list needs it to
 * scroll inside the page instead of growing with its rows.
 */
const styles = StyleSheet.create({
  state: {gap: HD(8)},
  frame: {height: HD(240), borderWidth: 1, borderColor: readColor(Core.Neutral.n30)},
  camera: {overflow: 'hidden', backgroundColor: readColor(Core.Neutral.n90)},
  result: KXStyle.preset08,
  row: {...KXStyle.preset08, padding: WD(12)},
})

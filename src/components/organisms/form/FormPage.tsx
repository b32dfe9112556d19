/*
 * Stacks a header above a scrollable form that makes room for the keyboard. While a request runs,
 * a veil with a loader lies over the form. The caller owns the keyboard helper and passes it in,
 * and the page only connects its ref and layout handler to the scroll view.
 */
import type {ReactNode} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import {KXLoader} from '@/components/loader/KXLoader'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KeyboardArea} from '@/platform/KeyboardArea'
import type {useRoomForKeyboard} from './useRoomForKeyboard'

type FormPageProps = {
  header: ReactNode
  /**
   * The veil is rendered after the scroll view, inside the body, so it covers the form but not the
   * header.
   */
  isBusy?: boolean
  /** For a page with a text field. */
  keyboard?: ReturnType<typeof useRoomForKeyboard>
  children: ReactNode
}

/** The layout of the sign-in and password forms. The header stays usable during a request. */
export function FormPage({header, isBusy, keyboard, children}: FormPageProps) {
  // With "handled", a tap on a button while the keyboard is open reaches the button at once
  // instead of only closing the keyboard.
  return (
    <View style={styles.page}>
      {header}
      <KeyboardArea style={styles.body}>
        <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.body}>
          <ScrollView
            ref={keyboard?.scrollView}
            onLayout={keyboard?.onViewLayout}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.content}
          >
            {children}
          </ScrollView>
          {isBusy && (
            <View style={styles.veil}>
              <KXLoader />
            </View>
          )}
        </SafeAreaView>
      </KeyboardArea>
    </View>
  )
}

/**
 * The absolute position takes the veil out of the layout, so the form doesn't move when it
 * appears.
 */
const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: readColor(Core.white)},
  body: {flex: 1},
  veil: {...StyleSheet.absoluteFill, backgroundColor: readColor(Core.Common.semiTransparentWhite)},
  content: {paddingHorizontal: WD(20), paddingVertical: HD(24)},
})

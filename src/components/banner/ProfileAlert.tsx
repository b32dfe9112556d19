/*
 * Shows a coloured notice whose heading selects both its look and the way it goes away. A success
 * starts a timer and has no close button; any other heading has the button and no timer. Both ways
 * end in `dismiss`, which hides the banner and then tells the parent. Whether it is shown is kept
 * here as state, so the parent needn't remove it, and a changed heading brings it back.
 */
import {useEffect, useEffectEvent, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {type Icon, Icons} from '@/assets/icons/Icons'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import {
  PROFILE_ERROR,
  PROFILE_INFORMATIONAL,
  PROFILE_SUCCESS,
  PROFILE_WARNING,
} from '@/utils/constants/account'
import {UNCLIP_SUCCESS} from '@/utils/constants/coupons'
import {CloseButton} from '../buttons/CloseButton'
import {Text} from '../text/Text'
import {Core, readColor} from '../tokens/colors'
import {HD, WD} from '../tokens/scaling'
import {KXStyle} from '../tokens/textPresets'

export const ProfileAlertMainContainerTestId = 'ProfileAlert:MainContainer'
export const ProfileAlertLeftContainerTestId = 'ProfileAlert:LeftContainer'
export const ProfileAlertCenterContainerTestId = 'ProfileAlert:CenterContainer'
export const ProfileAlertRightContainerTestId = 'ProfileAlert:RightContainer'
/**
 * The space after the colon belongs to the ID, so a search by literal text has to include it.
 */
export const ProfileAlertMainHeadingTestId = 'ProfileAlert: MainHeading'
export const ProfileAlertSubHeadingTestId = 'ProfileAlert:SubHeading'
export const ProfileAlertCloseButtonContainerTestId = 'ProfileAlert:CloseButtonContainer'
export const ProfileAlertCloseButtonTestId = 'ProfileAlert:CloseButton'
/** @public */
export const ProfileAlertCloseButtonImageTestId = 'ProfileAlert:CloseButtonImage'

type ProfileAlertProps = {
  /** Also selects the style: one of the banner headings in the constants. */
  heading: string
  subheading?: string
  /**
   * Called when the button or the timer hides the banner, but not when the parent unmounts it.
   */
  onDismiss?: () => void
}

/**
 * All parts are optional, because an unlisted heading gets an empty look: no colours and no icon,
 * but a close button. The colours are tokens that still have to pass through `readColor`.
 */
type Look = {background?: string; bar?: string; Mark?: Icon; hidesItself?: boolean}

const success: Look = {
  background: Core.Common.successBackground,
  bar: Core.Support.success,
  Mark: Icons.SuccessIcon,
  hidesItself: true,
}

/**
 * The keys are the heading texts themselves and have to match exactly. A heading that differs in
 * one letter gets the empty look and no longer hides itself.
 */
const looks: Record<string, Look> = {
  [PROFILE_ERROR]: {
    background: Core.Common.errorBackground,
    bar: Core.Support.error,
    Mark: Icons.ErrorIcon,
  },
  [PROFILE_SUCCESS]: success,
  [UNCLIP_SUCCESS]: success,
  [PROFILE_WARNING]: {
    background: Core.Common.warningBackground,
    bar: Core.Support.warning,
    Mark: Icons.WarningIcon,
  },
  [PROFILE_INFORMATIONAL]: {
    background: Core.Common.informationalBackground,
    bar: Core.Support.informationLink,
    Mark: Icons.InfoProfileIcon,
  },
}

const hideAfterMs = 10_000

export function ProfileAlert({heading, subheading, onDismiss}: ProfileAlertProps) {
  const [isShown, setIsShown] = useState(true)
  const [lastHeading, setLastHeading] = useState(heading)
  // Setting state while rendering makes React render again at once, before anything is drawn with
  // the old state. `lastHeading` has to be updated too, or the condition would stay true and the
  // rendering would never settle. After "Success" was hidden, "Error" shows the banner again, but
  // passing "Success" once more doesn't.
  if (lastHeading !== heading) {
    setLastHeading(heading)
    setIsShown(true)
  }
  // `Object.hasOwn` skips what every object inherits: a heading such as "constructor" would
  // otherwise find a function instead of a look.
  const {background, bar, Mark, hidesItself = false} = Object.hasOwn(looks, heading) ? looks[heading] : {}

  const dismiss = () => {
    setIsShown(false)
    onDismiss?.()
  }
  // An effect event sees the values of the latest render, so a timer started earlier still calls
  // the current `onDismiss`. If the handler were a dependency of the effect instead, a parent that
  // passes a new function on each render would restart the countdown each time.
  const onTimeUp = useEffectEvent(dismiss)

  // biome-ignore lint/correctness/useExhaustiveDependencies: every new heading starts its own time.
  useEffect(() => {
    if (!hidesItself) return
    // If one success replaces another after 5 seconds, `hidesItself` stays true but the heading
    // changes. The old timer is cleared and the new banner hides 15 seconds after the first one
    // appeared.
    const timer = setTimeout(() => onTimeUp(), hideAfterMs)
    return () => clearTimeout(timer)
  }, [heading, hidesItself])

  // Has to stay below the hooks, which must run in the same order on every render. The component
  // remains mounted, so it can notice the next heading.
  if (!isShown) return null
  return (
    <View
      accessibilityRole="alert"
      style={[styles.banner, background && {backgroundColor: readColor(background)}]}
      testID={ProfileAlertMainContainerTestId}
    >
      <View
        style={[styles.bar, bar && {backgroundColor: readColor(bar)}]}
        testID={ProfileAlertLeftContainerTestId}
      />
      <View style={[styles.icon, Mark && styles.drawnIcon]} testID={ProfileAlertCenterContainerTestId}>
        {Mark && <Mark />}
      </View>
      <View style={styles.texts} testID={ProfileAlertRightContainerTestId}>
        <Text style={isAppZV() ? styles.headingZV : styles.headingKX} testID={ProfileAlertMainHeadingTestId}>
          {heading}
        </Text>
        {subheading ? (
          <Text style={isAppZV() ? styles.lineZV : styles.lineKX} testID={ProfileAlertSubHeadingTestId}>
            {subheading}
          </Text>
        ) : null}
      </View>
      <View style={styles.close} testID={ProfileAlertCloseButtonContainerTestId}>
        {!hidesItself && (
          <CloseButton
            accessibilityLabel={getLocalizedString('accessibilityLabel.closeButton')}
            onPress={dismiss}
            style={[styles.closeButton, !subheading && styles.closeBesideOneLine]}
            testID={ProfileAlertCloseButtonTestId}
          />
        )}
      </View>
    </View>
  )
}

const black = readColor(Core.black)

/**
 * The four columns share the row by 0.1, 0.8, 10 and 2, which is 12.9 in all, but narrow ones fall
 * back to their minimum. In a row of 390 the bar's share would be about 3, so its minimum of 4
 * applies before scaling; likewise a drawn icon gets 42 instead of 24. `closeBesideOneLine` lowers
 * the cross from 10 to 16 when there is no second line.
 */
const styles = StyleSheet.create({
  banner: {flexDirection: 'row'},
  bar: {flex: 0.1, minWidth: WD(4)},
  icon: {flex: 0.8, paddingVertical: HD(8), justifyContent: 'center'},
  // Otherwise the icon would be cut off in a narrow row.
  drawnIcon: {minWidth: WD(42), paddingLeft: WD(10)},
  texts: {flex: 10, justifyContent: 'center'},
  headingKX: {
    ...KXStyle.preset07_bold,
    color: black,
    marginTop: HD(8),
    marginHorizontal: WD(3),
    marginBottom: HD(4),
  },
  headingZV: {...KXStyle.preset09_bold, color: black, marginTop: HD(8), marginBottom: HD(4)},
  lineKX: {...KXStyle.preset09, color: black, marginHorizontal: WD(3), marginBottom: HD(8)},
  lineZV: {...KXStyle.preset10, color: black, marginBottom: HD(8)},
  close: {flex: 2, minWidth: WD(44), minHeight: HD(44)},
  // The touch area fills the corner without moving the icon.
  closeButton: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: WD(44),
    height: HD(44),
    paddingTop: HD(10),
    paddingRight: WD(13),
    alignItems: 'flex-end',
  },
  closeBesideOneLine: {paddingTop: HD(16)},
})

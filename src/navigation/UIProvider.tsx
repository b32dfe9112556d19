/*
 * Holds the state of three notices above the app: the list limit, a failed coupon clip and an
 * expired session. Screens open them through the context, while refusals and clip failures also
 * arrive from the store, where effects watch for changes. The effects depend only on the value
 * that should trigger them, and effect events read the rest as it is at that moment. Signing out
 * closes all three, and a new login closes the session toast.
 */
import {type ReactNode, useEffect, useEffectEvent, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {CloseButton} from '@/components/buttons/CloseButton'
import {type UIElements, UIElementsContext} from '@/components/organisms/uiElements'
import {Text} from '@/components/text/Text'
import {KXErrorToast} from '@/components/toasts/KXErrorToast'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {useUserLoginStatus} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import {isUserAlreadyLoggedIn, logOutUser} from '@/localStorage/session'
import {STATUS_CODE} from '@/network/statusCodes'
import {resetCartCount} from '@/slices/cart'
import {resetAuthToastError} from '@/slices/error'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import {resetLogin} from '@/slices/login'
import {buttonName, eventName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {reset} from './rootNavigation'

export const closeMaxLimitTestID = 'MaxLimit:CloseButton'

const notAvailable = {
  title: 'Coupon Not Available',
  description:
    'We’re sorry but this coupon is no longer available. Please browse our other available offers for savings you can use.',
}
/**
 * Statuses with a text of their own. Others fall back to `otherClipError`.
 */
const clipErrors: Record<number, typeof notAvailable> = {
  409: {
    title: 'Coupon Already Clipped',
    description: 'You’ve already saved this coupon. Check your clipped coupons to see it.',
  },
  204: notAvailable,
  410: notAvailable,
}
const otherClipError = {
  title: 'Something Has Gone Wrong',
  description:
    'We were unable to clip this coupon due to a technical issue, please try again in a few minutes.',
}

/** Renders the alerts and toasts that appear above all screens, and provides the functions that show them. */
export function UIProvider({children}: {children: ReactNode}) {
  const dispatch = useAppDispatch()
  const {authErrorCode} = useAppSelector(state => state.errorReducer)
  const [isMaxLimitShown, setIsMaxLimitShown] = useState(false)
  const [isClipErrorShown, setIsClipErrorShown] = useState(false)
  const [isAuthErrorShown, setIsAuthErrorShown] = useState(false)
  // Selects the text of the clip toast; the session toast's text is fixed.
  const [statusCode, setStatusCode] = useState<number>()

  // Created once, so that the screens that use the context don't re-render when a notice appears.
  const [elements] = useState<Required<UIElements>>(() => ({
    showCustomAlert: setIsMaxLimitShown,
    // Without a code the clip toast shows the general text.
    showCustomError: (isShown, code) => {
      setIsClipErrorShown(isShown)
      setStatusCode(code)
    },
    showAuthError: (isShown, code) => {
      setIsAuthErrorShown(isShown)
      setStatusCode(code)
    },
  }))

  // Leaves the session toast alone, since that one also has a code in the store to clear: see
  // `resetAuthError`.
  const closeNotices = () => {
    setIsMaxLimitShown(false)
    setIsClipErrorShown(false)
  }

  // Both steps are needed. Hiding the toast alone would leave 401 in the store, and the next 401
  // would be no change and open nothing.
  const resetAuthError = () => {
    dispatch(resetAuthToastError())
    elements.showAuthError(false, 0)
  }

  // The open notices are about the shopper who has signed out.
  const isSignedIn = useUserLoginStatus()
  const closeOnSignOut = useEffectEvent(() => {
    closeNotices()
    resetAuthError()
  })
  // This also runs at mount for a guest, when there is normally no notice to close.
  useEffect(() => {
    if (!isSignedIn) closeOnSignOut()
  }, [isSignedIn])

  // After an expired session the shopper logs in again without having signed out.
  const hasLoggedIn = useAppSelector(state => state.userLoginReducer.isLogin)
  // Without the check, an ordinary login would also set the status to 0 and so change the text of
  // an open clip toast.
  const closeOnLogin = useEffectEvent(() => {
    if (isAuthErrorShown) resetAuthError()
  })
  useEffect(() => {
    if (hasLoggedIn) closeOnLogin()
  }, [hasLoggedIn])

  // Reads the login status when the refusal arrives. A later sign-in does not run this again, as
  // the effect depends on the code alone.
  const heedRefusal = useEffectEvent(() => {
    if (isUserAlreadyLoggedIn()) elements.showAuthError(true, STATUS_CODE.AUTHORIZATION_ERROR)
    // The toast opens when the code changes, so a guest's error is cleared: the same code must open it after a sign-in.
    else dispatch(resetAuthToastError())
  })

  // Clearing the code runs the effect once more, but the comparison then fails, so there is no
  // loop.
  useEffect(() => {
    if (authErrorCode === STATUS_CODE.AUTHORIZATION_ERROR) heedRefusal()
  }, [authErrorCode])

  // Here, because a clip may fail after the shopper has left the screen.
  const hasClipFailed = useAppSelector(state => state.couponsReducer.clipCouponApiFailure)
  const clipStatus = useAppSelector(state => state.couponsReducer.errorCode)
  // Changes with each response, even if a second clip fails with the same status.
  const pendingClipIds = useAppSelector(state => state.couponsReducer.pendingClipIds)
  // The ids are passed in just to tie the effect to them; the body decides by the failure flag and
  // the status. A response that succeeded changes the ids too, but opens no toast.
  const heedClips = useEffectEvent((_pendingClipIds: string[]) => {
    // An expired session has its own toast.
    if (hasClipFailed && clipStatus !== STATUS_CODE.AUTHORIZATION_ERROR)
      elements.showCustomError(true, clipStatus)
  })
  useEffect(() => heedClips(pendingClipIds), [pendingClipIds])

  // Ends the expired session and opens the login. The toast is cleared first and the sign-out is
  // tracked before `logOutUser` runs. The reset comes last and replaces all routes, so going back
  // cannot lead to the former shopper's screens.
  const logInAgain = () => {
    resetAuthError()
    GAManager.trackButtonClick(buttonName.SIGN_OUT)
    GAManager.trackEvent(eventName.USER_SIGNOUT)
    dispatch(resetCartCount())
    dispatch(resetLogin())
    logOutUser()
    reset({routes: [{name: RouteNames.login}]})
  }

  // For example, 409 gives "Coupon Already Clipped", 204 and 410 give "Coupon Not Available", and
  // 500 gives the general text. An undefined status is looked up as 0, which has no entry, and so
  // gives the general text too.
  const clipError = clipErrors[statusCode ?? 0] ?? otherClipError
  return (
    <UIElementsContext value={elements}>
      {isMaxLimitShown && <MaxLimitNotice onClose={closeNotices} />}
      {isClipErrorShown && (
        <View style={styles.clipError}>
          <KXErrorToast
            messageTitle={clipError.title}
            messageDescription={clipError.description}
            onErrorCrossIconPress={closeNotices}
          />
        </View>
      )}
      {isAuthErrorShown && (
        <View style={styles.authError}>
          <KXErrorToast
            isAuthError
            messageTitle="You are not logged in"
            messageDescription="We are unable to log you into your account. Please continue as a guest user or "
            bannerLinkText="Log In"
            onAuthErrorLinkPressed={logInAgain}
            onErrorCrossIconPress={resetAuthError}
          />
        </View>
      )}
      {children}
    </UIElementsContext>
  )
}

/**
 * Covers the whole app until it is closed. On iOS `accessibilityViewIsModal` keeps VoiceOver from
 * reaching the screens behind it.
 */
function MaxLimitNotice({onClose}: {onClose: () => void}) {
  return (
    <View accessibilityViewIsModal style={styles.maxLimit}>
      <View accessibilityRole="alert" style={styles.card}>
        <View style={styles.titleRow}>
          <Text numberOfLines={1} style={styles.title}>
            {getLocalizedString('shoppingList.maxLimitViewTitle')}
          </Text>
          <CloseButton
            accessibilityLabel={getLocalizedString('accessibilityLabel.welcomeCouponCloseButton')}
            accessibilityHint={getLocalizedString('accessibilityHint.maxLimitCloseButton')}
            onPress={onClose}
            style={styles.close}
            testID={closeMaxLimitTestID}
          />
        </View>
        <Text numberOfLines={3} style={KXStyle.preset08}>
          {getLocalizedString('shoppingList.maxLimitViewDesc')}
        </Text>
      </View>
    </View>
  )
}

/**
 * The notices come before the screens in the tree, so they need a `zIndex` to be drawn above them.
 * The limit notice and the session toast, at 5000, also lie above the clip toast at 999. The close
 * button's negative right margin offsets the card's padding of 16, so that its touch area of 48
 * reaches the card's edge.
 */
const styles = StyleSheet.create({
  maxLimit: {
    ...StyleSheet.absoluteFill,
    zIndex: 5000,
    justifyContent: 'center',
    backgroundColor: readColor(Core.Common.maxLimitView),
  },
  card: {
    marginHorizontal: WD(20),
    padding: WD(16),
    borderRadius: WD(8),
    backgroundColor: readColor(Core.white),
  },
  titleRow: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  title: {...KXStyle.preset07_bold, flexShrink: 1},
  close: {
    width: WD(48),
    height: HD(48),
    marginTop: HD(-16),
    marginRight: WD(-16),
    alignItems: 'center',
    justifyContent: 'center',
  },
  clipError: {position: 'absolute', top: 65, width: '100%', zIndex: 999},
  authError: {position: 'absolute', top: 60, width: '100%', zIndex: 5000},
})

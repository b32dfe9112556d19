/*
 * Decides from flags in local storage which one-time prompt the home screen shows. The coupon
 * follows its flags while the screen is mounted, whereas the login alert is decided once at mount
 * and then lives in component state. Each prompt is hidden through a callback defined here, as the
 * prompts do not hide themselves.
 */
import {useEffect, useState} from 'react'
import {lazyComponent} from '@/components/layout/lazyComponent'
import {SheetSlot} from '@/components/sheet/SheetSlot'
import {isAppZV, isKXApp} from '@/config/brand'
import {useIsFocused} from '@/hooks/useFocus'
import {useNavigation} from '@/hooks/useNavigation'
import {useStored} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {isUserAlreadyLoggedIn, setFirstTimeLoginFlag} from '@/localStorage/session'
import RouteNames from '@/utils/routeNames'
import {Later} from '../feed/Later'

const WelcomeCoupon = lazyComponent(() => import('./WelcomeCoupon'), 'WelcomeCoupon')
const KXLoginAlert = lazyComponent(() => import('./KXLoginAlert'), 'KXLoginAlert')

/**
 * The first flag must be the string 'true' and the second the boolean false. A guest flag that was
 * never stored therefore does not count as a sign-up.
 */
const hasJustSignedUp = () =>
  isKXApp() &&
  LocalStorage.getItem(StorageKeys.IS_FIRST_TIME_LOGIN) === 'true' &&
  LocalStorage.getItem(StorageKeys.IS_USER_GUEST) === false

/**
 * A missing entry gives undefined, not true, so the prompt needs a stored {value: true}.
 */
const isGuestsFirstVisit = () =>
  isAppZV() &&
  !isUserAlreadyLoggedIn() &&
  LocalStorage.getItem<{value?: boolean}>(StorageKeys.FIRST_TIME_HOME)?.value === true

/** Prompts that a shopper sees once: Kovex's coupon after a sign-up, Zolvane's login prompt for guests. */
export function FirstVisitPrompts({isLoading}: {isLoading: boolean}) {
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  // With `useStored`, because a guest can sign up while the home screen stays mounted.
  const showsCoupon = useStored(hasJustSignedUp)
  // Evaluated at mount only. If it followed the storage, the effect below would hide the alert as
  // soon as it saved false.
  const [showsLogin, setShowsLogin] = useState(isGuestsFirstVisit)

  useEffect(() => {
    // The flag is spent once the alert is due, not once it is answered, so a later mount starts
    // without it.
    if (showsLogin) LocalStorage.saveItem(StorageKeys.FIRST_TIME_HOME, {value: false})
  }, [showsLogin])

  const hideLogin = () => setShowsLogin(false)
  const logIn = () => {
    // Hidden before leaving, because the state outlives the visit to the login screen and the
    // alert would return with the focus.
    hideLogin()
    navigation.navigate(RouteNames.login)
  }

  return (
    <Later>
      <SheetSlot>
        {showsCoupon && <WelcomeCoupon isVisible closeModal={() => setFirstTimeLoginFlag(false)} />}
      </SheetSlot>
      {showsLogin && isFocused && !isLoading && (
        <KXLoginAlert
          title={getLocalizedString('zvLoginText.doYouHaveAAccount')}
          subtitle={getLocalizedString('zvLoginText.loginAlertSubtitle')}
          okBtnTitle={getLocalizedString('yesLogIn')}
          cancelBtnTitle={getLocalizedString('headerRightBtnTitle')}
          okBtnClick={logIn}
          cancelBtnClick={hideLogin}
          crossBtnClick={hideLogin}
        />
      )}
    </Later>
  )
}

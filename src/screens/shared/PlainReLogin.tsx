import {useEffect, useEffectEvent} from 'react'
import {useNavigation} from '../../hooks/useNavigation'
import {getLocalizedString} from '../../localization/localization'
import {showTwoButtonAlert} from '../../utils/alerts'
import RouteNames from '../../utils/routeNames'

type PlainReLoginProps = {
  targetScreenName: string
  showModalOpen: boolean
  setShowModalOpen: (isOpen: boolean) => void
}

/** Leads to the login when the cart's token is gone. Remove with the cart's own sheet, which asks in place. */
export function PlainReLogin({setShowModalOpen}: PlainReLoginProps) {
  const navigation = useNavigation()

  const ask = useEffectEvent(() => {
    showTwoButtonAlert(
      getLocalizedString('refreshTokenLogin.header'),
      getLocalizedString('refreshTokenLogin.title'),
      getLocalizedString('login'),
      getLocalizedString('enableNotification.secondaryButtonTitle'),
      () => navigation.navigate(RouteNames.login, {isComingFromCart: true}),
    )
    setShowModalOpen(false)
  })
  useEffect(() => ask(), [])
  return null
}

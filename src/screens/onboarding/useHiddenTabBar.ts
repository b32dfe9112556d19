import {useEffect} from 'react'
import {useOnFocus} from '@/hooks/useFocus'
import {useNavigation} from '@/hooks/useNavigation'

/**
 * Leaves the tab bar out from the moment that the screen shows until it closes: also below the screens that follow
 * on it. Without tabs around it nothing changes.
 */
export const useHiddenTabBar = () => {
  const navigation = useNavigation()
  useOnFocus(() => {
    navigation.getParent()?.setOptions({tabBarStyle: {display: 'none'}})
  })
  useEffect(() => () => navigation.getParent()?.setOptions({tabBarStyle: undefined}), [navigation])
}

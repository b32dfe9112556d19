import {useEffect} from 'react'
import {useOnFocus} from '@/hooks/useFocus'
import {useNavigation} from '@/hooks/useNavigation'

/**
 * Hides the tab bar from the screen's first focus until it unmounts, also on the screens opened above it. Does nothing
 * outside the tabs.
 */
export const useHiddenTabBar = () => {
  const navigation = useNavigation()
  useOnFocus(() => {
    navigation.getParent()?.setOptions({tabBarStyle: {display: 'none'}})
  })
  useEffect(() => () => navigation.getParent()?.setOptions({tabBarStyle: undefined}), [navigation])
}

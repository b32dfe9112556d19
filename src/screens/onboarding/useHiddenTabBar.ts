import {type ParamListBase, useFocusEffect, useNavigation} from '@react-navigation/native'
import type {NativeStackNavigationProp} from '@react-navigation/native-stack'
import {useCallback, useEffect} from 'react'

/**
 * Leaves the tab bar out from the moment that the screen shows until it closes: also below the screens that follow
 * on it. Without tabs around it nothing changes.
 */
export const useHiddenTabBar = () => {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>()
  useFocusEffect(
    useCallback(() => {
      navigation.getParent()?.setOptions({tabBarStyle: {display: 'none'}})
    }, [navigation]),
  )
  useEffect(() => () => navigation.getParent()?.setOptions({tabBarStyle: undefined}), [navigation])
}

import {useFocusEffect} from '@react-navigation/native'
import type {NativeStackScreenProps} from '@react-navigation/native-stack'
import {useCallback} from 'react'
import {screenName} from '../utils/analyticsNames'
import {isEcommerceEnabled} from '../utils/brand'
import {GAManager} from '../utils/GAManager'
import {screens} from './screens'

const reportShowing = () => {
  const name = isEcommerceEnabled() ? screenName.SHOP : screenName.MAIN_CATEGORY
  GAManager.trackScreenView(name)
  GAManager.currentScreenName = name
}

/** The root of the shop tab: the product categories. */
export function ShopScreen(props: NativeStackScreenProps<Record<string, object | undefined>>) {
  useFocusEffect(useCallback(reportShowing, []))
  return <screens.MainCategoryScreen {...props} />
}

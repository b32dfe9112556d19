import {useFocusEffect} from '@react-navigation/native'
import type {NativeStackScreenProps} from '@react-navigation/native-stack'
import {useCallback} from 'react'
import {reportScreen} from '../components/organisms/useScreenView'
import {isEcommerceEnabled} from '../config/switches'
import {screenName} from '../utils/analyticsNames'
import {screens} from './screens'

const reportShowing = () => reportScreen(isEcommerceEnabled() ? screenName.SHOP : screenName.MAIN_CATEGORY)

/** The root of the shop tab: the product categories. */
export function ShopScreen(props: NativeStackScreenProps<Record<string, object | undefined>>) {
  useFocusEffect(useCallback(reportShowing, []))
  return <screens.MainCategoryScreen {...props} />
}

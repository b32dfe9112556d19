/*
 * Connects the list hook to its view, adds the back action and reports the screen view, so that
 * ShoppingList itself needs no navigation.
 */
import {useScreenView} from '@/hooks/useScreenView'
import type {ScreenProps} from '@/types/routes'
import {screenName} from '@/utils/analyticsNames'
import {ShoppingList} from './ShoppingList'
import {useShoppingLists} from './useShoppingLists'

export const ShoppingListScreen = ({navigation}: ScreenProps<'ShoppingList'>) => {
  useScreenView(screenName.SHOPPING_LIST)
  return <ShoppingList {...useShoppingLists()} handleBack={() => navigation.goBack()} />
}

/*
 * Carries a press on a store through to a changed preferred store and a closed screen. A guest's
 * choice is saved on the device; a signed-in shopper's goes to the profile, usually after a check
 * of the cart at the new store. If that check finds items out of stock, the choice waits until the
 * shopper agrees to lose them or turns back. The `removal` ref links the steps: filled before the
 * save, it makes the save send the removal and leaves the closing to the removal's answer.
 */
import {useRef, useState} from 'react'
import {showApiErrorAlert} from '@/components/toasts/KXErrorView'
import {useRequest} from '@/hooks/useRequest'
import {getLocalizedString} from '@/localization/localization'
import {readPreferredStore} from '@/localStorage/profile'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import {REMOVE_ITEM_CART_ACTION} from '@/requests/actions'
import {getLastCartOutcome} from '@/requests/cart'
import {resetCart} from '@/slices/cart'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import type {CartRequest} from '@/types/cart'
import type {ScreenProps} from '@/types/routes'
import type {StoreRecord} from '@/types/store'
import {buttonName, eventName, screenName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import {readUserCredentials} from '@/utils/userStorage'
import {closeScreen, staysOpenAfterChoice} from '../leadOn'
import {beginChoice, type StoreChoice, useStoreChoice} from '../useStoreChoice'
import {useCartCheck} from './useCartCheck'
import {useStoresToChoose} from './useStoresToChoose'

const reportClick = (button: string, storeId?: string) =>
  GAManager.trackEvent(eventName.STORE_CLICK, {event_parameter5: button, event_parameter4: storeId})

export const useChooseAStore = ({navigation, route}: ScreenProps<'KXChooseAStore'>) => {
  const params = route.params ?? {}
  const {isCartScreen = false, currentStore} = params
  const dispatch = useAppDispatch()
  const isCartEmpty = useAppSelector(state => Array.isArray(state.cartReducer.cartData))
  /** The removal of the items that the shopper has agreed to lose by changing the store. */
  const removal = useRef<CartRequest>(undefined)
  const [isRemoving, setIsRemoving] = useState(false)
  const list = useStoresToChoose(params)

  const close = () => {
    dispatch(resetCart())
    closeScreen(navigation)
  }

  // Closes only after the removal, because the screen below reloads the cart when it gains focus.
  const {send: removeItems} = useRequest(REMOVE_ITEM_CART_ACTION, {
    // Nothing from the response is needed, as an answer simply closes the screen.
    select: () => undefined,
    onAnswer: close,
    onReplaced: close,
  })

  const deleteItemFromCart = async (request: CartRequest) => {
    // Stays true from here on, because an answer and a replaced request both end in `close`.
    setIsRemoving(true)
    const {ecommToken} = await readUserCredentials()
    removeItems({ecommToken, ...request})
  }

  const {saveOnDevice, saveInProfile, isSaving} = useStoreChoice({
    onSaved: store => {
      // A ref can be read right after it is written, with no render in between, so the save sees
      // what the same press has put there.
      const shortItems = removal.current
      params.updateStore?.(store)
      reportClick(
        shortItems ? buttonName.UPDATE_STORE_AND_REMOVE_ITEMS : buttonName.SHOP_FROM_THIS_STORE,
        store.storeId,
      )
      if (shortItems) deleteItemFromCart(shortItems)
    },
    onChosen: () => {
      // Closing now would leave before the removal is answered; `close` runs from that request
      // instead.
      if (removal.current) return
      if (staysOpenAfterChoice(navigation)) dispatch(resetCart())
      else close()
    },
    onNotChosen: failure => {
      if (failure) showApiErrorAlert(getLocalizedString('error.message'))
    },
  })

  const makeMyStore = (choice: StoreChoice) =>
    saveInProfile(choice, screenName.CHOOSE_STORE, choice.store.storeNumber ?? '')

  const {check, checkCart, giveUp, endCheck} = useCartCheck(makeMyStore)

  const onShopFromThisStorePress = (store: StoreRecord) => {
    const choice = beginChoice(store)
    if (!choice) return
    // Clears what an earlier attempt left behind. Otherwise a plain choice would remove those
    // items and wait for that removal before closing.
    removal.current = undefined
    // The check is skipped outside the cart screen if the cart is empty and its last request
    // succeeded. The success matters because a failed request leaves the same empty-looking slice.
    if (!isUserAlreadyLoggedIn()) saveOnDevice(choice, screenName.CHOOSE_STORE)
    else if (!isCartScreen && isCartEmpty && getLastCartOutcome()?.isSuccess) makeMyStore(choice)
    else checkCart(choice)
  }

  const updateStoreRemoveItem = () => {
    if (!check?.shortCart) return
    const {cartId, outOfStockItems = []} = check.shortCart
    // Read before the save, so this is the store preferred until now; the chosen one stands in if
    // none is stored.
    const {storeId, address} = readPreferredStore() ?? check.choice.store
    // Items 11 and 12 are sent as '11,12'.
    const itemId = outOfStockItems.map(item => item.itemId).join(',')
    removal.current = {storeId, zipCode: address?.postalCode ?? '', cartId, itemId}
    // Ends the check without dropping the choice, as `giveUp` would, because the choice is about
    // to be saved.
    endCheck()
    makeMyStore(check.choice)
  }

  const returnToPrevStore = () => {
    reportClick(buttonName.RETURN_TO_PREVIOUS_STORE, currentStore?.storeId)
    giveUp()
    close()
  }

  // A check without short items is still running and counts as loading; once there are some, the
  // shopper has to decide and loading ends.
  const shortItems = check?.shortCart?.outOfStockItems
  return {
    ...list,
    isCartScreen,
    isMakeMyStoreLoading: isSaving || isRemoving || (check !== undefined && !shortItems),
    shortItems,
    onShopFromThisStorePress,
    updateStoreRemoveItem,
    returnToPrevStore,
    onBackPress: () => navigation.goBack(),
  }
}

/*
 * Offers the button that starts a new list, unless the shopper already has the maximum number. The
 * hook turns the list count into a press handler: at the limit a press tracks an error event and
 * shows an alert, otherwise it sets two store flags. The form itself isn't rendered here, because
 * the drawer opens in answer to the store.
 */
import {StyleSheet} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import KXButton from '@/components/buttons/KXButton'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {getLocalizedString} from '@/localization/localization'
import {showBottomFavoriteListOnCreateAction, showManipulationDrawerAction} from '@/slices/favorite'
import {useAppDispatch} from '@/slices/hooks'
import {eventName} from '@/utils/analyticsNames'
import {MAX_SHOPPING_LIST_LIMIT} from '@/utils/constants/favorites'
import {GAManager} from '@/utils/GAManager'
import {useUIElements} from '../uiElements'

const Add = () => <Glyphs.PlusIcon size={14} color={readColor(Core.Neutral.n90)} />

/**
 * The count comes from `ListOfLists`, which passes 0 while there are no lists to count.
 */
const useCreateNewListButton = (listCount: number) => {
  const dispatch = useAppDispatch()
  const {showCustomAlert} = useUIElements()

  const onPressCreateNewList = () => {
    // The early return keeps both flags unset, so no drawer opens behind the alert.
    if (listCount === MAX_SHOPPING_LIST_LIMIT) {
      GAManager.trackEvent(eventName.ERROR_MESSAGE, {
        event_parameter18: getLocalizedString('shoppingList.maxLimitViewTitle'),
        event_parameter10: getLocalizedString('shoppingList.bottomSheet'),
      })
      showCustomAlert(true)
      return
    }
    dispatch(showBottomFavoriteListOnCreateAction(true))
    // `ListManipulationOverlay` reads this flag and opens its drawer on the focused screen.
    dispatch(showManipulationDrawerAction(true))
  }

  return {onPressCreateNewList}
}

export function CreateNewListButton({listCount}: {listCount: number}) {
  const {onPressCreateNewList} = useCreateNewListButton(listCount)
  return (
    <KXButton
      type="emphasisSubtle"
      size="small"
      title={getLocalizedString('listmanipulation.createNewList')}
      numberOfLines={1}
      LeftSVG={Add}
      onPress={onPressCreateNewList}
      style={styles.button}
      testID="ListOfLists:CreateNewList"
    />
  )
}

const styles = StyleSheet.create({
  button: {marginTop: HD(4), marginBottom: HD(12), marginHorizontal: WD(20)},
})

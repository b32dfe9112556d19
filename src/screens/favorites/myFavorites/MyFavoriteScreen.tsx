/*
 * Lets only a signed-in shopper stay on the favourites page and reads the stored list each time
 * the screen gains focus. What is shown, and the state of the selection, lives in MyFavorites.
 */
import {useOnFocus} from '@/hooks/useFocus'
import {reportScreen} from '@/hooks/useScreenView'
import {useStored} from '@/hooks/useStored'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import type {ScreenProps} from '@/types/routes'
import {getMyFavWithCiamId} from '@/utils/account'
import {screenName} from '@/utils/analyticsNames'
import {readMyFavourites} from '@/utils/deviceFavorites'
import {MyFavorites} from './MyFavorites'
import {tryStorage} from './useFavoriteRemoval'

export const MyFavoriteScreen = ({navigation}: ScreenProps<'MyFavoriteScreen'>) => {
  const shopperKey = useStored(getMyFavWithCiamId)

  useOnFocus(() => {
    // A guest leaves before a screen view is reported or the storage is read.
    if (!isUserAlreadyLoggedIn()) return navigation.goBack()
    reportScreen(screenName.MYFAVORITES_SCREEN)
    // A read that throws ends in an alert instead of an error in the focus handler.
    tryStorage(readMyFavourites)
  })

  // Remounted for another shopper, who must find no selection and nothing to undo.
  return <MyFavorites key={shopperKey} />
}

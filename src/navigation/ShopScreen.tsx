/*
 * Renders the category screen and, through `useOnFocus`, reports it to analytics under a name that
 * depends on whether e-commerce is enabled.
 */
import {isEcommerceEnabled} from '@/config/switches'
import {useOnFocus} from '@/hooks/useFocus'
import {reportScreen} from '@/hooks/useScreenView'
import type {ScreenProps} from '@/types/routes'
import {screenName} from '@/utils/analyticsNames'
import {screens} from './screens'

/**
 * The switch is read at each report, not once when the module loads.
 */
const reportShowing = () => reportScreen(isEcommerceEnabled() ? screenName.SHOP : screenName.MAIN_CATEGORY)

/** The first screen of the shop tab: the product categories. */
export function ShopScreen(props: ScreenProps<'Shop'>) {
  useOnFocus(() => reportShowing())
  return <screens.MainCategoryScreen {...props} />
}

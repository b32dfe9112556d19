/*
 * Shows a stock status in bold, in a colour that depends on the status and, for low stock, on the
 * app's brand.
 */
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {KXStyle} from '@/components/tokens/textPresets'
import {isKXApp} from '@/config/brand'
import {StockStatusType} from '@/utils/constants/catalogue'
import type {StockText} from './pickupRules'

export const stockStatusTextTestId = 'BopisFulfilmentContainer:StockStatusText'

/**
 * Looks the colour up by the displayed text itself. The map has an entry for each of the three
 * statuses, and a new one would need its own here. It is built on each call, so the brand is read
 * at that moment.
 */
const colorOf = (status: StockText) =>
  ({
    [StockStatusType.InStock]: Core.Support.success,
    [StockStatusType.LowStock]: isKXApp() ? Core.Primary.p70 : Core.Primary.p80,
    [StockStatusType.OutOfStock]: Core.Support.error,
  })[status]

export const KXProductStockStatus = ({stockStatus}: {stockStatus: StockText}) => (
  <Text
    accessibilityLabel={stockStatus}
    style={[KXStyle.preset08_bold, {color: readColor(colorOf(stockStatus))}]}
    testID={stockStatusTextTestId}
  >
    {stockStatus}
  </Text>
)

/*
 * Lays out the money lines of an order: item total, discounts, shipping, tax and the estimated
 * total. It adds nothing up, so the amounts come ready from the caller and needn't agree with each
 * other. Each line goes through KXOrderSummaryRow, with its amount prepared by inDollars and its
 * test IDs by testIdsOf. Discounts and shipping appear only when the caller passes them, while the
 * other rows are permanent and fall back to $0.
 */
import {StyleSheet, View} from 'react-native'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {ThinLine} from './dividers'
import {KXOrderSummaryRow} from './KXOrderSummaryRow'

/** Shown unformatted after a dollar sign. */
type Amount = string | number

/**
 * The amounts get their dollar sign here, except shippingValueText, which is shown exactly as
 * passed: '1.00' appears as 1.00.
 */
type KXOrderSummaryProps = {
  itemTotalValueText?: Amount
  discounts?: unknown
  shippingValueText?: string
  estimatedTaxValueText?: Amount
  estimatedTotalValueText?: Amount
  taxText?: string
  titleText?: string
}

/**
 * Only null and undefined become 0. A string keeps its form and a number loses trailing zeros:
 * '12.50' gives $12.50, but 12.5 gives $12.5.
 */
const inDollars = (amount?: Amount) => `$${amount ?? '0'}`

/**
 * Gives both texts of a row related IDs: 'Tax' yields KXOrderSummary:Tax and
 * KXOrderSummary:TaxValue.
 */
const testIdsOf = (row: string) => ({
  titleTextTestID: `KXOrderSummary:${row}`,
  titleValueTextTestID: `KXOrderSummary:${row}Value`,
})

/**
 * The value of discounts is tested for presence only and never displayed. The two label overrides
 * use ||, so an empty string also falls back to the localized label.
 */
export function KXOrderSummary({
  itemTotalValueText,
  discounts,
  shippingValueText = '',
  estimatedTaxValueText,
  estimatedTotalValueText,
  taxText,
  titleText,
}: KXOrderSummaryProps) {
  return (
    <View style={styles.block} testID="KXOrderSummary:Container">
      <Text accessibilityRole="header" style={KXStyle.preset06_bold} testID="KXOrderSummary:Heading">
        {getLocalizedString('orderSummary.orderSummary')}
      </Text>
      <ThinLine />
      <KXOrderSummaryRow
        titleText={getLocalizedString('orderSummary.itemTotal')}
        titleValueText={inDollars(itemTotalValueText)}
        {...testIdsOf('ItemTotal')}
      />
      {discounts !== undefined && discounts !== '' && <DiscountRows />}
      {shippingValueText !== '' && (
        <KXOrderSummaryRow
          isBagFees
          titleText={getLocalizedString('orderSummary.shipping')}
          titleValueText={shippingValueText}
          {...testIdsOf('BagFees')}
        />
      )}
      <KXOrderSummaryRow
        titleText={taxText || getLocalizedString('orderSummary.estimatedTax')}
        titleValueText={inDollars(estimatedTaxValueText)}
        {...testIdsOf('Tax')}
      />
      <ThinLine />
      <KXOrderSummaryRow
        titleText={titleText || getLocalizedString('orderSummary.estimatedTotal')}
        titleValueText={inDollars(estimatedTotalValueText)}
        titleTextStyle={KXStyle.preset05}
        titleValueTextStyle={KXStyle.preset05_bold}
        {...testIdsOf('Total')}
      />
    </View>
  )
}

/** Fixed sample data, because no service returns a cart's discounts. */
function DiscountRows() {
  return (
    <>
      <KXOrderSummaryRow
        titleText={getLocalizedString('orderSummary.discounts')}
        titleValueText=""
        {...testIdsOf('Discounts')}
      />
      <KXOrderSummaryRow
        titleText={getLocalizedString('orderSummary.bogoItem')}
        titleValueText="-$2.00"
        titleTextStyle={styles.sale}
        titleValueTextStyle={styles.sale}
        {...testIdsOf('BogoItem')}
      />
    </>
  )
}

const styles = StyleSheet.create({
  block: {gap: HD(12), paddingHorizontal: WD(20), paddingVertical: HD(16)},
  sale: {color: readColor(Core.Support.sale)},
})

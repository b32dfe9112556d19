/*
 * Shows a product's description and its specifications in two tabs. The product record is passed
 * down unchanged; the specifications tab takes its entries from `getSpecifications` and draws one
 * row for each. Two values of `order` get special treatment: one marks an entry shown without a
 * label, the other the quantity per case, which one brand lists first.
 */
import {StyleSheet, View} from 'react-native'
import {ViewDivider} from '@/components/layout/ViewDivider'
import {getListKeys} from '@/components/lists/listKeys'
import {KXTwoTopTabs} from '@/components/organisms/KXTwoTopTabs'
import {Text} from '@/components/text/Text'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import type {ProductDetailRecord, ProductSpecification} from '@/types/product'
import {decodeHtmlEntities} from '@/utils/formats'
import {pageStyles} from './pageStyles'
import {getSpecifications} from './productFacts'

export const PdpProductDescTab = {
  productDescTabTestId: 'Pdp:PdpProductDescriptionTab',
  productDescTextTestId: 'Pdp:PdpProductDescriptionText',
}

/**
 * Compared with the `order` of an entry, which serves here as its kind and not only as its place
 * in the list.
 */
const WITHOUT_LABEL = 0
const CASE_QUANTITY = 48

type Props = {data: ProductDetailRecord}

/**
 * Index 1 shows the specifications and every other index the description, so the description is
 * also the fallback.
 */
export const DescriptionAndSpecification = ({data}: Props) => (
  <>
    <KXTwoTopTabs
      tab1Title={getLocalizedString('ProductAndSpecificationText.productDescription')}
      tab2Title={getLocalizedString('ProductAndSpecificationText.specifications')}
      showActiveViews
      selectedTab={index =>
        index === 1 ? <ProductSpecifications data={data} /> : <ProductDescription data={data} />
      }
    />
    <ViewDivider style={pageStyles.band} />
  </>
)

/**
 * A missing description becomes an empty string before decoding, so the tab stays empty but is
 * still drawn.
 */
const ProductDescription = ({data}: Props) => (
  <View style={styles.description} testID={PdpProductDescTab.productDescTabTestId}>
    <Text
      accessibilityLabel={data.longDescription}
      style={KXStyle.preset08}
      testID={PdpProductDescTab.productDescTextTestId}
    >
      {decodeHtmlEntities(data.longDescription ?? '')}
    </Text>
  </View>
)

function ProductSpecifications({data}: Props) {
  // Kept whole, because the first row looks up the case quantity here after `listed` has dropped
  // it. Without that filter the quantity would appear twice.
  const all = getSpecifications(data)
  // Zolvane sells by the case, and lists the quantity per case first.
  const listed = isAppZV() ? all.filter(({order}) => order !== CASE_QUANTITY) : all
  // Matched to the entries by index, so `listed` must not be sorted or filtered again after this
  // line.
  const keys = getListKeys(listed, ({order}) => order)
  return (
    <View accessibilityLiveRegion="polite" style={styles.table} testID="Pdp:Specifications">
      {isAppZV() && (
        <SpecificationRow
          entry={all.find(({order}) => order === CASE_QUANTITY)}
          hasRule={!listed.some(({order}) => order === WITHOUT_LABEL)}
        />
      )}
      {listed.map((entry, index) => (
        <SpecificationRow key={keys[index]} entry={entry} hasRule />
      ))}
    </View>
  )
}

/**
 * Draws an entry and the line below it independently of each other. If the case quantity is
 * missing, the row falls away but its line can remain as the upper edge of the table. That line is
 * left out when an entry without a label is listed: orders 0 and 3 give no line, order 3 alone
 * gives one.
 */
function SpecificationRow({entry, hasRule}: {entry?: ProductSpecification; hasRule: boolean}) {
  // Only null and undefined become empty; a value of 0 is shown as "0".
  const value = String(entry?.value ?? '')
  // An entry without a label gives its value the full width in regular type. Otherwise label and
  // value share the row 4 to 6, with the value in bold.
  const hasLabel = entry?.order !== WITHOUT_LABEL
  return (
    <>
      {entry && (
        <View style={styles.row}>
          {hasLabel && (
            <Text accessibilityLabel={entry.label} style={styles.label}>
              {entry.label}
            </Text>
          )}
          <Text accessibilityLabel={value} style={hasLabel ? styles.value : styles.lonelyValue}>
            {decodeHtmlEntities(value)}
          </Text>
        </View>
      )}
      {hasRule && <View style={pageStyles.rule} />}
    </>
  )
}

/**
 * The flex numbers work as pairs within a row: `label` with `value`, or `lonelyValue` alone.
 */
const styles = StyleSheet.create({
  description: {paddingVertical: HD(16), paddingHorizontal: WD(20)},
  table: {paddingTop: HD(4), paddingBottom: HD(16), paddingHorizontal: WD(20)},
  row: {flexDirection: 'row', gap: WD(8), paddingVertical: HD(12)},
  label: {...KXStyle.preset08, flex: 4},
  value: {...KXStyle.preset08_bold, flex: 6},
  lonelyValue: {...KXStyle.preset08, flex: 1},
})

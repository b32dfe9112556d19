import {StyleSheet, View} from 'react-native'
import {Text} from '@/components/text/Text'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import type {ProductRecord} from '@/types/product'
import {decodeHtmlEntities} from '@/utils/formats'
import {ProductTileProductDescriptionTestID} from './testIds'

type Props = {data: Pick<ProductRecord, 'id' | 'name' | 'description' | 'brand'>}

/** Fills the free width of its row. */
export const ProductTitle = ({data}: Props) => (
  <Text
    testID="ProductTile:Title"
    accessibilityLabel={`${getLocalizedString('accessibilityLabel.productName')}${data.name ?? ''}`}
    numberOfLines={2}
    style={styles.title}
  >
    {decodeHtmlEntities(data.name ?? '')}
  </Text>
)

export const ProductDescription = ({data, isNoSku = false}: Props & {isNoSku?: boolean}) => (
  <View accessible testID="ProductTile:Description" style={styles.lines}>
    <Text
      testID="ProductTile:DescriptionText"
      accessibilityLabel={`${getLocalizedString('accessibilityLabel.productDescription')}${data.description ?? ''}`}
      style={KXStyle.preset08}
    >
      {data.description}
    </Text>
    {isAppZV() && !isNoSku && (
      <Text
        accessibilityLabel={`${getLocalizedString('accessibilityLabel.productSku')}${data.id}`}
        style={KXStyle.preset10}
      >
        {`${getLocalizedString('productDetail.sku')}: ${data.id}`}
      </Text>
    )}
  </View>
)

/**
 * Leaves out the name if the description already starts with it. If both start with the brand, the description is added
 * without it, and without the kind of goods: "Acme Wet Wipes" and "Acme wipes for hands" give "Acme Wet Wipes,for hands".
 */
export const joinNameAndDescription = ({name, description = '', brand}: Props['data']) => {
  if (!name || description.startsWith(name)) return description
  const start = `${brand} `
  if (!name.startsWith(start) || !description.startsWith(start)) return `${name},${description}`
  const details = description.slice(start.length)
  const [kind] = details.split(/,? /, 1)
  // A size or colour may follow the kind: "Acme Soda, 2 L".
  const isKindTwice = name.split(',')[0].toLowerCase().endsWith(` ${kind.toLowerCase()}`)
  return `${name},${isKindTwice ? details.replace(/^\S+ /, '') : details}`
}

/** A tile's line of name and description. */
export function Description({data, fromHomeScreen = false}: Props & {fromHomeScreen?: boolean}) {
  return (
    <Text
      testID={`${ProductTileProductDescriptionTestID}:${data.id}`}
      accessibilityLabel={data.description ?? ''}
      numberOfLines={2}
      style={[KXStyle.preset08, fromHomeScreen ? styles.onHome : styles.inList]}
    >
      {decodeHtmlEntities(joinNameAndDescription(data))}
    </Text>
  )
}

const styles = StyleSheet.create({
  // No flexShrink: Yoga doesn't wrap a row whose only flexible child both grows and shrinks.
  title: {...KXStyle.preset05_bold, flexGrow: 1, maxWidth: '100%', marginRight: WD(8)},
  lines: {gap: HD(4)},
  onHome: {width: WD(155)},
  inList: {width: '90%'},
})

/*
 * Shows a product's name and description, either as separate texts or joined into one tile line.
 * The components decode HTML entities only while rendering, so the record keeps its raw text.
 * `joinNameAndDescription` compares and cuts that raw text as well, and its result is decoded
 * afterwards.
 */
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
export const ProductTitle = ({data, numberOfLines = 2}: Props & {numberOfLines?: number}) => (
  <Text
    testID="ProductTile:Title"
    accessibilityLabel={`${getLocalizedString('accessibilityLabel.productName')}${data.name ?? ''}`}
    numberOfLines={numberOfLines}
    style={styles.title}
  >
    {decodeHtmlEntities(data.name ?? '')}
  </Text>
)

/**
 * `accessible` groups the lines into one element for screen readers. The second line shows the
 * product's id, only in Zolvane and only if `isNoSku` isn't set.
 */
export const ProductDescription = ({data, isNoSku = false}: Props & {isNoSku?: boolean}) => (
  <View accessible testID="ProductTile:Description" style={styles.lines}>
    <Text
      testID="ProductTile:DescriptionText"
      accessibilityLabel={`${getLocalizedString('accessibilityLabel.productDescription')}${data.description ?? ''}`}
      style={KXStyle.preset08}
    >
      {decodeHtmlEntities(data.description)}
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

/** Leaves out what would be repeated: the name if the description starts with it, or the brand if both start with it. */
export const joinNameAndDescription = ({name: sentName = '', description = '', brand}: Props['data']) => {
  const name = sentName.trim()
  // A name that is missing or only spaces leaves the description by itself, without a leading
  // comma.
  if (!name) return description
  // "Acme Tea" isn't the start of "Acme Teapot in blue".
  if (description.startsWith(name) && !/^\w/.test(description.slice(name.length))) return description
  // The space makes the brand match as a whole word. "Acme Mug" and "Acme cup in blue" both start
  // with "Acme ", so those 5 characters are cut from the description, which gives "Acme Mug,cup in
  // blue".
  const start = `${brand} `
  const isBrandTwice = name.startsWith(start) && description.startsWith(start)
  return `${name},${isBrandTwice ? description.slice(start.length) : description}`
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
  title: {...KXStyle.preset05_bold, flexGrow: 1, flexShrink: 1, marginRight: WD(8)},
  lines: {gap: HD(4)},
  onHome: {width: WD(155)},
  inList: {width: '90%'},
})

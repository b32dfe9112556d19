/*
 * Draws one favourite as a row, with a part that opens the product and a tick box beside it. The
 * row holds no state: it is ticked when selectedIds contains its id, and a press on the box hands
 * that id back to the caller, whose new selection then redraws it.
 */
import {StyleSheet, View} from 'react-native'
import {Touchable} from '@/components/buttons/Touchable'
import {Price} from '@/components/organisms/productInfo/Price'
import {ProductImage} from '@/components/organisms/productInfo/ProductImage'
import {renderBadgesZV} from '@/components/organisms/productInfo/renderBadgesZV'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import type {ProductRecord} from '@/types/product'
import {decodeHtmlEntities} from '@/utils/formats'
import {TickBox} from './TickBox'

/**
 * selectedIds is the selection of the whole list, not of this row. Without it the row is drawn
 * unticked.
 */
type MyFavoritesTileProps = {
  item: ProductRecord
  selectedIds?: string[]
  onPress: () => void
  handleCheckboxPress: (id: string) => void
}

/** The checkbox is a sibling of the part that opens the product. */
export function MyFavoritesTile({
  item,
  selectedIds = [],
  onPress,
  handleCheckboxPress,
}: MyFavoritesTileProps) {
  const {id} = item
  // Only the first image is used. With no images at all, image is undefined and the picture gets
  // neither an address nor a label.
  const [image] = item.images ?? []
  // The first badge is taken from badge, or from badges when badge is null or undefined. An empty
  // badge array doesn't fall through: badge [] with one entry in badges shows none.
  const [badge] = item.badge ?? item.badges ?? []
  // The description is shown with its HTML entities decoded and cut after two lines, while its
  // accessibility label is the product name.
  return (
    <View style={styles.tile}>
      <Touchable onPress={onPress} style={styles.product} testID={`MyFavoriteTileClick:${id}`}>
        <View style={styles.pictureBox} testID={`MyFavoriteTile:Image:${id}`}>
          <ProductImage imageURL={image?.url} accessibilityLabel={image?.titleText} styles={styles.picture} />
        </View>
        <View style={styles.content} testID={`MyFavoriteTile:Content:${id}`}>
          {badge ? renderBadgesZV(badge) : null}
          <Price item={item} isCardView />
          <Text
            accessibilityLabel={item.name}
            numberOfLines={2}
            style={KXStyle.preset08}
            testID={`MyFavoriteTile:Description:${id}`}
          >
            {decodeHtmlEntities(item.description)}
          </Text>
        </View>
      </Touchable>
      <TickBox
        isChecked={selectedIds.includes(id)}
        onPress={() => handleCheckboxPress(id)}
        testID="MyFavoriteTile:RightIcon"
      />
    </View>
  )
}

/**
 * Both product and content have flex 1, so the text gets the width left over by the picture and
 * the tick box. It wraps there instead of pushing the box out of the row.
 */
const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(12),
    paddingRight: WD(20),
    borderBottomWidth: 1,
    borderColor: readColor(Core.Neutral.n20),
  },
  product: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(8),
    paddingVertical: HD(12),
    paddingLeft: WD(12),
  },
  pictureBox: {width: WD(100), height: HD(100), alignItems: 'center', justifyContent: 'center'},
  picture: {width: WD(84), height: HD(84)},
  content: {flex: 1, alignItems: 'flex-start', gap: HD(4)},
})

/*
 * Renders one list as a row that acts as a checkbox, with a picture, the name and a tick. It keeps
 * no state: a press hands the list to the parent, and the tick changes only when `isSelected`
 * does.
 */
import {StyleSheet, View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import {Touchable} from '@/components/buttons/Touchable'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import type {FavoriteListRecord} from '@/types/favorite'
import {ProductImage} from '../productInfo/ProductImage'
import {ListName} from './ListName'

type ShoppingListListItemProps = {
  item: FavoriteListRecord
  isSelected: boolean
  onPress: (item: FavoriteListRecord) => void
}

export function ShoppingListListItem({item, isSelected, onPress}: ShoppingListListItemProps) {
  // The first image of the first product stands for the list. If any step is missing, for example
  // in an empty list, this is undefined and the placeholder is shown.
  const imageUrl = item.products?.[0]?.images?.[0]?.url
  return (
    <Touchable
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      onPress={() => onPress(item)}
      style={[styles.row, isSelected && styles.selected]}
      testID={isSelected ? 'ShoppingList:Selected' : 'ShoppingList:UnSelected'}
    >
      <View style={styles.circle}>
        {imageUrl ? (
          <ProductImage imageURL={imageUrl} styles={styles.picture} />
        ) : (
          <Icons.KXFavoriteListPlaceholder width={28} height={28} />
        )}
      </View>
      <ListName list={item} />
      {isSelected ? <Icons.KXSelectedCheckbox /> : <Icons.UnSelectedCheckbox />}
    </Touchable>
  )
}

/**
 * The radius of 24 is half of 48, which makes the frame round. A picture of 36 by 36 has a
 * diagonal of about 51, so `overflow` has to cut off its corners.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(12),
    paddingVertical: HD(6),
    paddingHorizontal: WD(20),
    borderBottomWidth: 1,
    borderColor: readColor(Core.Neutral.n20),
  },
  selected: {backgroundColor: readColor(Core.Neutral.n15)},
  circle: {
    width: HD(48),
    height: HD(48),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: HD(24),
    borderColor: readColor(Core.Neutral.n20),
    backgroundColor: readColor(Core.white),
  },
  picture: {width: HD(36), height: HD(36)},
})

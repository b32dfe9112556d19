/*
 * Draws one shopping list as a card with a large picture, two small ones, and a row with the
 * list's name below. The pictures come from the first three products, and a heart takes the place
 * of each one that is missing. A press on the row passes the whole list record to the parent,
 * which decides where to go.
 */
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Icons} from '@/assets/icons/Icons'
import {Touchable} from '@/components/buttons/Touchable'
import {ProductImage} from '@/components/organisms/productInfo/ProductImage'
import {ListName} from '@/components/organisms/saveFavorite/ListName'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {isDefaultList} from '@/slices/favorite'
import type {FavoriteListRecord} from '@/types/favorite'
import type {ProductRecord} from '@/types/product'

type FavoriteListCardProps = {data: FavoriteListRecord; handlePress: (list: FavoriteListRecord) => void}

export function FavoriteListCard({data, handlePress}: FavoriteListCardProps) {
  // Products beyond the third are ignored, and missing ones are undefined. A list with one product
  // shows its picture in the large tile and hearts in the two small ones; a list without a
  // products field shows three hearts.
  const [first, second, third] = data.products ?? []
  return (
    <View style={styles.card}>
      <View style={styles.pictures}>
        <Tile product={first} />
        <View style={styles.column}>
          <Tile product={second} />
          <Tile product={third} />
        </View>
      </View>
      <Touchable
        onPress={() => handlePress(data)}
        style={styles.row}
        testID={
          isDefaultList(data) ? 'FavoriteListCard:BottomDetailsActive' : 'FavoriteListCard:BottomDetails'
        }
      >
        <ListName list={data} testID="FavoriteListCard:ListName" />
        {data.weeklyDealsAvailable && <Icons.WeeklyDealsIcon />}
        <Glyphs.RightCaratIcon size={14} color={readColor(Core.Neutral.n90)} />
      </Touchable>
    </View>
  )
}

/**
 * The heart appears when the product, its images, the first image or its url is missing, and also
 * when the url is empty. Later images aren't tried.
 */
function Tile({product}: {product?: ProductRecord}) {
  const url = product?.images?.[0]?.url
  return url ? (
    <View style={styles.tile}>
      <ProductImage imageURL={url} styles={styles.picture} testID="FavoriteListCard:Image" />
    </View>
  ) : (
    <View style={[styles.tile, styles.empty]} testID="FavoriteListCard:HeartEmpty">
      <Icons.HeartEmpty width={36} height={36} />
    </View>
  )
}

/**
 * The small tiles share the column's height equally: (136 - 8) / 2 = 64 before scaling, which
 * matches the column's width of 64. The large tile takes the rest of the row's width.
 */
const styles = StyleSheet.create({
  card: {gap: HD(8)},
  pictures: {flexDirection: 'row', gap: WD(8), height: HD(136)},
  column: {gap: HD(8), width: WD(64)},
  tile: {
    flex: 1,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: WD(8),
    borderColor: readColor(Core.Neutral.n20),
  },
  picture: {flex: 1},
  empty: {alignItems: 'center', justifyContent: 'center', backgroundColor: readColor(Core.Neutral.n15)},
  row: {flexDirection: 'row', alignItems: 'center', gap: WD(12), minHeight: HD(44)},
})

/*
 * Renders the star and the two lines of text that describe a list in a row.
 */
import {StyleSheet, View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {KXStyle} from '@/components/tokens/textPresets'
import {isDefaultList} from '@/slices/favorite'
import type {FavoriteListRecord} from '@/types/favorite'

/** A list's name and number of items, with a star for the default list. */
export function ListName({list, testID}: {list: FavoriteListRecord; testID?: string}) {
  // There is no container around the parts, so the parent must lay them out in a row. The texts
  // take up the remaining width, which pushes whatever follows them to the end. Missing counts
  // read as "0/0 Items".
  return (
    <>
      {isDefaultList(list) && <Icons.StarFull />}
      <View style={styles.texts} testID={testID}>
        <Text numberOfLines={1} style={KXStyle.preset07_bold}>
          {list.name}
        </Text>
        <Text style={styles.capacity}>{`${list.itemCount ?? 0}/${list.maxItemCount ?? 0} Items`}</Text>
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  texts: {flex: 1},
  capacity: {...KXStyle.preset08, color: readColor(Core.Neutral.n70)},
})

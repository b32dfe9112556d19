/*
 * Stacks promotional tiles as rows with a picture on the left and two texts on the right. The list
 * owns the navigation, the keys and the lines between rows, while the row view only draws a tile
 * and passes on its press.
 */
import {StyleSheet, View} from 'react-native'
import {Touchable} from '@/components/buttons/Touchable'
import {getListKeys} from '@/components/lists/listKeys'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {useNavigation} from '@/hooks/useNavigation'
import {RemoteImage} from '@/platform/RemoteImage'
import type {QuickTileItem} from '@/types/content'
import {nativeUrlNavigation} from '@/utils/callToAction'
import {contentPicture} from '../feed/blockFields'

export function QuickTilesComponent({data}: {data: QuickTileItem[]}) {
  const navigation = useNavigation()
  // Stands after the hook, which must run at each render. Returning here also avoids the padding
  // of an empty list.
  if (data.length === 0) return null
  // The keys are made for the whole list at once and read by index, so they must stay in the order
  // of `data`.
  const keys = getListKeys(data, ({title}) => title)
  // The line belongs to the top of each row but the first, so three tiles get two lines. The whole
  // tile goes to the navigation helper, which needs more than its texts.
  return (
    <View style={styles.list} testID="AdsAndBooksProductList: ListTestID">
      {data.map((tile, index) => (
        <View key={keys[index]} style={index > 0 && styles.ruled}>
          <QuickTilesRowView tile={tile} onPress={() => nativeUrlNavigation(tile, navigation)} />
        </View>
      ))}
    </View>
  )
}

function QuickTilesRowView({tile, onPress}: {tile: QuickTileItem; onPress: () => void}) {
  // The defaults replace undefined but not null. Without the one for the subtitle, the test ID
  // would end in the word "undefined".
  const {title = '', subtitle = '', image} = tile
  return (
    <Touchable
      accessibilityLiveRegion="polite"
      onPress={onPress}
      style={styles.row}
      testID={`QuickTilesRowView:ListItemView${subtitle}`}
    >
      <View accessibilityHint="Advertisement image" testID="QuickTilesRowView:LeftView">
        <RemoteImage alt="" source={contentPicture(image)} contentFit="contain" style={styles.picture} />
      </View>
      <View style={styles.texts}>
        <Text style={KXStyle.preset08_bold} testID="QuickTilesRowView:Title">
          {title}
        </Text>
        <Text style={KXStyle.preset09}>{subtitle}</Text>
      </View>
    </Touchable>
  )
}

/**
 * The picture has a fixed width and `texts` takes the rest of the row, so long texts wrap instead
 * of pushing past the edge.
 */
const styles = StyleSheet.create({
  list: {paddingTop: HD(8), paddingHorizontal: WD(20)},
  ruled: {borderTopWidth: 1, borderColor: readColor(Core.Neutral.n20)},
  row: {flexDirection: 'row', alignItems: 'center', gap: WD(16), paddingVertical: HD(12)},
  picture: {width: WD(80), height: HD(89), borderRadius: WD(8)},
  texts: {flex: 1, gap: HD(4)},
})

/*
 * Shows up to eight categories as round pictures with titles, four to a row. The block's content
 * is first checked for its shape, then cut to length, and each remaining entry becomes a tile that
 * opens its own link. The picture size is computed once from the page width when the module loads,
 * and the style sheet below depends on it.
 */
import {StyleSheet, View} from 'react-native'
import {Touchable} from '@/components/buttons/Touchable'
import {getListKeys} from '@/components/lists/listKeys'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {fontLimit, HD, PAGE_WIDTH, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {useNavigation} from '@/hooks/useNavigation'
import {RemoteImage} from '@/platform/RemoteImage'
import type {CategoryLinkItem, HomeContentBlock} from '@/types/content'
import {nativeUrlNavigation} from '@/utils/callToAction'
import {BlockTitle} from '../feed/BlockTitle'
import {contentPicture, recordsOf, textOf} from '../feed/blockFields'

export function ThrillingCategories({data}: {data: HomeContentBlock}) {
  const navigation = useNavigation()
  // Missing or malformed content gives an empty list here, so the code below can rely on an array.
  // Eight entries fill two rows of four.
  const entries = recordsOf<CategoryLinkItem>(data.content).slice(0, 8)
  // Returns before the title is rendered, so a block without usable entries leaves no heading
  // behind.
  if (entries.length === 0) return null
  // The keys run parallel to `entries` and are read by index, so both must keep the same order and
  // length.
  const keys = getListKeys(entries, ({name}) => name)
  return (
    <>
      <BlockTitle title={textOf(data.header)} testID="thrilling:HeaderTestID" />
      <View style={styles.grid} testID="thrilling:GridListTestID">
        {entries.map((entry, index) => (
          <Touchable
            key={keys[index]}
            accessibilityLabel={entry.title}
            onPress={() => nativeUrlNavigation(entry, navigation)}
            style={styles.tile}
            testID={`thrilling:CategoriesTileTestID${entry.name}`}
          >
            <RemoteImage
              alt=""
              source={contentPicture(entry.image)}
              contentFit="contain"
              style={styles.picture}
            />
            <Text numberOfLines={2} maxFontSizeMultiplier={fontLimit(1.15)} style={styles.title}>
              {entry.title}
            </Text>
          </Touchable>
        ))}
      </View>
    </>
  )
}

// Four must fit into a row on the narrowest phone.
const diameter = Math.min(WD(76), (PAGE_WIDTH - 24) / 4 - 8)

/**
 * The grid's padding of 12 on both sides is the 24 subtracted for `diameter`, so change them
 * together. On a page 320 wide, a tile is (320 - 24) / 4 = 74, the picture at most 74 - 8 = 66,
 * and the title 320 * 0.23 = 73.6, which still fits the tile.
 */
const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: HD(16),
    paddingTop: HD(12),
    paddingBottom: HD(16),
    paddingHorizontal: 12,
  },
  tile: {width: '25%', alignItems: 'center', gap: HD(8)},
  picture: {
    width: diameter,
    height: diameter,
    borderRadius: diameter / 2,
    backgroundColor: readColor(Core.Neutral.n15),
  },
  title: {...KXStyle.preset09, width: PAGE_WIDTH * 0.23, textAlign: 'center'},
})

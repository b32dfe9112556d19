/*
 * Draws categories as a row of tiles with round pictures that scrolls sideways. It serves two
 * sources: links from a content document, marked by isHomeScreen, and category records. That flag
 * travels from the list to each tile and decides how the picture is addressed, which event is
 * counted and where a press leads.
 */
import {ScrollView, StyleSheet, View} from 'react-native'
import {Touchable} from '@/components/buttons/Touchable'
import {getListKeys} from '@/components/lists/listKeys'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {fontLimit, HD, PAGE_WIDTH, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {useNavigation} from '@/hooks/useNavigation'
import {RemoteImage} from '@/platform/RemoteImage'
import type {CategoryRecord} from '@/types/category'
import type {CategoryLinkItem} from '@/types/content'
import {eventName} from '@/utils/analyticsNames'
import {nativeUrlNavigation} from '@/utils/callToAction'
import {sizeOf} from '@/utils/contentDocument'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {contentPicture} from '../feed/blockFields'

type Kind = {
  /** The entries are links from a content document, not category records from the API. */
  isHomeScreen?: boolean
  isOccasionCategory?: boolean
}

type Entry = CategoryLinkItem | CategoryRecord

/**
 * The rest parameter gathers both flags so they can be passed on to the tiles unchanged. An empty
 * list draws nothing, not even the ruled border.
 */
export function CategoryListingComponent({topCategoriesData, ...kind}: Kind & {topCategoriesData: Entry[]}) {
  if (topCategoriesData.length === 0) return null
  // The name is given as the source of the keys because the two kinds of entry share it.
  const keys = getListKeys(topCategoriesData, ({name}) => name)
  return (
    <View style={isAppZV() && !kind.isHomeScreen && styles.ruled}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.tiles}
        testID="TopCategories:TopCategoriesList"
      >
        {topCategoriesData.map((item, index) => (
          <CategoryMainTile key={keys[index]} item={item} {...kind} />
        ))}
      </ScrollView>
    </View>
  )
}

function CategoryMainTile({item, isHomeScreen, isOccasionCategory}: Kind & {item: Entry}) {
  const navigation = useNavigation()
  // The cast only satisfies the type checker. A category record may lack the border and shape
  // fields, so their uses below have to cope with undefined.
  const link = item as CategoryLinkItem
  const {name, image, borderThickness, borderColor, backgroundColor, roundedSquare} = link

  // A category record opens the subcategory screen and returns without counting an event here.
  // Links are counted first, as occasion or as seasonal content, and then followed.
  // isOccasionCategory therefore has no effect unless isHomeScreen is set too.
  const open = () => {
    if (!isHomeScreen) return navigation.navigate(RouteNames.subCategory, {rowItem: item as CategoryRecord})
    if (isOccasionCategory) GAManager.trackEvent(eventName.OCCASION_CATEGORY_CLICK, {event_parameter15: name})
    else GAManager.trackEvent(eventName.SEASONAL_CONTENT_CLICK, {event_parameter5: name})
    nativeUrlNavigation(link, navigation)
  }

  // backgroundColor is added only when given, so the grey of the frame stays as the fallback. The
  // square shape needs a real true; a text such as "true" leaves the frame round. Pictures of
  // links go through contentPicture, while records use their image directly as the address.
  return (
    <Touchable
      accessibilityLabel={name}
      onPress={open}
      style={styles.tile}
      testID="TopCategories:CategoryTile"
    >
      <View
        style={[
          styles.frame,
          {borderWidth: sizeOf(borderThickness, 0), borderColor},
          backgroundColor ? {backgroundColor} : undefined,
          roundedSquare === true && styles.square,
        ]}
      >
        <RemoteImage
          alt=""
          source={isHomeScreen ? contentPicture(image) : {uri: image}}
          contentFit="contain"
          style={styles.picture}
        />
      </View>
      <Text numberOfLines={2} maxFontSizeMultiplier={fontLimit(1.15)} style={styles.name}>
        {name}
      </Text>
    </Touchable>
  )
}

/**
 * Four tiles fill the page between side paddings of 12. On a page 375 wide a tile is (375 - 24) /
 * 4 = 87.75 and its frame 71.75. The 24 must match the unscaled horizontal padding in the styles,
 * or four tiles would no longer fit exactly.
 */
const tileWidth = (PAGE_WIDTH - 24) / 4
const frameWidth = tileWidth - 16

/**
 * Half the frame's width as radius makes a circle. Width and height have to stay equal for that,
 * and the hidden overflow cuts the picture to the shape.
 */
const styles = StyleSheet.create({
  ruled: {borderBottomWidth: 2, borderColor: readColor(Core.Neutral.n15)},
  tiles: {paddingVertical: HD(12), paddingHorizontal: 12},
  tile: {width: tileWidth, alignItems: 'center', gap: HD(8)},
  frame: {
    width: frameWidth,
    height: frameWidth,
    borderRadius: frameWidth / 2,
    overflow: 'hidden',
    backgroundColor: readColor(Core.Neutral.n15),
  },
  square: {borderRadius: WD(8)},
  picture: {flex: 1},
  name: {...KXStyle.preset09, maxWidth: '100%', paddingHorizontal: WD(2), textAlign: 'center'},
})

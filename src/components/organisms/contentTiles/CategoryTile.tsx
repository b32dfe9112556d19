/*
 * Renders a round category picture with its name below, as one pressable tile. Brand and main
 * categories hand the press to the caller, while other categories are tracked and open their
 * coupon list. The tile's sizes derive from the page width, so that four tiles fit side by side.
 */
import {StyleSheet, View} from 'react-native'
import {Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {fontLimit, HD, PAGE_WIDTH, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getCMSImageURl} from '@/config/urls'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import {RemoteImage} from '@/platform/RemoteImage'
import {eventName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'

type Category = {id?: string | number; name?: string; image?: string | null}

/**
 * Generic, so that itemSelected gets back the caller's own item type with all its fields.
 */
type CategoryTileProps<Item> = {
  item: Item
  /** True if `image` is a path on the content service. */
  isBrandItem?: boolean
  isMainCategory?: boolean
  /** Called when a brand or main category is pressed. Any other tile opens its coupons. */
  itemSelected?: (item: Item) => void
}

export function CategoryTile<Item extends Category>({
  item,
  isBrandItem = false,
  isMainCategory = false,
  itemSelected,
}: CategoryTileProps<Item>) {
  const navigation = useNavigation()
  const {name = '', image} = item
  const testID = `CouponsCategories:CategoryTile:${name}`

  const open = () => {
    // Returns before the tracking below, so the caller has to track these presses itself. Without
    // itemSelected, nothing happens.
    if (isBrandItem || isMainCategory) return itemSelected?.(item)
    GAManager.trackEvent(eventName.COUPON_CATEGORY_CLICK, {event_parameter3: name})
    // The id is placed after the spread so that its text form replaces a numeric one. A missing id
    // stays undefined.
    navigation.navigate(RouteNames.couponCategoryListScreen, {
      category: {...item, id: item.id?.toString()},
      couponListType: 'ALL_COUPON_LIST',
    })
  }

  // Only a brand image gets the content service's address in front. An empty or missing image is
  // passed on as it is, so that no address ending in "null" is built.
  return (
    <Touchable
      accessibilityLabel={name}
      onPress={open}
      style={[styles.tile, isBrandItem && styles.brandTile]}
      testID={testID}
    >
      <View
        accessibilityRole="image"
        accessibilityLabel={getLocalizedString('accessibilityLabel.couponsCategoryImage')}
        style={styles.circle}
        testID="CouponsCategories:CategoryCircleView"
      >
        <RemoteImage
          alt=""
          source={{uri: image && isBrandItem ? `${getCMSImageURl()}${image}` : image}}
          contentFit="cover"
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
 * At a page width of 390 the picture is 91.5 wide and the circle 75.5. The circle centres and
 * clips it, which cuts about 8 from each side.
 */
const pictureSide = (PAGE_WIDTH - 24) / 4
const diameter = pictureSide - 16

/**
 * At a page width of 390 a tile is 92.5 wide, so four take 370 and leave 20 for the surroundings.
 * Brand tiles are narrower, about 88, so 4.2 of them fill the same space.
 */
const styles = StyleSheet.create({
  tile: {width: (PAGE_WIDTH - 20) / 4, alignItems: 'center', gap: HD(8), paddingVertical: HD(8)},
  brandTile: {width: (PAGE_WIDTH - 20) / 4.2},
  circle: {
    width: diameter,
    height: diameter,
    borderRadius: diameter / 2,
    // Visible around pictures with a white background.
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: readColor(Core.Neutral.n20),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: readColor(Core.Neutral.n15),
  },
  picture: {width: pictureSide, height: pictureSide},
  name: {...KXStyle.preset09, maxWidth: '100%', paddingHorizontal: WD(2), textAlign: 'center'},
})

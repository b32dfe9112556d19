/*
 * Lays the items out as a strip that scrolls sideways and keeps no state: what it shows comes from
 * the `data` prop alone. Each tile is keyed by `itemId`, and a badge is laid over its picture when
 * the quantity is above zero. In a browser the strip also joins the tab order, so that it can be
 * focused and scrolled with the keyboard.
 */
import {ScrollView, StyleSheet, View} from 'react-native'
import {ProductImage} from '@/components/organisms/productInfo/ProductImage'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isBrowser} from '@/platform/system'
import type {CartItemRecord} from '@/types/cart'
import {decodeHtmlEntities} from '@/utils/formats'

/**
 * A non-empty `imageUrl` wins over the URL in the record's own `image`.
 */
type Item = CartItemRecord & {imageUrl?: string}

/** The pictures of the ordered products, each with its quantity. */
export function HorizontalFlatList({data}: {data?: Item[]}) {
  // A missing and an empty list both end here, so no bare padding is left on the screen.
  if (!data?.length) return null
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      tabIndex={isBrowser ? 0 : undefined}
      contentContainerStyle={styles.strip}
      testID="HorizontalFlatList:List"
    >
      {data.map(({itemId, imageUrl, image, displayName, quantity}, index) => (
        <View key={itemId} testID="HorizontalFlatList:Tile">
          <ProductImage
            imageURL={imageUrl || image?.url}
            resizeMode="cover"
            accessibilityLabel={decodeHtmlEntities(displayName)}
            styles={styles.picture}
          />
          {quantity > 0 && (
            <View style={[styles.badge, index === data.length - 1 && styles.lastBadge]}>
              <Text allowFontScaling={false} style={styles.quantity} testID="HorizontalFlatList:Quantity">
                {quantity}
              </Text>
            </View>
          )}
        </View>
      ))}
    </ScrollView>
  )
}

/**
 * The badge sticks out 7 scaled units to the right, which the gap of 16 between tiles has room
 * for. `lastBadge` comes later in the style array, so its `right` of 12 replaces the -7 and pulls
 * the last badge inside its picture.
 */
const styles = StyleSheet.create({
  strip: {gap: WD(16), paddingHorizontal: WD(20), paddingBottom: HD(16)},
  picture: {
    width: WD(84),
    height: HD(84),
    borderWidth: 1,
    borderRadius: WD(8),
    borderColor: readColor(Core.Neutral.n20),
    overflow: 'hidden',
    backgroundColor: readColor(Core.Neutral.n15),
  },
  badge: {
    position: 'absolute',
    right: WD(-7),
    bottom: HD(4),
    width: WD(16),
    height: WD(16),
    alignItems: 'center',
    borderRadius: WD(8),
    backgroundColor: readColor(Core.brand),
  },
  lastBadge: {right: WD(12)},
  quantity: {...KXStyle.preset11_bold, color: readColor(Core.white)},
})

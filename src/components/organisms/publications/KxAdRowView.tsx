/*
 * Draws one advertisement row with an optional picture, title, date range, arrow and divider. It
 * formats nothing itself and leaves the reaction to a press to its parent.
 */
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {ProductImage} from '../productInfo/ProductImage'

type KxAdRowViewProps = {
  showLeftImage?: boolean
  imageURL?: string
  title?: string
  /**
   * Already formatted by the caller. It is shown only together with `validTo`, never as an open
   * range.
   */
  validFrom?: string
  validTo?: string
  showRightIcon?: boolean
  showDivider?: boolean
  onPress?: () => void
}

/**
 * The picture, arrow and divider are off by default, so a caller must ask for each one.
 */
export function KxAdRowView({
  showLeftImage = false,
  imageURL,
  title = '',
  validFrom = '',
  validTo = '',
  showRightIcon = false,
  showDivider = false,
  onPress,
}: KxAdRowViewProps) {
  // The touchable is not an accessibility element itself; the text column is, so a screen reader
  // treats the title and dates as one item. The press handler is wrapped so that the parent gets
  // no event argument and a row without a handler ignores presses.
  return (
    <View style={styles.margins}>
      <Touchable
        testID="KXAdRowView:ListItemView"
        accessible={false}
        accessibilityLabel={title}
        accessibilityHint="Advertisement image"
        accessibilityLiveRegion="polite"
        onPress={() => onPress?.()}
        style={styles.row}
      >
        {showLeftImage && (
          <View testID="KXAdRowView:LeftView" style={styles.left}>
            <ProductImage imageURL={imageURL} styles={styles.picture} />
          </View>
        )}
        <View accessible style={styles.middle}>
          <Text testID="KXAdRowView:Title" style={KXStyle.preset07_bold}>
            {title}
          </Text>
          {validFrom && validTo ? <Text style={KXStyle.preset08}>{`${validFrom} - ${validTo}`}</Text> : null}
        </View>
        {showRightIcon && (
          <View testID="KXAdRowView:RightIcon" style={styles.right}>
            <Glyphs.RightCaratIcon size={14} color={readColor(Core.Neutral.n90)} />
          </View>
        )}
      </Touchable>
      {showDivider && <View style={styles.divider} />}
    </View>
  )
}

/**
 * The left column's minimum matches the picture's width. In a row 400 wide it takes 100; at 300 a
 * quarter would be 75, so the minimum of 80 keeps the picture from overflowing.
 */
const styles = StyleSheet.create({
  margins: {paddingHorizontal: WD(20)},
  row: {flexDirection: 'row', alignItems: 'center', paddingVertical: HD(12)},
  left: {width: '25%', minWidth: 80},
  picture: {width: 80, height: 89, borderRadius: WD(8), overflow: 'hidden'},
  middle: {flex: 1, gap: HD(4), paddingLeft: WD(8)},
  right: {width: '10%', alignItems: 'flex-end'},
  divider: {height: HD(2), backgroundColor: readColor(Core.Neutral.n15)},
})

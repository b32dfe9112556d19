/*
 * Lays out a carousel's title and its link in one row, pushed to opposite ends, with the link
 * wrapping below the title if both don't fit. Either part is left out if its text is missing or
 * empty. The title is marked as a header for screen readers and may take two lines on narrow
 * screens, one on others.
 */
import {StyleSheet, View} from 'react-native'
import {reachBeyond, Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, isNarrowScreen, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'

/**
 * A link without `onPress` is still drawn, and pressing it does nothing. The callback gets no
 * press event.
 */
type HeaderComponentProps = {title?: string; link?: string; onPress?: () => void; isExpiringSoon?: boolean}

/** The title and link above a carousel. */
export function HeaderComponent({title, link, onPress, isExpiringSoon = false}: HeaderComponentProps) {
  // Without this return, the row's padding would leave an empty strip above a carousel that has
  // neither text.
  if (!title && !link) return null
  return (
    <View testID="headerContainer" style={styles.row}>
      {title ? (
        <Text
          testID="TavloCouponHeader:titleTestID"
          accessibilityRole="header"
          accessibilityLabel={title}
          numberOfLines={isNarrowScreen ? 2 : 1}
          style={[styles.title, isExpiringSoon && styles.lowTitle]}
        >
          {title}
        </Text>
      ) : null}
      {link ? (
        <Touchable
          testID="TavloCouponHeader:linkTestID"
          accessibilityLabel={link}
          onPress={() => onPress?.()}
          style={styles.reach}
        >
          <Text style={styles.link}>{link}</Text>
        </Touchable>
      ) : null}
    </View>
  )
}

/**
 * With only one of the two parts, `space-between` has nothing to push apart, so a link alone
 * stands at the start of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: WD(8),
    paddingTop: HD(20),
    paddingBottom: HD(4),
    paddingHorizontal: WD(20),
  },
  title: KXStyle.preset05_bold,
  // Lower than the letters with tails, which need the padding.
  lowTitle: {lineHeight: HD(20), paddingBottom: HD(4)},
  reach: reachBeyond(0, 12),
  link: {
    ...KXStyle.preset08_bold,
    color: readColor(Core.Support.informationLink),
    textDecorationLine: 'underline',
  },
})

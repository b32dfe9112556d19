/*
 * Lays out the box of an alert from top to bottom: a header row with the title and an optional
 * close button, then the message, then the children. It keeps no state and never closes anything
 * itself; a press on the cross is only handed on to the caller.
 */
import {StyleSheet, View, type ViewProps} from 'react-native'
import {isAppZV} from '@/config/brand'
import {CloseButton} from '../buttons/CloseButton'
import {reachBeyond} from '../buttons/Touchable'
import {Text} from '../text/Text'
import {Core, readColor} from '../tokens/colors'
import {HD, WD} from '../tokens/scaling'
import {KXStyle} from '../tokens/textPresets'

/**
 * Other view props go to the outer view. `style` is merged after the card's own style, so a caller
 * can replace the width of 90%.
 */
type AlertCardProps = ViewProps & {
  title?: string
  subtitle?: string
  subtitleTestID: string
  showCross: boolean
  crossLabel: string
  /**
   * May be missing while `showCross` is true; a press on the cross then does nothing.
   */
  onCrossPress?: () => void
}

/** An alert's title, close button and message. The buttons are passed as children. */
export function AlertCard({
  title,
  subtitle,
  subtitleTestID,
  showCross,
  crossLabel,
  onCrossPress,
  style,
  children,
  ...rest
}: AlertCardProps) {
  return (
    <View {...rest} style={[styles.card, style]}>
      <View style={styles.header} testID="KXAlert:Header">
        <Text
          accessibilityRole="header"
          style={[isAppZV() ? KXStyle.preset06_bold : KXStyle.preset04_bold, styles.title]}
        >
          {title}
        </Text>
        {showCross && (
          <CloseButton
            accessibilityLabel={crossLabel}
            onPress={() => onCrossPress?.()}
            style={styles.cross}
            testID="KXAlert:CrossBtnClick"
          />
        )}
      </View>
      <Text style={styles.subtitle} testID={subtitleTestID}>
        {subtitle}
      </Text>
      {children}
    </View>
  )
}

/**
 * `flex: 1` gives the title the free width and so keeps the cross at the end of the row. Before
 * scaling, the cross has 16 + 2 × 14 = 44 to touch, while negative margins let the row lay it out
 * as 16.
 */
const styles = StyleSheet.create({
  card: {width: '90%', borderRadius: WD(8), backgroundColor: readColor(Core.white)},
  header: {flexDirection: 'row', alignItems: 'center', gap: WD(16), margin: WD(16)},
  title: {flex: 1},
  cross: reachBeyond(WD(14)),
  subtitle: {
    ...KXStyle.preset08,
    color: readColor(Core.Neutral.n80),
    marginHorizontal: WD(16),
    marginBottom: HD(16),
  },
})

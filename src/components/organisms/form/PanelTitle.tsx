/*
 * Renders the title row of a sheet, with an optional element before the title and the close button
 * after it.
 */
import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, type TextStyle, View} from 'react-native'
import {CloseButton} from '@/components/buttons/CloseButton'
import {reachBeyond} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'

type PanelTitleProps = {
  title: string
  /**
   * Read by a screen reader in place of the visible title.
   */
  accessibilityLabel?: string
  /**
   * Called without arguments, so the press event doesn't reach the caller's function.
   */
  onClose: () => void
  /** Rendered before the title, such as a back button. */
  leading?: ReactNode
  /**
   * Applied last, so it overrides the brand's preset and the row's own title style.
   */
  titleStyle?: StyleProp<TextStyle>
  testID?: string
  titleTestID?: string
  closeTestID?: string
  /**
   * Besides being the hint, it turns the close button into a polite live region. Without it,
   * neither is set.
   */
  closeHint?: string
}

/** The first row of a form in a sheet: its title and the close button. */
export function PanelTitle({
  title,
  accessibilityLabel,
  onClose,
  leading,
  titleStyle,
  testID,
  titleTestID,
  closeTestID,
  closeHint,
}: PanelTitleProps) {
  return (
    <View style={styles.row} testID={testID}>
      {leading}
      <Text
        accessibilityRole="header"
        accessibilityLabel={accessibilityLabel}
        style={[isAppZV() ? KXStyle.preset06_bold : KXStyle.preset05_bold, styles.title, titleStyle]}
        testID={titleTestID}
      >
        {title}
      </Text>
      <CloseButton
        accessibilityLabel={getLocalizedString('accessibilityLabel.closeButton')}
        accessibilityHint={closeHint}
        accessibilityLiveRegion={closeHint ? 'polite' : undefined}
        onPress={() => onClose()}
        style={reachBeyond(WD(14))}
        testID={closeTestID}
      />
    </View>
  )
}

/**
 * The title takes all the space left, which keeps the close button at the far edge and lets a long
 * title wrap.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: WD(16)},
  title: {flex: 1},
})

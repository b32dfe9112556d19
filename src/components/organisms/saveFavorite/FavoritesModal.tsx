/*
 * Renders a bottom sheet with a title, an optional second text and one link. It keeps no state:
 * the parent sets `visible` and must change it in `onClose`, otherwise the sheet stays open. The
 * strip at the top, the cross and the sheet itself all report through that one callback, while the
 * link has its own.
 */
import {StyleSheet, View} from 'react-native'
import {CloseButton} from '@/components/buttons/CloseButton'
import {Touchable} from '@/components/buttons/Touchable'
import {BottomSheet} from '@/components/sheet/BottomSheet'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'

type FavoritesModalProps = {
  title?: string
  /**
   * Without it, or when it's empty, no text element is rendered, so the column doesn't get an
   * extra gap.
   */
  subTitle?: string
  linkTitle?: string
  visible: boolean
  onClose: () => void
  /**
   * A press on the link calls only this and not `onClose`, so a parent that wants the sheet gone
   * has to hide it here too.
   */
  onLinkPress: () => void
}

/** Zolvane's small sheet that asks a guest to log in, or says that the list is full. */
export function FavoritesModal({
  title,
  subTitle,
  linkTitle,
  visible,
  onClose,
  onLinkPress,
}: FavoritesModalProps) {
  // The strip and the cross do the same thing, so they share one label.
  const closeLabel = getLocalizedString('accessibilityLabel.crossIcon')
  return (
    <BottomSheet
      visible={visible}
      onClose={onClose}
      closeOnBackdrop={false}
      showHandle={false}
      accessibilityLabel={title}
      style={styles.sheet}
      testID="MyFavorite:Component"
    >
      <View style={styles.content} testID="FavoriteModal:ContentContainer">
        <Touchable
          accessibilityLabel={closeLabel}
          onPress={onClose}
          style={styles.strip}
          testID="FavoriteModal:DraggableIndicator"
        >
          <View style={styles.indicator} />
        </Touchable>
        <CloseButton
          accessibilityLabel={closeLabel}
          onPress={onClose}
          style={styles.close}
          testID="FavoriteModal:closeButton"
        />
        <View style={styles.message}>
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          {subTitle ? <Text style={styles.subTitle}>{subTitle}</Text> : null}
          <Touchable onPress={onLinkPress} style={styles.link} testID="FavoriteModal:link">
            <Text style={styles.linkText}>{linkTitle}</Text>
          </Touchable>
        </View>
      </View>
    </BottomSheet>
  )
}

/**
 * The cross is positioned against `content`. Its offset of `WD(6)` plus its padding of `WD(14)`
 * puts the icon about `WD(20)` from the right edge, in line with the content's own padding, while
 * the padding enlarges the area to press. Change the two together.
 */
const styles = StyleSheet.create({
  sheet: {minHeight: '25%', borderTopLeftRadius: WD(20), borderTopRightRadius: WD(20)},
  content: {flexGrow: 1, alignItems: 'center', paddingHorizontal: WD(20), paddingBottom: HD(16)},
  strip: {height: HD(44), paddingTop: HD(12), paddingHorizontal: WD(24)},
  indicator: {
    width: WD(47),
    height: HD(4),
    borderRadius: HD(2),
    backgroundColor: readColor(Core.Neutral.n30),
  },
  close: {position: 'absolute', top: HD(8), right: WD(6), padding: WD(14)},
  message: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: HD(8)},
  title: {...KXStyle.preset05_bold, textAlign: 'center'},
  subTitle: {...KXStyle.preset08, textAlign: 'center'},
  link: {padding: WD(12)},
  linkText: {...KXStyle.preset07_bold, color: readColor(Core.Primary.p70), textDecorationLine: 'underline'},
})

/*
 * Draws a notice with a title, a description, an icon and a coloured bar, in error colours unless
 * told otherwise. It keeps no state: onClose just informs the parent, which has to stop rendering
 * the band. The same prop also decides whether the band has a close button and the alert role.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import {CloseButton} from '@/components/buttons/CloseButton'
import {reachBeyond} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'

/**
 * Just the two texts are required; the result is then an error band that can't be closed.
 */
type NoticeBandProps = {
  title: string
  description: string
  icon?: ReactNode
  /** Default: the colours of an error. */
  colors?: {ground: string; bar: string}
  /** Without it there is no close button. */
  onClose?: () => void
  /**
   * Has an effect only together with onClose; without it a general close label is read.
   */
  closeLabel?: string
  closeTestID?: string
}

/**
 * Colour tokens, which go through readColor at render. Colours from a caller replace the whole
 * pair, so both have to be given.
 */
const errorColors = {ground: Core.Common.maxLimitBanner, bar: Core.Support.error}

/** A band across the screen with a coloured bar at its left edge. */
export function NoticeBand({
  title,
  description,
  icon,
  colors = errorColors,
  onClose,
  closeLabel,
  closeTestID = 'MaxLimit:CloseButton',
}: NoticeBandProps) {
  // An icon of null gets the error icon just as a missing one does.
  return (
    <View
      accessibilityRole={onClose ? 'alert' : undefined}
      style={[styles.band, {backgroundColor: readColor(colors.ground)}]}
    >
      <View style={[styles.bar, {backgroundColor: readColor(colors.bar)}]} />
      {icon ?? <Icons.ErrorListIcon />}
      <View style={styles.texts}>
        <Text style={KXStyle.preset08_bold}>{title}</Text>
        <Text style={KXStyle.preset09}>{description}</Text>
      </View>
      {onClose && (
        <CloseButton
          size={12}
          accessibilityLabel={closeLabel ?? getLocalizedString('accessibilityLabel.welcomeCouponCloseButton')}
          onPress={onClose}
          style={reachBeyond(WD(16))}
          testID={closeTestID}
        />
      )}
    </View>
  )
}

/**
 * The bar is placed absolutely, so it takes no room in the row, and the wider side padding keeps
 * the icon clear of it.
 */
const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(12),
    paddingVertical: HD(12),
    paddingHorizontal: WD(20),
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: readColor(Core.Neutral.n20),
  },
  bar: {position: 'absolute', top: 0, bottom: 0, left: 0, width: WD(5)},
  texts: {flex: 1},
})

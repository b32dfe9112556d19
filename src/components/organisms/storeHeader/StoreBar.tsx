/*
 * Lays out the row shared by the bars for a selected and a missing store. It knows nothing of
 * stores itself: the callers pass the texts as children and the link as an element.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'

type StoreBarProps = {children: ReactNode; link: ReactNode; testID?: string}

/** A pin icon, the store's texts and a link. */
export function StoreBar({children, link, testID}: StoreBarProps) {
  return (
    <View style={styles.bar} testID={testID}>
      <Glyphs.SelectedLocationPinIcon size={20} color={readColor(Core.Neutral.n60)} />
      <View style={styles.middle}>{children}</View>
      {link}
    </View>
  )
}

/**
 * `middle` takes the width that the icon and link leave, which keeps the link at the end. The
 * height is only a minimum, so the bar grows with several lines of text.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(8),
    minHeight: HD(48),
    paddingVertical: HD(8),
    paddingHorizontal: WD(20),
    backgroundColor: readColor(Core.white),
  },
  middle: {flex: 1},
})

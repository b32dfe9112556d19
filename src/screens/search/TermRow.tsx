/*
 * Lays out a tappable row with a magnifier icon in front of whatever content the caller passes.
 */
import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Touchable} from '@/components/buttons/Touchable'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'

/**
 * `term` is what a screen reader announces, so `children` may shorten or split the visible text
 * freely.
 */
type TermRowProps = {term: string; onPress: () => void; testID?: string; children: ReactNode}

/** One term that can be searched for. */
export const TermRow = ({term, onPress, testID, children}: TermRowProps) => (
  <Touchable accessibilityLabel={term} onPress={onPress} style={styles.row} testID={testID}>
    <Glyphs.MagnifyIcon size={16} color={readColor(Core.Neutral.n70)} />
    {children}
  </Touchable>
)

/**
 * A minimum height rather than a fixed one, so that wrapped text can make the row taller.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(12),
    minHeight: HD(44),
    paddingVertical: HD(4),
    paddingHorizontal: WD(20),
  },
})

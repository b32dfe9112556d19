/*
 * Lays the controls over the stories: a shade, the progress bar, a badge, the close button and two
 * invisible tap areas. The selected index belongs to the caller. A tap only works out the new
 * index and hands it over, and the change comes back through the props to the bar and the badge.
 */
import {LinearGradient} from 'expo-linear-gradient'
import {Pressable, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Touchable} from '@/components/buttons/Touchable'
import {KXProductBadge} from '@/components/organisms/productInfo/KXProductBadge'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {SCREEN_HEIGHT} from '@/config/device'
import {getLocalizedString} from '@/localization/localization'
import type {WhatsNewItem} from '@/types/content'
import {KXCarouselProgressBar} from './KXCarouselProgressBar'

export const pressLeftTestId = 'pressLeftTestId'
export const pressRightTestId = 'pressRightTestId'

type WhatsNewCarouselHeaderProps = {
  /**
   * Must have an entry at `selectedIndex`, because its badge is read on each render. An empty list
   * would throw.
   */
  items: WhatsNewItem[]
  selectedIndex: number
  /** Milliseconds for each story. */
  duration: number
  /**
   * Gets the new index itself, already kept within the list.
   */
  setSelectedIndex: (index: number) => void
  onClose: () => void
}

/** Covers the upper two thirds. A tap on the left half opens the previous story, one on the right half the next. */
export function WhatsNewCarouselHeader({
  items,
  selectedIndex,
  duration,
  setSelectedIndex,
  onClose,
}: WhatsNewCarouselHeaderProps) {
  const insets = useSafeAreaInsets()
  const {badge} = items[selectedIndex]
  // On the first story the index stays 0, and the setter is still called with it.
  const stepBack = () => setSelectedIndex(Math.max(0, selectedIndex - 1))
  // With 5 stories, index 4 gives min(4, 5) = 4, so a tap on the last story neither closes the
  // stories nor starts them again.
  const stepOn = () => setSelectedIndex(Math.min(items.length - 1, selectedIndex + 1))
  // The shade starts at the top edge and grows by the inset, while the header moves down by it.
  // The empty view stands in for a missing badge: with `space-between`, a lone close button would
  // go to the left.
  return (
    <>
      <LinearGradient
        colors={shade}
        locations={[0, 0.4, 1]}
        style={[styles.shade, {height: insets.top + HD(160)}]}
      />
      <View style={[styles.header, {marginTop: insets.top}]}>
        <KXCarouselProgressBar items={items} selectedIndex={selectedIndex} timePerItem={duration} />
        <View style={styles.row}>
          {badge ? <KXProductBadge badge={badge} /> : <View />}
          <Touchable
            accessibilityLabel={getLocalizedString('accessibilityLabel.closeButton')}
            accessibilityHint="Close Icon"
            accessibilityLiveRegion="polite"
            onPress={onClose}
            style={styles.close}
          >
            <Glyphs.CloseIcon size={16} color={readColor(Core.white)} />
          </Touchable>
        </View>
        <View style={styles.halves}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={getLocalizedString('stories.previous')}
            onPress={stepBack}
            style={styles.half}
            testID={pressLeftTestId}
          />
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={getLocalizedString('stories.next')}
            onPress={stepOn}
            style={styles.half}
            testID={pressRightTestId}
          />
        </View>
      </View>
    </>
  )
}

// Keeps the white marks visible on a light picture.
const shade = [
  readColor(Core.Common.semiTransparentBlack),
  readColor(Core.Common.headerTransparentBlack),
  readColor(Core.Common.transparent),
] as const

/**
 * The shade lets touches through. The header's height, 600 on a screen of 900, leaves the lower
 * part of the page free for its own button. The halves take what the bar and the row leave, so
 * they don't cover the close button.
 */
const styles = StyleSheet.create({
  shade: {position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none'},
  header: {position: 'absolute', top: 0, width: '100%', height: (SCREEN_HEIGHT / 3) * 2, zIndex: 2},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingLeft: WD(16)},
  close: {width: WD(48), height: HD(48), alignItems: 'center', justifyContent: 'center'},
  halves: {flex: 1, flexDirection: 'row'},
  half: {flex: 1},
})

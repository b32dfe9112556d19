/*
 * Builds the parts of the bottom tab bar: icons, labels and the button that holds them under an
 * animated bar. The icon and label functions are plain functions that take the focus as an
 * argument and return finished elements, while `CustomTabButton` reads the focus from the
 * navigator's `aria-selected`. Both must agree for a tab to look selected, since the button
 * doesn't recolour what it is given.
 */
import type {BottomTabBarButtonProps} from '@react-navigation/bottom-tabs'
import {type ReactNode, useEffect, useState} from 'react'
import {Animated, Pressable, StyleSheet, View} from 'react-native'
import {type GlyphProps, Glyphs} from '@/assets/icons/Glyphs'
import {CartSelected, CartUnSelected} from '@/assets/icons/tabBar'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {fontFamily} from '@/components/tokens/fonts'
import {isNarrowScreen, KX, PAGE_WIDTH} from '@/components/tokens/scaling'
import {TooltipComponent} from '@/components/tooltip/TooltipComponent'
import {isAppZV} from '@/config/brand'
import {isAndroid} from '@/config/device'
import {useReducedMotion} from '@/hooks/useReducedMotion'
import {getLocalizedString} from '@/localization/localization'
import {isBrowser} from '@/platform/system'

const getIconColor = (isFocused: boolean) => readColor(isFocused ? Core.Primary.p60 : Core.Neutral.n60)

/**
 * Fixes glyph and size once and returns a function that needs just the focus, so the colour is
 * worked out again on each call.
 */
const tabGlyph = (Glyph: (props: GlyphProps) => ReactNode, size: number) =>
  function getTabIcon(isFocused: boolean) {
    return <Glyph size={size} color={getIconColor(isFocused)} />
  }

/**
 * The sizes differ from glyph to glyph, but the `icon` style gives them a common box 30 high, so
 * the labels stay on one line. A glyph larger than 30 would stick out of that box.
 */
export const getTabIconHome = tabGlyph(Glyphs.HomeIcon, 25)
export const getTabIconShop = tabGlyph(Glyphs.ExploreIcon, 30)
export const getTabIconAddBook = tabGlyph(Glyphs.ZVSearchIcon, 18)
export const getTabIconAccount = tabGlyph(Glyphs.AccountIcon, 25)
export const getTabIconMore = tabGlyph(Glyphs.MoreIcon, 25)

const getCouponGlyph = tabGlyph(Glyphs.CouponIcon, 25)

/**
 * The tooltip wraps the icon only while another tab is open. Once the coupons tab has the focus,
 * the bare glyph is returned.
 */
export const getTabIconCoupon = (isFocused: boolean) =>
  isFocused ? (
    getCouponGlyph(true)
  ) : (
    <TooltipComponent onTabs adjustment={0} tooltipText={getLocalizedString('tooltip.couponsTab')}>
      {getCouponGlyph(false)}
    </TooltipComponent>
  )

/**
 * The badge is left out at 0. The comparison with 0 matters: `cartBadgeCount && …` would yield the
 * number 0 itself, which React Native can't render outside a `Text`.
 */
export const getTabIconCart = (isFocused: boolean, cartBadgeCount: number) => {
  const CartIcon = isFocused ? CartSelected : CartUnSelected
  return (
    <>
      <CartIcon width={26} height={26} color={getIconColor(isFocused)} />
      {cartBadgeCount > 0 && (
        <View style={styles.badge}>
          <Text style={styles.badgeCount}>{cartBadgeCount}</Text>
        </View>
      )}
    </>
  )
}

// Zolvane's "Ads & Books" almost touches its neighbour on a screen of 360 points too.
const hasSmallLabels = isNarrowScreen || (isAppZV() && PAGE_WIDTH <= 360)

/**
 * A label stays on one line and is cut off if it is still too long. With a limit of 1.3, a font
 * size of 14 grows to 18.2 at most, whatever the system setting; with 1 it doesn't grow at all.
 */
export const getTabLabel = (isFocused: boolean, text: string) => (
  <Text
    numberOfLines={1}
    // Zolvane's "Ads & Books" has no room to grow between its neighbours.
    maxFontSizeMultiplier={isAppZV() ? 1 : 1.3}
    style={[styles.label, isFocused ? styles.focusedLabel : styles.restingLabel]}
  >
    {text}
  </Text>
)

function FocusBar({isShown}: {isShown: boolean}) {
  const isMotionReduced = useReducedMotion()
  // The initialiser runs once, so the same value lives through later renders. It starts at the end
  // state: a tab that is focused when it mounts shows its full bar without an animation.
  const [share] = useState(() => new Animated.Value(isShown ? 1 : 0))

  useEffect(() => {
    // With reduced motion the duration is 0, so the bar still changes but jumps to its new state.
    const change = Animated.timing(share, {
      toValue: isShown ? 1 : 0,
      duration: isMotionReduced ? 0 : 500,
      // Native, because the JavaScript thread is busy rendering the new tab.
      useNativeDriver: !isBrowser,
    })
    change.start()
    // If the focus changes halfway, the running animation stops and the next one continues from
    // the share reached, for example from 0.4 back to 0. The cleanup also stops it on unmount.
    return () => change.stop()
  }, [share, isShown, isMotionReduced])

  // One value drives both opacity and width, so the bar fades in while it grows from its centre.
  // Both properties can be animated natively; the width itself could not.
  return <Animated.View style={[styles.focusBar, {opacity: share, transform: [{scaleX: share}]}]} />
}

/**
 * `children` and `style` are taken out because the button sets its own layout and content.
 */
type CustomTabButtonProps = Omit<BottomTabBarButtonProps, 'children' | 'style'> & {
  icon: ReactNode
  label: ReactNode
}

/** The navigator sets `aria-selected` on the button of the current tab. */
export function CustomTabButton({
  icon,
  label,
  onPress,
  onLongPress,
  role,
  testID,
  ...rest
}: CustomTabButtonProps) {
  // A missing `aria-selected` counts as not focused. The rest of the navigator's props stop here:
  // one that `Pressable` needs must be named above and passed on.
  const isFocused = rest['aria-selected'] === true
  return (
    <Pressable
      role={role}
      aria-selected={isFocused}
      onPress={onPress as () => void}
      onLongPress={onLongPress}
      style={styles.button}
      testID={testID}
    >
      <FocusBar isShown={isFocused} />
      <View style={styles.content}>
        <View style={styles.icon}>{icon}</View>
        {label}
      </View>
    </Pressable>
  )
}

/**
 * The label's margins of -12% on both sides go with its `maxWidth` of 124% (100 + 12 + 12), so
 * change them together. In a tab 75 points wide, a label may take 93 points, 9 of them on either
 * side.
 */
const styles = StyleSheet.create({
  button: {flex: 1, alignItems: 'center'},
  focusBar: {height: 2, width: '100%', backgroundColor: readColor(Core.Primary.p60)},
  content: {flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', gap: 4},
  icon: {alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', height: 30},
  // A long label may extend into the free space beside its neighbours.
  label: {
    marginHorizontal: '-12%',
    maxWidth: '124%',
    textAlign: 'center',
    fontSize: KX(hasSmallLabels ? 12 : 14),
    lineHeight: isAndroid() ? 14 : 16,
  },
  focusedLabel: {fontFamily: fontFamily.AgendaBold, color: readColor(Core.Neutral.n105)},
  restingLabel: {fontFamily: fontFamily.AgendaRegular, color: readColor(Core.Neutral.n70)},
  badge: {
    position: 'absolute',
    top: -4,
    right: 15,
    minWidth: 20,
    height: 20,
    borderRadius: 10,
    paddingHorizontal: 3,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: readColor(Core.brand),
  },
  badgeCount: {fontSize: 12, color: readColor(Core.white)},
})

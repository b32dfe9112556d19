/*
 * Shows the first announcement as a card with an icon, texts, an optional link and a close button,
 * and hints at the following ones with coloured strips below it. The list, its loading and error
 * states and both actions come from the hook, so this component only draws what it receives. While
 * there is nothing to draw, a placeholder takes over, which shows a loader during loading and may
 * keep the space for a while afterwards.
 */
import type {ViewStyle} from 'react-native'
import {StyleSheet, View} from 'react-native'
import {CloseButton} from '@/components/buttons/CloseButton'
import {reachBeyond, Touchable} from '@/components/buttons/Touchable'
import {KXLoader} from '@/components/loader/KXLoader'
import {useIsPlaceOpen} from '@/components/organisms/bannerAds/useIsPlaceOpen'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {RemoteImage} from '@/platform/RemoteImage'
import {contentPicture} from '../feed/blockFields'
import {useKXAnnouncementBanner} from './useKXAnnouncementBanner'

/**
 * Ordered from the card downwards. The length also limits the number of strips and sets the
 * stacking order, so another colour adds another strip. With two colours the card has a `zIndex`
 * of 2, the first strip 1 with margins of WD(8), and the second 0 with WD(16). Each strip is
 * HD(16) high and moves up by HD(10), which leaves HD(6) of it visible.
 */
const stripColors = [Core.Common.AnnouncementBanner2, Core.Common.AnnouncementBanner3]

/** Position 0 is the card. */
const getBottomViewStyle = (position: number): ViewStyle => ({
  height: HD(16),
  marginTop: -HD(10),
  marginHorizontal: WD(8 * position),
  borderRadius: HD(8),
  zIndex: stripColors.length - position,
  backgroundColor: readColor(stripColors[position - 1]),
})

/** A stack of announcements: the first is a card, and the edges of the next two are visible below it. */
export function KXAnnouncementBanner() {
  const {items, removeTopAnnouncement, isLoading, isError, onPressLink} = useKXAnnouncementBanner()
  // Loading, failure and an empty list share the placeholder, but only loading counts as awaited.
  // Past this line `items` has at least one entry, which the destructuring of `top` relies on.
  if (isLoading || isError || items.length === 0) return <AnnouncementPlace isAwaited={isLoading} />

  // With five announcements, `top` is the first and `below` holds four, of which two get a strip.
  // The other two have no visible trace until they move up in `items`. With a single announcement,
  // `below` is empty and the card stands alone.
  const [top, ...below] = items
  // Title, description and link are each left out if their content is missing or empty. The link
  // needs both a label and a URL, because otherwise there would be nothing to press or nowhere to
  // go. The close button passes the id of the card shown, not a position.
  return (
    <View style={styles.banner} testID="announcementContainerTestID">
      <View style={styles.card}>
        <RemoteImage alt="" source={contentPicture(top.image)} contentFit="contain" style={styles.icon} />
        <View style={styles.texts}>
          {top.title ? (
            <Text numberOfLines={1} style={KXStyle.preset08_bold}>
              {top.title}
            </Text>
          ) : null}
          {top.description ? (
            <Text numberOfLines={1} style={KXStyle.preset09}>
              {top.description}
            </Text>
          ) : null}
          {top.ctaLabel && top.ctaURL ? (
            <Touchable
              accessibilityRole="link"
              accessibilityLabel={getLocalizedString('accessibilityLabel.announcementLink')}
              accessibilityHint={getLocalizedString('accessibilityHint.navigateToLink')}
              onPress={() => onPressLink(top)}
              style={styles.reach}
              testID="announcementLinkTestID"
            >
              <Text numberOfLines={1} style={styles.link}>
                {top.ctaLabel}
              </Text>
            </Touchable>
          ) : null}
        </View>
        <CloseButton
          size={12}
          accessibilityLabel={getLocalizedString('accessibilityLabel.welcomeCouponCloseButton')}
          accessibilityHint={getLocalizedString('accessibilityHint.removeAnnouncement')}
          onPress={() => removeTopAnnouncement(top.id)}
          style={styles.close}
          testID="closeAnnouncementTestID"
        />
      </View>
      {below.slice(0, stripColors.length).map(({id}, index) => (
        <View key={id} style={getBottomViewStyle(index + 1)} testID="announcementStripTestID" />
      ))}
    </View>
  )
}

/** As high as the usual banner, so that the page below doesn't jump. */
function AnnouncementPlace({isAwaited}: {isAwaited: boolean}) {
  // Must be called before the return for the loader, because hooks have to run on each render in
  // the same order.
  const isOpen = useIsPlaceOpen(isAwaited)
  // The loader and the empty box share one style, so the height stays the same when loading ends
  // without an announcement. Once `isOpen` is false, nothing is rendered and the space closes.
  if (isAwaited) return <KXLoader style={styles.place} />
  return isOpen && <View style={styles.place} />
}

/**
 * The card's `zIndex` comes from the number of strip colours, which keeps it above the first
 * strip, whose value is one lower. `alignSelf` limits the link to the width of its label instead
 * of the whole column, and `maxWidth` makes a long label end within the card. The close button has
 * a box of 44 by 44 around an icon of 12, so it is easier to hit.
 */
const styles = StyleSheet.create({
  place: {height: HD(98), alignItems: 'center', justifyContent: 'center'},
  banner: {
    paddingVertical: HD(8),
    paddingHorizontal: WD(20),
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: readColor(Core.Neutral.n20),
    backgroundColor: readColor(Core.Neutral.n15),
  },
  card: {
    flexDirection: 'row',
    gap: WD(12),
    zIndex: stripColors.length,
    paddingLeft: WD(12),
    borderRadius: WD(8),
    backgroundColor: readColor(Core.Common.AnnouncementBanner1),
  },
  icon: {width: WD(24), height: HD(20), marginTop: HD(8)},
  texts: {flex: 1, paddingVertical: HD(8)},
  reach: {alignSelf: 'flex-start', maxWidth: '100%', ...reachBeyond(0, 14)},
  link: {
    ...KXStyle.preset09_bold,
    color: readColor(Core.Support.informationLink),
    textDecorationLine: 'underline',
  },
  close: {width: WD(44), height: HD(44), alignItems: 'center', justifyContent: 'center'},
})

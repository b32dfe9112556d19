/*
 * Shows a link that opens a tooltip in a modal window. Pressing it sets isOpen, which combined
 * with the screen's focus decides whether the window is visible. The same result goes to
 * useAnchor, whose place tells the bubble where to point.
 */
import {useState} from 'react'
import {Pressable, StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {reachBeyond, Touchable} from '@/components/buttons/Touchable'
import {ModalWindow} from '@/components/sheet/ModalWindow'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {Bubble} from '@/components/tooltip/Bubble'
import {useAnchor} from '@/components/tooltip/useAnchor'
import {isAppZV} from '@/config/brand'
import {useIsFocused} from '@/hooks/useFocus'
import {getLocalizedString} from '@/localization/localization'

export const ProductReviewFilter_TooltipID = 'TooltipTestID'

/** The link that explains the relevancy sort in a tooltip. */
export function RelevancyInfo() {
  const [isOpen, setIsOpen] = useState(false)
  // Losing focus hides the tooltip but leaves isOpen set, so it shows again when the focus
  // returns. The hook has to stand left of &&: behind isOpen it would be skipped while the tooltip
  // is closed, and React needs the same hooks on every render.
  const isShown = useIsFocused() && isOpen
  const {ref: anchorRef, place} = useAnchor(isShown)
  const close = () => setIsOpen(false)
  // collapsable={false} keeps the anchor as a native view; Android may otherwise remove a view
  // that only does layout, and the ref would have nothing to measure. Pressing the surroundings
  // and the window's own close request both end in close.
  return (
    <>
      <View ref={anchorRef} collapsable={false} style={styles.anchor}>
        <Touchable
          accessibilityLabel={getLocalizedString(
            'productReviewAccessibility.relevancyInfoAccessibilityLabel',
          )}
          accessibilityHint={getLocalizedString('productReviewAccessibility.relevancyInfoAccessibilityHint')}
          onPress={() => setIsOpen(true)}
          style={styles.link}
          testID={ProductReviewFilter_TooltipID}
        >
          <Text style={styles.linkText}>{getLocalizedString('reviewsSearchAndFilter.relevancyInfoCta')}</Text>
          <Glyphs.InformationIcon size={16} color={readColor(Core.Neutral.n90)} />
        </Touchable>
      </View>
      <ModalWindow
        aria-label={getLocalizedString('reviewsSearchAndFilter.relevancySortText')}
        visible={isShown}
        onRequestClose={close}
      >
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="close tooltip"
          onPress={close}
          style={styles.surroundings}
        />
        <Bubble
          anchor={place}
          backgroundColor={readColor(isAppZV() ? Core.white : Core.Neutral.n15)}
          position="top"
          marginStart={0}
          arrowMargin={0}
        >
          <Text style={styles.explanation} testID="RelevancyInfo:Text">
            <Text style={KXStyle.preset09_bold}>
              {getLocalizedString('reviewsSearchAndFilter.relevancySortText')}
            </Text>
            {getLocalizedString('reviewsSearchAndFilter.relevancyInfoTooltipText')}
          </Text>
        </Bubble>
      </ModalWindow>
    </>
  )
}

/**
 * alignSelf makes the anchor only as wide as the link, where a stretched one would span the column
 * and move the place that the bubble points to.
 */
const styles = StyleSheet.create({
  anchor: {alignSelf: 'flex-end'},
  link: {flexDirection: 'row', alignItems: 'center', gap: WD(4), ...reachBeyond(12)},
  linkText: {...KXStyle.preset08, textDecorationLine: 'underline'},
  surroundings: {flex: 1, backgroundColor: readColor(Core.Common.headerTransparentBlack)},
  explanation: {...KXStyle.preset09, width: WD(160)},
})

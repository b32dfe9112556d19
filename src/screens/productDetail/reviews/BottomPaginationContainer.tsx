/*
 * Draws the pager row: the range text with a Previous and a Next button. It keeps no page of its
 * own, but derives from the page number and the total which button is disabled, and leaves the
 * turning to the parent's callbacks.
 */
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {PAYLOAD_CONSTANT_VALUE} from './reviewChoices'
import {getRangeText} from './reviewTexts'

export const PaginationTest_Ids = {PREVIOUS_PAGE_CLICK: 'Previous:TestID', NEXT_PAGE_CLICK: 'NextPage:TestID'}

type PaginationProps = {
  /**
   * Counts from 1. Previous is disabled at 1 or below.
   */
  currentPageNumber: number
  totalReviewResult: number
  previousPage: () => void
  nextPage: () => void
}

/**
 * Next is disabled once the pages up to this one cover the total. If a page held 10 reviews, a
 * total of 25 would leave Next enabled on page 2 (20) and disable it on page 3 (30); a total of 20
 * would disable it on page 2 already.
 */
export const BottomPaginationContainer = ({
  currentPageNumber,
  totalReviewResult,
  previousPage,
  nextPage,
}: PaginationProps) => (
  <View style={styles.row}>
    <Text style={styles.range}>{getRangeText(currentPageNumber, totalReviewResult)}</Text>
    <PageButton
      direction="Previous"
      disabled={currentPageNumber <= 1}
      onPress={previousPage}
      testID={PaginationTest_Ids.PREVIOUS_PAGE_CLICK}
    />
    <PageButton
      direction="Next"
      disabled={currentPageNumber * PAYLOAD_CONSTANT_VALUE.SIZE >= totalReviewResult}
      onPress={nextPage}
      testID={PaginationTest_Ids.NEXT_PAGE_CLICK}
    />
  </View>
)

type PageButtonProps = {
  /**
   * Also forms part of the localization keys, as in paginationNextAccessibilityLabel, so the
   * values can't be renamed on their own.
   */
  direction: 'Previous' | 'Next'
  disabled: boolean
  onPress: () => void
  testID: string
}

/**
 * direction is split off because it only selects the caret and the texts; the other props go to
 * Touchable unchanged.
 */
function PageButton({direction, ...button}: PageButtonProps) {
  const Caret = direction === 'Next' ? Glyphs.RightCaratIcon : Glyphs.LeftCaratIcon
  return (
    <Touchable
      accessibilityLabel={getLocalizedString(
        `productReviewAccessibility.pagination${direction}AccessibilityLabel`,
      )}
      accessibilityHint={getLocalizedString(
        `productReviewAccessibility.pagination${direction}AccessibilityHint`,
      )}
      style={styles.button}
      {...button}
    >
      <Caret size={16} color={readColor(button.disabled ? Core.Neutral.n30 : Core.Neutral.n90)} />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(8),
    paddingBottom: HD(20),
    paddingHorizontal: WD(20),
  },
  range: {...KXStyle.preset08, flex: 1},
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: WD(44),
    height: HD(44),
    borderWidth: 1,
    borderRadius: WD(8),
    borderColor: readColor(Core.Neutral.n30),
  },
})

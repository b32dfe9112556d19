/*
 * Lets the user vote on a review or report it. The counts, the reported state and the submit
 * function come from useReviewFeedback; the buttons differ only in the FEEDBACK_VALUE they submit
 * and in their texts. Nothing is stored here, so what is shown changes when the hook returns new
 * values.
 */
import {StyleSheet, View} from 'react-native'
import {Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import type {ReviewRecord} from '@/types/product'
import {pageStyles} from '../pageStyles'
import {FEEDBACK_VALUE} from './reviewChoices'
import {useReviewFeedback} from './useReviewFeedback'

export const FEEDBACK_POSITIVE = 'KX:FEEDBACK_POSITIVE'
export const FEEDBACK_NEGATIVE = 'KX:FEEDBACK_NEGATIVE'
export const FEEDBACK_APPROPRIATE = 'KX:FEEDBACK_APPROPRIATE'

/**
 * Builds both keys from the name, so each name needs a label and a hint under
 * productReviewAccessibility. The lookup happens on each render.
 */
const spoken = (name: 'yesReviewHelpful' | 'noReviewHelpful' | 'reportReview') => ({
  accessibilityLabel: getLocalizedString(`productReviewAccessibility.${name}AccessibilityLabel`),
  accessibilityHint: getLocalizedString(`productReviewAccessibility.${name}AccessibilityHint`),
})

/**
 * Looked up once, when the module loads. The hint is the same text that the button shows after a
 * report.
 */
const spokenWhenReported = {
  accessibilityLabel: getLocalizedString('productReviewAccessibility.reportedReviewAccessibilityLabel'),
  accessibilityHint: getLocalizedString('productReview.reported'),
}

/** "Helpful?" with the two buttons to vote, and the one to report the review. */
export function ReviewFeedback({review, productID}: {review: ReviewRecord; productID: string}) {
  // isReported disables only the report button. The vote buttons stay active but lose their spoken
  // label and hint, because spreading false adds no props.
  const {helpfulCount, notHelpfulCount, isReported, submitFeedBack} = useReviewFeedback(productID, review)
  // A missing count leaves the brackets empty, while a count of 0 is shown as 0, since ?? replaces
  // only null and undefined.
  return (
    <View style={styles.row}>
      <Text style={KXStyle.preset08_bold}>{getLocalizedString('productReview.helpful')}</Text>
      <Touchable
        {...(!isReported && spoken('yesReviewHelpful'))}
        onPress={() => submitFeedBack(FEEDBACK_VALUE.POSITIVE)}
        style={styles.control}
        testID={FEEDBACK_POSITIVE}
      >
        <Text
          style={styles.vote}
        >{`( ${helpfulCount ?? ''} ) ${getLocalizedString('productReview.yes')}`}</Text>
      </Touchable>
      <Touchable
        {...(!isReported && spoken('noReviewHelpful'))}
        onPress={() => submitFeedBack(FEEDBACK_VALUE.NEGATIVE)}
        style={styles.control}
        testID={FEEDBACK_NEGATIVE}
      >
        <Text
          style={styles.vote}
        >{`( ${notHelpfulCount ?? ''} ) ${getLocalizedString('productReview.no')}`}</Text>
      </Touchable>
      <Touchable
        {...(isReported ? spokenWhenReported : spoken('reportReview'))}
        disabled={isReported}
        onPress={() => submitFeedBack(FEEDBACK_VALUE.INAPPROPRIATE)}
        style={[styles.control, styles.last]}
        testID={FEEDBACK_APPROPRIATE}
      >
        <Text style={isReported ? KXStyle.preset08 : pageStyles.link}>
          {getLocalizedString(isReported ? 'productReview.reported' : 'productReview.report')}
        </Text>
      </Touchable>
    </View>
  )
}

/**
 * The minimum size belongs to the pressable control and the border to the text inside it, so the
 * area to press can be larger than the visible outline. The automatic margin pushes the report
 * button to the right edge.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: WD(8)},
  control: {justifyContent: 'center', minWidth: WD(44), minHeight: HD(44)},
  last: {marginLeft: 'auto'},
  vote: {
    ...KXStyle.preset09_bold,
    paddingVertical: HD(6),
    paddingHorizontal: WD(10),
    borderWidth: 1,
    borderRadius: WD(15),
    borderColor: readColor(Core.Neutral.n30),
  },
})

/*
 * Shows the content of the milestone sheet: a close button, the confetti, the illustration and the
 * congratulation. The texts are derived from the savings on each render, and the card holds no
 * state. Closing is left to the caller, whose handler is attached to the close button alone.
 */
import {StyleSheet, View} from 'react-native'
import {EllipseIcon, SavingsMilestoneIcon} from '@/assets/icons/illustrations'
import {CloseButton} from '@/components/buttons/CloseButton'
import {Text} from '@/components/text/Text'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {CircleAnimationContainer} from './CircleAnimationContainer'
import {getMilestoneTexts} from './milestones'

type MilestoneCardProps = {lifetimeSavings: number; userName: string; onPress: () => void}

export function MilestoneCard({lifetimeSavings, userName, onPress}: MilestoneCardProps) {
  // The savings must be at least 10, the first threshold; below it the band is -1, and there are
  // no texts to take apart. Savings of 60 fall in band 1, so the sentence names $50, set in bold
  // between its two halves.
  const {title, before, amount, after} = getMilestoneTexts(lifetimeSavings, userName)
  return (
    <View
      role="group"
      accessibilityLabel="OpenCoupon:Button"
      style={styles.card}
      testID="savingsMilestoneModalHeader:CrossButton"
    >
      <CloseButton
        accessibilityLabel={getLocalizedString('accessibilityLabel.closeButton')}
        onPress={onPress}
        style={styles.close}
        testID="MilestoneCard:CloseIcon"
      />
      <CircleAnimationContainer />
      <View>
        <View style={styles.ellipse} testID="MilestoneCard:EllipseIcon">
          <EllipseIcon />
        </View>
        <View testID="MilestoneCard:SavingMilestoneIcon">
          <SavingsMilestoneIcon />
        </View>
      </View>
      <Text accessibilityRole="header" style={styles.title} testID="MilestoneCard:Title">
        {title}
      </Text>
      <Text style={styles.description} testID="MilestoneCard:Description">
        {before}
        <Text style={KXStyle.preset07_bold}>{amount}</Text>
        {after}
      </Text>
    </View>
  )
}

/**
 * The close button's zIndex of 2 keeps it above the confetti, which has 1. The ellipse is
 * positioned absolutely and drawn first, so it lies behind the icon without taking up room.
 */
const styles = StyleSheet.create({
  card: {alignItems: 'center'},
  close: {position: 'absolute', top: HD(8), right: -WD(12), zIndex: 2, padding: WD(14)},
  ellipse: {position: 'absolute', top: HD(24), left: WD(24)},
  title: {...KXStyle.preset02_bold, marginTop: HD(40), marginBottom: HD(12), textAlign: 'center'},
  description: {...KXStyle.preset07, textAlign: 'center'},
})

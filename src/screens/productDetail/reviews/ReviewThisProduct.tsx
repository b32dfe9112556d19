/*
 * Draws a heading, a row of pressable stars and a disclaimer, with a divider band below. The
 * number of the last pressed star is held in local state, and each star compares its own position
 * with it, so one press redraws the whole row. The state is gone when the component unmounts.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import {reachBeyond, Touchable} from '@/components/buttons/Touchable'
import {ViewDivider} from '@/components/layout/ViewDivider'
import {Text} from '@/components/text/Text'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {pageStyles} from '../pageStyles'

/**
 * The position gives the rating and the name is part of the localization keys, so order and
 * spelling both matter: 'three' at index 2 sets 3 and reads threeStarAccessibilityLabel.
 */
const starNames = ['one', 'two', 'three', 'four', 'five'] as const

/** Five stars to choose from. The rating isn't saved, because there is no API for it. */
export function ReviewThisProduct() {
  // 0 means that no star is chosen yet. No press leads back to it, as the first star sets 1.
  const [picked, setPicked] = useState(0)
  return (
    <>
      <View style={styles.section}>
        <Text accessibilityRole="header" style={KXStyle.preset06_bold}>
          {getLocalizedString('rateThisProduct.reviewThisProduct')}
        </Text>
        <View style={styles.stars}>
          {starNames.map((name, index) => {
            // With 3 picked, indexes 0 to 2 are filled, and 3 and 4 are empty.
            const Star = index < picked ? Icons.StarFilledColor : Icons.EmptyStar
            return (
              <Touchable
                key={name}
                accessibilityLabel={getLocalizedString(
                  `productReviewAccessibility.${name}StarAccessibilityLabel`,
                )}
                accessibilityHint={getLocalizedString(
                  `productReviewAccessibility.${name}StarAccessibilityHint`,
                )}
                onPress={() => setPicked(index + 1)}
                style={reachBeyond(2)}
              >
                <Star width={WD(40)} height={HD(40)} />
              </Touchable>
            )
          })}
        </View>
        <Text style={KXStyle.preset08}>{getLocalizedString('rateThisProduct.reviewDisclaimer')}</Text>
      </View>
      <ViewDivider style={pageStyles.band} />
    </>
  )
}

const styles = StyleSheet.create({
  section: {gap: HD(16), padding: WD(20)},
  stars: {flexDirection: 'row', justifyContent: 'space-evenly'},
})

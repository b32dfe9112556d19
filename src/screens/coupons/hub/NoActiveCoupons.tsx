/*
 * Fills a tab that has no coupons to list with a drawing, the given texts and a link button. It
 * holds no state: the caller words the message and decides where the button leads.
 */
import {StyleSheet} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import KXButton from '@/components/buttons/KXButton'
import {EmptyPage} from '@/components/layout/EmptyPage'
import {Core, readColor} from '@/components/tokens/colors'
import {HD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'

/**
 * Without a subTitle, EmptyPage gets an undefined description.
 */
type NoActiveCouponsProps = {title: string; subTitle?: string; onAllCategoriesClick: () => void}

export function NoActiveCoupons({title, subTitle, onAllCategoriesClick}: NoActiveCouponsProps) {
  // The test IDs are fixed, so they are the same whatever title the caller passes.
  return (
    <EmptyPage
      drawing={<Icons.CircularDollarIcon />}
      title={title}
      titleTestID="KXClippedCoupons:NoClippedCoupons"
      description={subTitle}
      descriptionTestID="KXClippedCoupons:CouponsInstruction"
      style={styles.page}
    >
      <KXButton
        testID="KXClippedCoupons:ExploreCategory"
        type="emphasisLink"
        size="small"
        title={getLocalizedString('clippedCoupons.exploreCategory')}
        onPress={onAllCategoriesClick}
        textStyle={styles.link}
      />
    </EmptyPage>
  )
}

const styles = StyleSheet.create({
  page: {paddingTop: HD(24), paddingBottom: HD(16)},
  link: {...KXStyle.preset09_bold, color: readColor(Core.Support.informationLink)},
})

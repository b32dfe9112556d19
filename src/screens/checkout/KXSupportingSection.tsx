/*
 * Stacks the closing texts of checkout in one tinted panel: where the confirmation goes, the
 * terms, a coupon note and the way back to the cart. It has two actions, one that opens the web
 * page with the terms and one that navigates to the cart screen. The only data from outside is the
 * email address, which the parent passes in.
 */
import {StyleSheet, View} from 'react-native'
import {ThinLine} from '@/components/organisms/orderBlocks/dividers'
import {TextAction} from '@/components/organisms/orderBlocks/TextAction'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getWebPageUrl} from '@/config/configuration'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import {openUrl} from '@/platform/links'
import RouteNames from '@/utils/routeNames'

/**
 * Read once, when the module is first imported. A configuration that changes later does not reach
 * this constant.
 */
export const termAndConditionsURL = getWebPageUrl('TERMS_AND_CONDITIONS_URL')

/**
 * Swallows a rejection, so a page that cannot be opened leaves checkout as it is and causes no
 * unhandled promise rejection. The shopper gets no message in that case.
 */
const openTerms = () => openUrl(termAndConditionsURL).catch(() => undefined)

/** The notes at the end of checkout. */
export function KXSupportingSection({profileEmailId = ''}: {profileEmailId?: string}) {
  const navigation = useNavigation()
  return (
    <View style={styles.panel} testID="KXSupportingSection:Container">
      <View style={styles.note}>
        <Text style={styles.text} testID="KXSupportingSection:EmailNote">
          {` ${getLocalizedString('supportInfoSection.heading1')} `}
        </Text>
        <Text style={[styles.text, KXStyle.preset09_bold]} testID="KXSupportingSection:Email">
          {profileEmailId}
        </Text>
      </View>
      <View style={styles.note}>
        <Text style={styles.text} testID="KXSupportingSection:TermsNote">
          {getLocalizedString('supportInfoSection.heading2')}
        </Text>
        <TextAction
          title={getLocalizedString('supportInfoSection.heading3')}
          onPress={openTerms}
          textStyle={KXStyle.preset09_bold}
          testID="KXSupportingSection:Terms"
        />
      </View>
      <ThinLine />
      <Text style={styles.text} testID="KXSupportingSection:CouponNote">
        {getLocalizedString('supportInfoSection.heading4')}
      </Text>
      <ThinLine />
      <View style={styles.note}>
        <Text style={styles.text} testID="KXSupportingSection:ReturnNote">
          {getLocalizedString('supportInfoSection.heading5')}
        </Text>
        <TextAction
          title={getLocalizedString('supportInfoSection.heading6')}
          onPress={() => navigation.navigate(RouteNames.cartScreen)}
          testID="KXSupportingSection:ReturnToCart"
        />
      </View>
    </View>
  )
}

/**
 * `alignItems` centres the boxes in a note, but a text that wraps fills its box, so `textAlign` is
 * needed as well to centre its lines. The spacing between the notes comes from the `gap` of the
 * panel.
 */
const styles = StyleSheet.create({
  panel: {gap: HD(16), padding: WD(20), backgroundColor: readColor(Core.Neutral.n15)},
  note: {alignItems: 'center', gap: HD(4)},
  text: {...KXStyle.preset09, textAlign: 'center'},
})

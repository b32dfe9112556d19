/*
 * Lists promo codes, lets the shopper remove one after a confirmation, and opens the sheet for
 * entering another. The codes are copied into state at the start and the rows are drawn from that
 * state. A row reports a press on its remove action, askToRemove shows the alert, and only the
 * alert's remove answer filters the list. The open flag of the sheet also lives here, set to true
 * by the add action and to false by the sheet's header.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {ProfileError} from '@/assets/icons/messages'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {showTwoHorizontalButtonAlert} from '@/utils/alerts'
import {ThinLine} from './dividers'
import {KXApplyPromoCode} from './KXApplyPromoCode'
import {TextAction} from './TextAction'

/**
 * The id must be unique within a list: it is the React key, part of the test IDs and what removal
 * goes by, so two codes with the same id would disappear together.
 */
type PromoCode = {id: number; couponName: string; isEligible: boolean}

/** Sample data, because no service supports promo codes yet. */
export const samplePromoCodes: PromoCode[] = [
  {id: 1, couponName: '50% Off Shipping (CYBER23)', isEligible: false},
  {id: 2, couponName: 'BOGO One Item (BOGO23)', isEligible: true},
]

/** Changes its own list only, neither the cart nor the order. */
export function KXPromoCode({promoData}: {promoData: PromoCode[]}) {
  // The prop is read at mount only. A later promoData doesn't replace the list, and removals don't
  // reach the caller's array, because filter makes a new one.
  const [data, setData] = useState(promoData)
  const [isModalOpen, setIsModalOpen] = useState(false)

  // Returns once the alert has been requested; the list changes later, in the callback. That
  // callback filters the list as it is at that moment, not as it was when the alert opened. With
  // ids 1 and 2, confirming the removal of 1 leaves 2.
  const askToRemove = (id: number) =>
    showTwoHorizontalButtonAlert(
      getLocalizedString('promoCodeSection.alertTitle'),
      getLocalizedString('promoCodeSection.alertSubTitle'),
      getLocalizedString('promoCodeSection.cancelBtn'),
      getLocalizedString('promoCodeSection.removeBtn'),
      () => setData(codes => codes.filter(code => code.id !== id)),
      undefined,
      false,
    )

  // The line below the title goes away with the last code. The sheet gets no toggle, so its
  // backdrop and swipe do nothing and the header's button closes it.
  return (
    <View style={styles.block} testID="KXPromoCode:Container">
      <View style={styles.row}>
        <Text accessibilityRole="header" style={styles.title} testID="KXPromoCode:Title">
          {` ${getLocalizedString('promoCodeSection.promoCodeText')} `}
        </Text>
        <TextAction
          title={getLocalizedString('promoCodeSection.addBtn')}
          onPress={() => setIsModalOpen(true)}
          testID="KXPromoCode:Add"
        />
      </View>
      {data.length > 0 && <ThinLine style={styles.line} />}
      {data.map(code => (
        <PromoCodeRow key={code.id} code={code} onRemove={() => askToRemove(code.id)} />
      ))}
      <KXApplyPromoCode isModalOpen={isModalOpen} setIsModalOpen={setIsModalOpen} />
    </View>
  )
}

/**
 * The visible name has a space on both sides for the layout, so the label gives screen readers the
 * bare name. The warning shows for a code that isn't eligible, which can still be removed.
 */
function PromoCodeRow({
  code: {id, couponName, isEligible},
  onRemove,
}: {
  code: PromoCode
  onRemove: () => void
}) {
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text accessibilityLabel={couponName} style={styles.name} testID={`KXPromoCode:Name${id}`}>
          {` ${couponName} `}
        </Text>
        {!isEligible && (
          <View style={styles.warning}>
            <ProfileError width={14} height={14} />
            <Text style={styles.warningText} testID="KXPromoCode:Warning">
              {` ${getLocalizedString('promoCodeSection.addEligibleText')} `}
            </Text>
          </View>
        )}
      </View>
      <TextAction
        title={getLocalizedString('promoCodeSection.removeBtn')}
        onPress={onRemove}
        testID={`KXPromoCode:Remove${id}`}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  block: {paddingVertical: HD(4)},
  // The space at the start of each text completes the side margin.
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(12),
    minHeight: HD(44),
    paddingLeft: WD(16),
    paddingRight: WD(20),
    paddingVertical: HD(8),
  },
  title: {...KXStyle.preset06_bold, flex: 1, color: readColor(Core.black)},
  line: {width: '90%', alignSelf: 'center', marginVertical: HD(4)},
  texts: {flex: 1, gap: HD(4)},
  name: {...KXStyle.preset09, color: readColor(Core.Neutral.n70)},
  warning: {flexDirection: 'row', alignItems: 'center', paddingLeft: WD(4)},
  warningText: {...KXStyle.preset10, flexShrink: 1, color: readColor(Core.Support.sale)},
})

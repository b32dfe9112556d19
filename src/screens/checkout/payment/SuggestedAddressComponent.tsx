/*
 * Shows the suggested addresses next to the one the shopper entered and reports which to use. Both
 * outcomes go through `onChoose` with a complete `CardAndBilling`: either a copy with the selected
 * suggestion merged into the billing address, or the original object untouched. The back button,
 * the edit link and the sheet's own closing all call `onClose`, which chooses nothing. The only
 * state is the selected suggestion, so pressing a row has no effect outside until the button below
 * the list is pressed.
 */
import {useState} from 'react'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import KXButton from '@/components/buttons/KXButton'
import {Touchable} from '@/components/buttons/Touchable'
import {RadioCircle} from '@/components/checkbox/KXRadioButton'
import {ThinLine} from '@/components/organisms/orderBlocks/dividers'
import {BottomSheet} from '@/components/sheet/BottomSheet'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import type {AddressDetails} from '@/types/address'
import type {CardAndBilling} from '@/types/payment'
import {shortZip, withSuggestion} from './billingAddress'

export type UserAddressAndBillingInfo = {
  /**
   * Must hold at least one entry, because the first one is preselected. The ids serve as React
   * keys and in test IDs, so they have to be unique within the list.
   */
  suggestedAddressData: (AddressDetails & {id: number})[]
  /** The entered address, as returned by the server. */
  enteredAddressData?: AddressDetails
  /**
   * What the shopper submitted, card included. It is the base of both outcomes, while
   * `enteredAddressData` is only displayed.
   */
  cardAndBilling: CardAndBilling
}

type SuggestedAddressProps = {
  userAddressAndBillingInfo: UserAddressAndBillingInfo
  onChoose: (cardAndBilling: CardAndBilling) => void
  onClose: () => void
}

/** Lets the shopper go on with a corrected address or with their own, or go back to the form. */
export function SuggestedAddressComponent({
  userAddressAndBillingInfo,
  onChoose,
  onClose,
}: SuggestedAddressProps) {
  const {suggestedAddressData, enteredAddressData, cardAndBilling} = userAddressAndBillingInfo
  // Read through the hook so that the sheet follows rotation and window resizing. The sheet takes
  // the window height less `HD(80)`, which leaves a strip of the form visible at the top.
  const {height} = useWindowDimensions()
  // Holds the entry itself, not its id, and rows compare it with `===`. The initial value is read
  // only on mount, so a new set of suggestions needs a fresh mount. Otherwise the selection would
  // still point to an entry of the old list, and no row would be marked.
  const [selected, setSelected] = useState(suggestedAddressData[0])
  const title = getLocalizedString('suggestedAddress.suggestedAddressTitle')
  const listTitle = getLocalizedString('suggestedAddress.suggestedAddressText')

  // Builds new objects by spreading, so `cardAndBilling` stays as entered and "use address
  // entered" can still send it unchanged. Only `billingAddressDetails` is replaced; the card data
  // passes through as it is.
  const chooseSuggested = () =>
    onChoose({
      ...cardAndBilling,
      billingAddressDetails: withSuggestion(cardAndBilling.billingAddressDetails, selected),
    })

  return (
    <BottomSheet
      visible
      onClose={onClose}
      height={height - HD(80)}
      backdropOpacity={0.01}
      showHandle={false}
      header={<Header onBack={onClose} />}
      style={styles.sheet}
      contentStyle={styles.content}
      accessibilityLabel={title}
      testID="SuggestedAddress:Sheet"
      backdropTestID="SuggestedAddress:Backdrop"
    >
      <View style={styles.block}>
        <Text accessibilityRole="header" style={KXStyle.preset04_bold} testID="SuggestedAddress:Title">
          {title}
        </Text>
        <Text style={KXStyle.preset08} testID="SuggestedAddress:Description">
          {getLocalizedString('suggestedAddress.suggestedAddressDescription')}
        </Text>
      </View>
      <View style={styles.block}>
        <Text accessibilityRole="header" style={KXStyle.preset06_bold}>
          {listTitle}
        </Text>
        <View accessibilityRole="radiogroup" accessibilityLabel={listTitle}>
          {suggestedAddressData.map(entry => (
            <Touchable
              key={entry.id}
              accessibilityRole="radio"
              aria-checked={entry === selected}
              onPress={() => setSelected(entry)}
              style={styles.row}
              testID={`SuggestedAddress:PressableItem_${entry.id}`}
            >
              <View style={styles.radio}>
                <RadioCircle isSelected={entry === selected} />
              </View>
              <AddressLines address={entry} />
            </Touchable>
          ))}
        </View>
        <KXButton
          type="emphasisBold"
          size="small"
          title={getLocalizedString('suggestedAddress.useSuggestedAddress')}
          onPress={chooseSuggested}
          testID="SuggestedAddress:UseSuggestedAddress"
        />
      </View>
      <View>
        <View style={styles.block}>
          <Text accessibilityRole="header" style={KXStyle.preset06_bold}>
            {getLocalizedString('suggestedAddress.addressEntered')}
          </Text>
          <AddressLines address={enteredAddressData ?? {}} />
        </View>
        <KXButton
          type="emphasisLink"
          size="small"
          title={getLocalizedString('suggestedAddress.editAddress')}
          onPress={onClose}
          style={styles.link}
          textStyle={styles.linkTitle}
          testID="SuggestedAddress:EditAddress"
        />
        <KXButton
          type="emphasisBold"
          size="small"
          title={getLocalizedString('suggestedAddress.useAddressEntered')}
          onPress={() => onChoose(cardAndBilling)}
          testID="SuggestedAddress:UseAddressEntered"
        />
      </View>
      <ThinLine />
    </BottomSheet>
  )
}

/**
 * Goes into the `header` slot of the sheet. The button has only an icon, so the label is what a
 * screen reader announces.
 */
function Header({onBack}: {onBack: () => void}) {
  return (
    <>
      <Touchable
        accessibilityLabel="Back"
        onPress={onBack}
        style={styles.back}
        testID="SuggestedAddress:Back"
      >
        <Glyphs.LeftCaratIcon size={14} color={readColor(Core.Neutral.n90)} />
      </Touchable>
      <ThinLine />
    </>
  )
}

/**
 * Used for the suggestions and the entered address alike, so both are laid out the same way. All
 * parts are optional: without a second line its row is left out, and an empty object still
 * renders.
 */
function AddressLines({address}: {address: AddressDetails}) {
  const {addressLine1, addressLine2, city, state, zipCode} = address
  // "Austin" and "TX" give "Austin, TX". Missing parts become empty text rather than "undefined",
  // but the comma stays: a missing city gives ", TX". The screen shows the ZIP code as returned by
  // `shortZip`, while the accessibility label has it in full.
  const town = `${city ?? ''}, ${state ?? ''}`
  return (
    <View style={styles.lines}>
      <Text style={KXStyle.preset06}>{addressLine1}</Text>
      {addressLine2 ? <Text style={KXStyle.preset06}>{addressLine2}</Text> : null}
      <Text accessibilityLabel={`${town} ${zipCode ?? ''}`} style={KXStyle.preset06}>
        {`${town} ${shortZip(zipCode)}`}
      </Text>
    </View>
  )
}

/**
 * In a row, the circle gets a tenth of the width, and `flexShrink` makes long address lines wrap
 * beside it instead of overflowing. The link drops its left padding and title margin so that its
 * text lines up with the addresses above.
 */
const styles = StyleSheet.create({
  // The backdrop is transparent, so only the shadow separates it from the white sheet below.
  sheet: {boxShadow: `0 -2px 12px ${readColor(Core.Common.headerTransparentBlack)}`},
  back: {width: WD(48), height: HD(48), alignItems: 'center', justifyContent: 'center'},
  content: {gap: HD(24), paddingHorizontal: WD(20), paddingVertical: HD(16)},
  block: {gap: HD(8)},
  row: {flexDirection: 'row', paddingVertical: HD(8)},
  radio: {width: '10%', paddingTop: HD(3)},
  lines: {flexShrink: 1},
  link: {alignSelf: 'flex-start', paddingVertical: HD(12), paddingLeft: 0},
  linkTitle: {marginHorizontal: 0, color: readColor(Core.Support.informationLink)},
})

/*
 * Draws a bottom sheet with a text field for a promo code, a message below it and a button in the
 * footer. The parent owns the open flag, while the typed text lives here. Closing takes two paths:
 * the header's button calls setIsModalOpen with false, and the sheet's own onClose calls the
 * optional toggle. Neither path hides the sheet by itself, because it follows isModalOpen until
 * the parent renders again with a new value.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import KXButton from '@/components/buttons/KXButton'
import {fieldStyles} from '@/components/inputs/fieldStyles'
import {BottomSheet} from '@/components/sheet/BottomSheet'
import {SheetHeader} from '@/components/sheet/SheetHeader'
import {Text, TextInput} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {log} from '@/platform/log'

type KXApplyPromoCodeProps = {
  isModalOpen: boolean
  /**
   * Called with false by the header's close button. Nothing here calls it with true, so opening is
   * up to the parent.
   */
  setIsModalOpen: (isOpen: boolean) => void
  /** Without it, neither the backdrop nor a swipe closes the sheet. */
  toggleApplyPromoCodeModal?: () => void
}

export function KXApplyPromoCode({
  isModalOpen,
  setIsModalOpen,
  toggleApplyPromoCodeModal,
}: KXApplyPromoCodeProps) {
  // Held outside the sheet's children, so closing the sheet doesn't reset it: the text lasts as
  // long as the parent keeps this component mounted. The capitals setting of the field only steers
  // the keyboard, so pasted lower-case text is stored as it comes.
  const [code, setCode] = useState('')
  const title = getLocalizedString('promoCode.addPromoCode')
  const apply = getLocalizedString('promoCode.apply')
  return (
    <BottomSheet
      visible={isModalOpen}
      accessibilityLabel={title}
      onClose={() => toggleApplyPromoCodeModal?.()}
      closeOnSwipe={Boolean(toggleApplyPromoCodeModal)}
      header={
        <SheetHeader
          title={title}
          titleTestID="ApplyPromoCodeTitle:Title"
          closeTestID="ApplyPromoCodeView:Close"
          closeHint="Close Icon"
          onClose={() => setIsModalOpen(false)}
        />
      }
      footer={
        <KXButton
          type="emphasisBrand"
          size="small"
          title={apply}
          accessibilityLabel={apply}
          onPress={() => log('To do: apply the promo code')}
          testID="ApplyPromoCodeCTA:Button"
        />
      }
      contentStyle={styles.content}
      testID="ApplyPromoCodeView:Sheet"
    >
      <TextInput
        autoFocus
        autoCapitalize="characters"
        accessibilityLabel={getLocalizedString('promoCode.promoCode')}
        value={code}
        onChangeText={setCode}
        style={styles.field}
        testID="ApplyPromoCodeTitle:Field"
      />
      <View style={styles.message}>
        <Glyphs.ExclamationIcon size={20} color={readColor(Core.Support.error)} />
        <Text style={styles.messageText} testID="ApplyPromoCodeTitle:Message">
          {getLocalizedString('promoCode.invalidMessage')}
        </Text>
      </View>
    </BottomSheet>
  )
}

/**
 * In the field style, the entries after the two spreads win over entries of the same name in the
 * shared styles, so the order matters.
 */
const styles = StyleSheet.create({
  content: {gap: HD(8), paddingHorizontal: WD(20), paddingVertical: HD(16)},
  field: {
    ...fieldStyles.field,
    ...KXStyle.preset06,
    paddingHorizontal: WD(12),
    borderWidth: WD(1),
    borderColor: readColor(Core.Primary.p60),
    outlineColor: readColor(Core.Primary.p60),
  },
  message: {flexDirection: 'row', alignItems: 'center', gap: WD(8)},
  messageText: {...KXStyle.preset10, flexShrink: 1, color: readColor(Core.Support.error)},
})

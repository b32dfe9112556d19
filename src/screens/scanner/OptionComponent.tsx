/*
 * Draws two equally wide buttons side by side. The parent owns the torch state, so a press only
 * calls back, and the flashlight button changes its icon, type and title color once the new
 * `isTorchOn` comes in.
 */
import {StyleSheet, View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import KXButton from '@/components/buttons/KXButton'
import {Core, readColor} from '@/components/tokens/colors'
import {fontLimit, HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'

type OptionComponentProps = {isTorchOn: boolean; onTorchPress: () => void; onEnterCodePress: () => void}

/** The buttons for the flashlight and for typing a code. */
export function OptionComponent({isTorchOn, onTorchPress, onEnterCodePress}: OptionComponentProps) {
  // The title and label stay the same whether the torch is on or off. The button has its test id
  // only while the torch is on, so finding it by that id tells the two states apart.
  const flashlight = getLocalizedString('scanProduct.flashlightText')
  const enterCode = getLocalizedString('scanProduct.enterCodeText')
  const hint = getLocalizedString('accessibilityHint.buttonPress')
  return (
    <View style={styles.row}>
      <KXButton
        accessibilityHint={hint}
        accessibilityLabel={flashlight}
        LeftSVG={isTorchOn ? Icons.FlashOnIcon : Icons.FlashOffIcon}
        onPress={onTorchPress}
        maxFontSizeMultiplier={fontLimit(1)}
        size="medium"
        style={styles.button}
        testID={isTorchOn ? 'KXScanOptionComponent:FlashLightButtonOn' : undefined}
        textStyle={[styles.title, isTorchOn && styles.onDark]}
        title={flashlight}
        type={isTorchOn ? 'emphasisBold' : 'emphasisSubtle'}
      />
      <KXButton
        accessibilityHint={hint}
        accessibilityLabel={enterCode}
        LeftSVG={Icons.KeypadIcon}
        onPress={onEnterCodePress}
        maxFontSizeMultiplier={fontLimit(1)}
        size="medium"
        style={styles.button}
        testID="KXScanOptionComponent:EnterCodeButton"
        textStyle={styles.title}
        title={enterCode}
        type="emphasisSubtle"
      />
    </View>
  )
}

/**
 * Two buttons of 48% leave 4% of the row, which `space-between` turns into the gap. `onDark` must
 * follow `title` in the style array, because the later color wins over one from the preset.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'space-between', marginTop: HD(16), marginHorizontal: WD(20)},
  button: {width: '48%'},
  title: {...KXStyle.preset06_bold, marginHorizontal: WD(4)},
  onDark: {color: readColor(Core.white)},
})

/*
 * Draws a title row for the top of a screen: a back caret on the left and a centred header text. A
 * press on the caret is reported to analytics before the navigation goes back, and the title comes
 * from the caller as finished text.
 */
import {StyleSheet, View} from 'react-native'
import {BackCaret} from '@/components/headers/BackCaret'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import {buttonName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'

export function HeaderComponent({title}: {title: string}) {
  const navigation = useNavigation()
  const goBack = () => {
    GAManager.trackButtonClick(buttonName.BACK)
    navigation.goBack()
  }
  return (
    <View style={styles.row}>
      <View style={styles.back}>
        <BackCaret
          label={getLocalizedString('accessibilityLabel.back')}
          onPress={goBack}
          testID="HeaderComponentBackIconTestId:Back"
        />
      </View>
      <Text
        accessibilityRole="header"
        maxFontSizeMultiplier={1.2}
        numberOfLines={2}
        style={styles.title}
        testID="AccountLoginSection:Title"
      >
        {title}
      </Text>
    </View>
  )
}

/**
 * The back box is WD(20) wide and the title has a right margin of WD(20), so the text is centred
 * on the whole row. Change both together, or the title shifts to one side.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: HD(60),
    paddingHorizontal: WD(20),
    borderBottomWidth: 1,
    borderBottomColor: readColor(Core.Common.ruleLine),
  },
  back: {width: WD(20), alignItems: 'flex-start', zIndex: 1},
  title: {...KXStyle.preset05_bold, flex: 1, marginRight: WD(20), textAlign: 'center'},
})

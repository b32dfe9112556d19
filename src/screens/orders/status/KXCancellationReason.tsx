import {StyleSheet, View} from 'react-native'
import {ThinLine} from '@/components/organisms/orderBlocks/dividers'
import {Text} from '@/components/text/Text'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'

export function KXCancellationReason({reasons}: {reasons: string}) {
  const title = getLocalizedString('orderStatus.cancellationReason')
  return (
    <View
      accessible
      accessibilityLabel={`${title}, ${reasons}`}
      role="group"
      testID="KXCancellationReason:Container"
    >
      <Text style={[KXStyle.preset06_bold, styles.text]} testID="KXCancellationReason:Title">
        {title}
      </Text>
      <ThinLine />
      <Text style={[KXStyle.preset08, styles.text]} testID="KXCancellationReason:Reasons">
        {reasons}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  text: {paddingHorizontal: WD(20), paddingVertical: HD(16)},
})

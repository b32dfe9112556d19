/*
 * Renders the support block of the status page: a heading with an email, then two more notes set
 * off by thin lines while the order waits for pickup.
 */
import {StyleSheet, View} from 'react-native'
import {ThinLine} from '@/components/organisms/orderBlocks/dividers'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isReadyForPickup} from '../statusRules'

type OrderStatusSupportProps = {
  email?: string
  heading1?: string
  heading2?: string
  heading3?: string
  orderStatus?: string
  testID?: string
}

export function OrderStatusSupportComponent({
  email,
  heading1,
  heading2,
  heading3,
  orderStatus,
  testID,
}: OrderStatusSupportProps) {
  // The status decides the extra notes: 'Ready for pickup now' shows them, while 'Shipped' is also
  // at step 1 but goes home, so it doesn't. A missing status hides them too.
  return (
    <View style={styles.block} testID={testID}>
      <View>
        <Note text={heading1} part="Heading1" />
        <Note text={email} part="Email" isBold />
      </View>
      {isReadyForPickup(orderStatus) && (
        <>
          <ThinLine />
          <Note text={heading2} part="Heading2" />
          <ThinLine />
          <Note text={heading3} part="Heading3" />
        </>
      )}
    </View>
  )
}

/**
 * Missing text becomes an empty string, so the line is still rendered. The label is the text
 * without the padding spaces.
 */
function Note({text = '', part, isBold}: {text?: string; part: string; isBold?: boolean}) {
  return (
    <Text
      accessibilityLabel={text}
      style={[isBold ? KXStyle.preset09_bold : KXStyle.preset09, styles.note]}
      testID={`OrderStatusSupport:${part}`}
    >
      {` ${text} `}
    </Text>
  )
}

const styles = StyleSheet.create({
  block: {flexGrow: 1, gap: HD(16), padding: WD(20), backgroundColor: readColor(Core.Neutral.n15)},
  note: {textAlign: 'center'},
})

/*
 * Draws an address block for a person or a store, from plain strings and without any state. The
 * store heading with its line depends on a flag, the name on being filled in, and the address
 * lines and phone number are drawn in any case.
 */
import {StyleSheet, View} from 'react-native'
import {Text} from '@/components/text/Text'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {ThinLine} from './dividers'

type KXCheckoutAddressProps = {
  isStoreInfo?: boolean
  storeInfo?: string
  name?: string
  address?: string
  address2?: string
  phoneNo?: string
  testID?: string
}

/**
 * The defaults replace undefined only. The heading follows isStoreInfo and not the text, so
 * storeInfo alone shows nothing. The name is tested with a ternary that ends in null, because an
 * empty string left as a child of a View would be text outside a Text.
 */
export function KXCheckoutAddress({
  isStoreInfo = false,
  storeInfo = '',
  name = '',
  address = '',
  address2 = '',
  phoneNo = '',
  testID,
}: KXCheckoutAddressProps) {
  return (
    <View style={styles.block} testID={testID}>
      {isStoreInfo && (
        <>
          <Text accessibilityRole="header" style={KXStyle.preset06_bold} testID="KXCheckoutAddress:StoreInfo">
            {storeInfo}
          </Text>
          <ThinLine />
        </>
      )}
      <View>
        {name ? (
          <Text style={KXStyle.preset08_bold} testID="KXCheckoutAddress:Name">
            {name}
          </Text>
        ) : null}
        <View style={styles.address}>
          <Text style={KXStyle.preset08} testID="KXCheckoutAddress:Address">
            {address}
          </Text>
          <Text style={KXStyle.preset08} testID="KXCheckoutAddress:Address2">
            {address2}
          </Text>
        </View>
        <Text style={KXStyle.preset08} testID="KXCheckoutAddress:Phone">
          {phoneNo}
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  block: {gap: HD(12), paddingHorizontal: WD(20), paddingVertical: HD(16)},
  address: {width: WD(200)},
})

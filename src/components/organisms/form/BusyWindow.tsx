import {Modal, StyleSheet, View} from 'react-native'
import {KXLoader} from '../../loader/KXLoader'
import {Core, readColor} from '../../tokens/colors'

/** Lies over the whole screen, the header too, while a request runs that must not be left. */
export const BusyWindow = ({isShown}: {isShown: boolean}) => (
  <Modal transparent visible={isShown}>
    <View style={styles.veil}>
      <KXLoader />
    </View>
  </Modal>
)

const styles = StyleSheet.create({
  veil: {flex: 1, backgroundColor: readColor(Core.Common.semiTransparentWhite)},
})

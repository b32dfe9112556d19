import {StyleSheet, View} from 'react-native'
import {KXLoader} from '@/components/loader/KXLoader'
import {ModalWindow} from '@/components/sheet/ModalWindow'
import {Core, readColor} from '@/components/tokens/colors'
import {useIsFocused} from '@/hooks/useFocus'

/** Covers the whole screen, including the header, during a request that must not be interrupted. */
export const BusyWindow = ({isShown}: {isShown: boolean}) => (
  <ModalWindow visible={useIsFocused() && isShown}>
    <View style={styles.veil}>
      <KXLoader />
    </View>
  </ModalWindow>
)

const styles = StyleSheet.create({
  veil: {flex: 1, backgroundColor: readColor(Core.Common.semiTransparentWhite)},
})

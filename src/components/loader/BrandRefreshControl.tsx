import {StyleSheet} from 'react-native'
import {RefreshControl, type RefreshControlProps} from '@/platform/RefreshControl'
import {Core, readColor} from '../tokens/colors'
import {HD} from '../tokens/scaling'
import {KXLoader} from './KXLoader'

/** Pull to refresh with the brand's loader in place of the system's spinner. */
export const BrandRefreshControl = (props: RefreshControlProps) => (
  <RefreshControl
    colors={[readColor(Core.brand)]}
    tintColor={readColor(Core.Common.transparent)}
    indicator={<KXLoader style={styles.loader} />}
    {...props}
  />
)

const styles = StyleSheet.create({loader: {height: HD(60), alignItems: 'center', justifyContent: 'center'}})

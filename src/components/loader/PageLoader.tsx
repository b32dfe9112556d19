import {StyleSheet, type ViewProps} from 'react-native'
import {KXLoader} from './KXLoader'

/** Fills the page while its content loads. */
export const PageLoader = (props: Omit<ViewProps, 'style'>) => <KXLoader {...props} style={styles.page} />

const styles = StyleSheet.create({page: {flex: 1, alignItems: 'center', justifyContent: 'center'}})

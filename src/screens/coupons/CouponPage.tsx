/*
 * Gives coupon screens a white, full-height page. Only the top safe area is padded, so content may
 * reach the bottom edge.
 */
import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import {Core, readColor} from '@/components/tokens/colors'

export const CouponPage = ({children, testID}: {children: ReactNode; testID?: string}) => (
  <SafeAreaView edges={['top']} testID={testID} style={styles.page}>
    {children}
  </SafeAreaView>
)

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: readColor(Core.white)}})

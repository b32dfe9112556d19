/*
 * Shares the white, full-height page container and the header title's colour, which depends on the
 * brand.
 */
import {StyleSheet} from 'react-native'
import {Core, readColor} from '@/components/tokens/colors'
import {isAppZV} from '@/config/brand'

export const pageStyles = StyleSheet.create({container: {flex: 1, backgroundColor: readColor(Core.white)}})

export const headerTitle = () => ({color: readColor(isAppZV() ? Core.Primary.p70 : Core.black)})

/*
 * Holds the styles that several sections of the product page share, so a change here reaches all
 * of its users.
 */
import {StyleSheet} from 'react-native'
import {Core, readColor} from '@/components/tokens/colors'
import {HD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'

/**
 * `rule` is HD(1) high, and `bottomCouponStickyViewHeight` counts on that, so change them
 * together.
 */
export const pageStyles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: readColor(Core.white)},
  fill: {flex: 1},
  rule: {height: HD(1), backgroundColor: readColor(Core.Neutral.n20)},
  /** For a `ViewDivider` between sections, which bring their own spacing. */
  band: {marginVertical: 0},
  link: {
    ...KXStyle.preset08,
    color: readColor(Core.Support.informationLink),
    textDecorationLine: 'underline',
  },
})

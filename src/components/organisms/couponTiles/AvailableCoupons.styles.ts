/*
 * Defines the widths and styles of the wide and the compact coupon tile, which share the card and
 * picture box bases.
 */
import {StyleSheet} from 'react-native'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, KX, PAGE_WIDTH, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'

export const COUPON_TILE_WIDTH = PAGE_WIDTH - 40
/**
 * A page width of 400 gives 160 here and 360 for the wide tile. The limit for long offers in
 * AvailableCoupons.tsx is derived from this value, so a change also shifts where the smaller font
 * starts.
 */
export const COUPON_TILE_WIDTH_CALC = PAGE_WIDTH / 2 - 40

const white = readColor(Core.white)
const card = {borderRadius: WD(8), backgroundColor: readColor(Core.Support.brandEmphasis)}
const pictureBox = {borderRadius: WD(4), padding: WD(8), backgroundColor: white}

/**
 * Overrides must follow the spread: `widePictureBox` replaces the base padding of WD(8) with
 * WD(4). `compactBody` takes up the free height, which keeps the button at the tile's bottom.
 */
export const styles = StyleSheet.create({
  wide: {...card, width: COUPON_TILE_WIDTH, alignSelf: 'center', gap: HD(12), padding: WD(20)},
  compact: {
    ...card,
    width: COUPON_TILE_WIDTH_CALC,
    minHeight: HD(300),
    flexGrow: 1,
    gap: HD(8),
    padding: WD(8),
  },
  marks: {flexDirection: 'row', alignItems: 'center'},
  badge: {marginLeft: 'auto', backgroundColor: readColor(Core.Support.sale)},
  row: {flexDirection: 'row', alignItems: 'center', gap: WD(16)},
  texts: {flex: 1},
  compactBody: {flexGrow: 1},
  smallPictureBox: {...pictureBox, width: WD(84), height: HD(84)},
  widePictureBox: {...pictureBox, aspectRatio: 4 / 3, marginBottom: HD(8), padding: WD(4)},
  picture: {flex: 1},
  white: {color: white},
  offer: {...KXStyle.preset04_bold, fontSize: KX(24), lineHeight: HD(30), color: white},
  longOffer: {...KXStyle.preset06_bold, color: white},
  brand: {...KXStyle.preset07_bold, color: white},
  line: {...KXStyle.preset07, color: white},
  description: {...KXStyle.preset09, marginTop: HD(16), color: white},
})

/*
 * Holds the sizes and styles of the order tiles. Width and gap are exported as well, because the
 * carousel computes its snapping step from them.
 */
import {StyleSheet} from 'react-native'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'

export const TILE_WIDTH = WD(152)
export const TILE_GAP = WD(10)

/**
 * Before scaling, two pictures of 42 with a gap of 8 take 92 of the 100 allowed, which leaves room
 * for the pill in a tile of 152. A single picture is centred in 128 instead. The dot hangs over
 * the picture's corner through its negative offsets. closingTile is applied after tile, so its
 * minimum height wins.
 */
export const styles = StyleSheet.create({
  tile: {
    width: TILE_WIDTH,
    minHeight: HD(123),
    marginRight: TILE_GAP,
    padding: WD(10),
    borderWidth: 1,
    borderRadius: WD(8),
    borderColor: readColor(Core.Neutral.n30),
  },
  status: {...KXStyle.preset08_bold, color: readColor(Core.Primary.p60)},
  items: {flexDirection: 'row', alignItems: 'center', height: HD(48), marginTop: 'auto'},
  pictures: {flexDirection: 'row', gap: WD(8), width: WD(100)},
  onePicture: {justifyContent: 'center', width: WD(128)},
  picture: {width: WD(42), height: WD(42), borderRadius: WD(4), overflow: 'hidden'},
  dot: {
    position: 'absolute',
    right: WD(-4),
    bottom: HD(-3),
    alignItems: 'center',
    minWidth: WD(16),
    paddingHorizontal: WD(3),
    borderRadius: WD(8),
    backgroundColor: readColor(Core.Primary.p60),
  },
  quantity: {...KXStyle.preset09_bold, color: readColor(Core.white)},
  pill: {
    paddingHorizontal: WD(7),
    paddingVertical: HD(4),
    borderRadius: WD(12),
    backgroundColor: readColor(Core.Neutral.n20),
  },
  closingTile: {alignItems: 'center', justifyContent: 'center', gap: HD(8), minHeight: HD(120)},
  question: {...KXStyle.preset09, textAlign: 'center'},
  link: {
    ...KXStyle.preset08_bold,
    color: readColor(Core.Support.informationLink),
    textAlign: 'center',
    textDecorationLine: 'underline',
  },
})

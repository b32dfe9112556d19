/*
 * Defines the look of the search header. `bar` and `home` are alternative backgrounds, while
 * `frameZV`, `frameHome` and `frameActive` are laid over `frame` in a style array, so they name
 * only what they change.
 */
import {StyleSheet} from 'react-native'
import {reachBeyond} from '@/components/buttons/Touchable'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'

/**
 * The magnifier is positioned absolutely and takes no room in the row, so the field's left padding
 * has to keep the text clear of it. At a scale of 1, the icon of size 16 starts at 12 and ends at
 * 28, which leaves 8 before the text at 36. A change to the icon's size or position needs a
 * matching change to that padding.
 */
export const styles = StyleSheet.create({
  bar: {backgroundColor: readColor(Core.white)},
  home: {backgroundColor: readColor(Core.brand)},
  row: {flexDirection: 'row', alignItems: 'center', height: HD(60), paddingHorizontal: WD(20)},
  backArea: {width: WD(24), height: WD(24), marginLeft: -WD(6), marginRight: WD(10)},
  back: {flex: 1, alignItems: 'center', justifyContent: 'center', ...reachBeyond(WD(10))},
  frame: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: HD(44),
    borderWidth: 1,
    borderRadius: WD(4),
    borderColor: readColor(Core.Neutral.n40),
    backgroundColor: readColor(Core.white),
  },
  frameZV: {borderRadius: WD(8)},
  frameHome: {borderRadius: WD(12), borderColor: readColor(Core.white)},
  frameActive: {borderWidth: 2, borderColor: readColor(Core.brand)},
  // Above the field, but taps go through to it.
  magnifier: {position: 'absolute', left: WD(12), pointerEvents: 'none'},
  field: {flex: 1, minWidth: 0, height: '100%', justifyContent: 'center', paddingLeft: WD(36)},
  input: {fontSize: KXStyle.preset08.fontSize, color: readColor(Core.Neutral.n90), paddingVertical: 0},
  term: KXStyle.preset08,
  // Next to the logo, the placeholder needs the empty space at the edge of the scan button.
  fieldHome: {marginRight: -WD(8)},
  placeholder: {...KXStyle.preset08, color: readColor(Core.Neutral.n70)},
  button: {width: WD(44), height: HD(44), alignItems: 'center', justifyContent: 'center'},
  cancel: {height: HD(44), justifyContent: 'center', paddingLeft: WD(12)},
  cancelText: {...KXStyle.preset08, textDecorationLine: 'underline'},
})

/*
 * A button that toggles the finder between map and list. It keeps no state: the parent says which
 * view is shown and changes it in `onPress`. The icon and the text both stand for the other view,
 * so they must change together.
 */
import {StyleSheet} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {reachBeyond, Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'

/** Shows the name of the view that it switches to. */
export function ViewSwitch({isViewTypeMap, onPress}: {isViewTypeMap: boolean; onPress: () => void}) {
  const color = readColor(Core.Neutral.n90)
  return (
    <Touchable onPress={onPress} style={styles.button} testID="StoreFinder:ViewSwitch">
      {isViewTypeMap ? (
        <Glyphs.ListIcon size={22} color={color} />
      ) : (
        <Glyphs.MapViewIcon size={18} color={color} />
      )}
      <Text numberOfLines={1} style={isAppZV() ? KXStyle.preset08 : KXStyle.preset08_bold}>
        {getLocalizedString(isViewTypeMap ? 'store.listViwTitle' : 'store.mapViewTitle')}
      </Text>
    </Touchable>
  )
}

/**
 * The result of `reachBeyond` is spread first, so the keys after it win if both set the same one.
 */
const styles = StyleSheet.create({
  button: {...reachBeyond(0, HD(12)), flexDirection: 'row', alignItems: 'center', gap: WD(6)},
})

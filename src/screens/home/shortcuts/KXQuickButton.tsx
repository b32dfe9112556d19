/*
 * Draws one shortcut as a picture with a title, and leaves the press to its parent. One brand has
 * the title inside the tile, the other below it.
 */
import {StyleSheet, View} from 'react-native'
import {Touchable} from '@/components/buttons/Touchable'
import {HOTSPOT_NEW} from '@/components/layout/labels'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {RemoteImage} from '@/platform/RemoteImage'
import type {HotButtonItem} from '@/types/content'
import {contentPicture} from '../feed/blockFields'

export function KXQuickButton({item, onButtonPress}: {item: HotButtonItem; onButtonPress: () => void}) {
  const {title, imageUrl, buttonBgColor} = item
  // The size is used as given, without the HD or WD scaling of the tile around it. The empty alt
  // text avoids a second label, as the touchable already carries the title.
  const icon = (size: number) => (
    <RemoteImage
      alt=""
      source={contentPicture(imageUrl)}
      contentFit="contain"
      style={{width: size, height: size}}
    />
  )
  // Only the layout with the title below uses the button's own colour, which comes later in the
  // style array and so replaces the grey. Without a colour the grey stays. In that layout a title
  // equal to HOTSPOT_NEW gets a picture of 32 instead of 23, and titles are cut after two lines.
  return (
    <Touchable
      accessibilityLabel={title}
      onPress={onButtonPress}
      style={styles.button}
      testID="KXQuickButtonTestId"
    >
      {isAppZV() ? (
        <View style={[styles.tile, styles.tileZV]}>
          {icon(20)}
          <Text style={styles.title}>{title}</Text>
        </View>
      ) : (
        <>
          <View style={[styles.tile, buttonBgColor ? {backgroundColor: buttonBgColor} : undefined]}>
            {icon(title === HOTSPOT_NEW ? 32 : 23)}
          </View>
          <Text numberOfLines={2} style={styles.title}>
            {title}
          </Text>
        </>
      )}
    </Touchable>
  )
}

/**
 * `tileZV` is applied after `tile`, so its minimum height of HD(60) replaces HD(50).
 */
const styles = StyleSheet.create({
  button: {flexGrow: 1},
  tile: {
    minHeight: HD(50),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: WD(8),
    backgroundColor: readColor(Core.Neutral.n15),
  },
  tileZV: {flexGrow: 1, minHeight: HD(60), padding: WD(4)},
  title: {...KXStyle.preset09_bold, marginTop: HD(4), textAlign: 'center'},
})

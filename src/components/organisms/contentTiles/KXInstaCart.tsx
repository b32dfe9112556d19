/*
 * Draws a pressable banner whose words, colours, images and sizes come from the store through
 * `useInstaCartComponent`. The component keeps no state of its own: new content in the store
 * renders it again. A press hands the same data to `follow`, which records the click and then
 * opens the link. While there is no content the tile is still drawn, without words or images.
 */
import {StyleSheet, View} from 'react-native'
import {Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {BASE_URL} from '@/config/urls'
import {useNavigation} from '@/hooks/useNavigation'
import {RemoteImage} from '@/platform/RemoteImage'
import type {CallToAction} from '@/types/content'
import type {Navigation} from '@/types/routes'
import {linkName, screenName} from '@/utils/analyticsNames'
import {followCallToAction} from '@/utils/callToAction'
import {sizeOf} from '@/utils/contentDocument'
import {GAManager} from '@/utils/GAManager'
import {useInstaCartComponent} from './useInstaCartComponent'

/**
 * `link` falls back to an empty object because the banner can be pressed before content has
 * arrived.
 */
const follow = (navigation: Navigation, link: CallToAction = {}) => {
  GAManager.trackLinkClick(linkName.INSTACART)
  GAManager.currentScreenName = screenName.MORE
  // The promise isn't awaited, so without the catch a link that fails would surface as an
  // unhandled rejection.
  followCallToAction(link, navigation).catch(() => undefined)
}

/**
 * The line height is 1.25 times the font size, rounded: 18 gives 22.5 and so 23, 14 gives 17.5 and
 * so 18. The default colour applies only if `color` is undefined.
 */
const textLook = (fontSize: number, color = readColor(Core.Neutral.n90)) => ({
  fontSize,
  lineHeight: Math.round(fontSize * 1.25),
  color,
})

/** The banner of the delivery partner. The home screen requests its content. */
export function KXInstaCart() {
  const navigation = useNavigation()
  const {data} = useInstaCartComponent()
  const {header, description, textColor, backgroundColor, logoImage, mainImage, borderColor} = data ?? {}
  return (
    <Touchable
      accessibilityLabel="Get same day delivery"
      onPress={() => follow(navigation, data)}
      style={[styles.tile, {backgroundColor}, data?.switchSides && styles.switched]}
      testID="InstaCartComponent:instaCart"
    >
      <View style={styles.texts}>
        {logoImage ? (
          <RemoteImage
            alt=""
            source={{uri: `${BASE_URL}${logoImage}`}}
            contentFit="contain"
            contentPosition="left"
            style={styles.logo}
          />
        ) : null}
        <Text
          style={[KXStyle.preset06_bold, textLook(sizeOf(data?.headerFontSize, 18), textColor)]}
          testID="InstaCartComponent:Title"
        >
          {header}
        </Text>
        <Text
          style={textLook(sizeOf(data?.descriptionFontSize, 14), textColor)}
          testID="InstaCartComponent:SubTitle"
        >
          {description}
        </Text>
      </View>
      <View style={styles.half}>
        <View style={[styles.frame, {borderColor, borderWidth: sizeOf(data?.borderWidth, 0)}]}>
          {mainImage ? (
            <RemoteImage
              alt=""
              source={{uri: `${BASE_URL}${mainImage}`}}
              contentFit="cover"
              style={StyleSheet.absoluteFill}
            />
          ) : null}
        </View>
      </View>
    </Touchable>
  )
}

/**
 * `switched` follows `tile` in the style list, so its direction wins and the texts and the picture
 * swap sides. A `frame` 150 wide is 100 high, and its hidden overflow cuts the picture at the
 * rounded corners.
 */
const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(12),
    marginHorizontal: WD(20),
    padding: WD(12),
    borderWidth: 1,
    borderRadius: WD(8),
    borderColor: readColor(Core.Neutral.n20),
  },
  switched: {flexDirection: 'row-reverse'},
  texts: {flex: 1, gap: HD(4)},
  logo: {width: WD(60), height: HD(12), marginBottom: HD(4)},
  half: {flex: 1},
  frame: {width: '100%', aspectRatio: 1.5, borderRadius: WD(8), overflow: 'hidden'},
})

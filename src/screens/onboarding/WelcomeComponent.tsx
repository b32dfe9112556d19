/*
 * Draws the welcome page from the content it is given and reports a press of its button through
 * onStartPress. It loads and keeps nothing itself. The pictures and texts scroll, while the button
 * stays below them.
 */
import {ScrollView, StyleSheet, View} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import {Icons} from '@/assets/icons/Icons'
import KXButton from '@/components/buttons/KXButton'
import {KXAppHeader} from '@/components/headers/KXAppHeader'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {BASE_URL} from '@/config/urls'
import {getLocalizedString} from '@/localization/localization'
import {RemoteImage} from '@/platform/RemoteImage'
import type {WelcomePageContent} from '@/types/content'

/**
 * content may be undefined, which is the normal state while the caller is still waiting for it.
 */
type WelcomeProps = {content?: WelcomePageContent; onStartPress: () => void}

export function WelcomeComponent({content, onStartPress}: WelcomeProps) {
  // Missing content counts as an empty record. The page then shows the logo, blank texts and the
  // localized button title, so the shopper can go on before anything has arrived.
  const {title, description, imageURL, imageTitle, buttonTitle} = content ?? {}
  // The title picture comes after the large picture or the logo and is positioned absolutely, so
  // it lies on top of either. The button title uses || and not ??, so that an empty title from the
  // server also gives way to the app's own.
  return (
    <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.page}>
      <KXAppHeader />
      <ScrollView alwaysBounceVertical={false}>
        <View style={styles.pictures}>
          {imageURL ? (
            <RemoteImage
              source={{uri: BASE_URL + imageURL}}
              contentFit="cover"
              style={StyleSheet.absoluteFill}
            />
          ) : (
            <Icons.HeaderIcon width={WD(96)} height={HD(96)} />
          )}
          {imageTitle && (
            <RemoteImage
              source={{uri: BASE_URL + imageTitle}}
              contentFit="contain"
              style={styles.titlePicture}
            />
          )}
        </View>
        <View style={styles.texts}>
          <Text accessibilityRole="header" style={KXStyle.preset03}>
            {title}
          </Text>
          <Text style={styles.description}>{description}</Text>
        </View>
      </ScrollView>
      <KXButton
        type="emphasisBrand"
        size="medium"
        title={buttonTitle || getLocalizedString('welcomeScreen.primaryButtonTitle')}
        onPress={onStartPress}
        style={styles.start}
        testID="WelcomeScreen:StartSavingButton"
      />
    </SafeAreaView>
  )
}

/**
 * The title picture has no left or right value; the centring of its parent places it horizontally.
 * The start button is capped at 90% of the page: if WD(320) came to 320 on a page 340 wide, the
 * button would be 306 wide.
 */
const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: readColor(Core.white)},
  pictures: {
    height: HD(242),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: readColor(Core.Primary.p10),
  },
  titlePicture: {position: 'absolute', top: HD(16), width: WD(176), height: HD(24)},
  texts: {marginHorizontal: WD(20), marginVertical: HD(24), gap: HD(8)},
  description: {...KXStyle.preset07, color: readColor(Core.Neutral.n70)},
  start: {width: WD(320), maxWidth: '90%', alignSelf: 'center', marginTop: HD(12), marginBottom: HD(20)},
})

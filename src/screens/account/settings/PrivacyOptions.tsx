/*
 * Shows a sharing switch, an explanation in four parts and a link to the privacy policy. The
 * switch lives in local state alone and starts switched off at each mount, while the link hands
 * the navigation to openConsentPage together with the key of the page to open.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {reachBeyond, Touchable} from '@/components/buttons/Touchable'
import {openConsentPage} from '@/components/organisms/form/consentLinks'
import {SectionContainer} from '@/components/organisms/settingsRows/SectionContainer'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import {PRIVACY_POLICY} from '@/utils/constants/account'

/**
 * The numbers complete the keys of the localised strings, in reading order. A further part needs
 * both its string and its number here.
 */
const lines = [1, 2, 3, 4] as const

export function PrivacyOptions() {
  const navigation = useNavigation()
  // Not saved, because there is no API for it.
  const [isSharing, setIsSharing] = useState(false)
  return (
    <>
      <SectionContainer
        title={getLocalizedString('privacyOptions.heading')}
        value={isSharing}
        onValueChange={setIsSharing}
        testID="PrivacyOptions:Section"
      />
      <View style={styles.explanation}>
        {/* One paragraph, so that it wraps well at any width. */}
        <Text style={styles.text}>
          {lines.map(line => {
            // The same text is the label and the content. Only the content gets a trailing space,
            // which keeps the parts from running into each other in the shared paragraph.
            const text = getLocalizedString(`privacyOptions.settingDescriptionForPrivacy${line}`)
            return (
              <Text key={line} accessibilityLabel={text} testID={`privacyPolicy:Description${line}`}>
                {`${text} `}
              </Text>
            )
          })}
        </Text>
        <Touchable
          accessibilityLabel={getLocalizedString('privacyOptions.privacyPolicyButton')}
          onPress={() => openConsentPage(navigation, 'privacyPolicy')}
          style={styles.button}
          testID="privacyPolicy:Button"
        >
          <Text style={styles.link} testID="privacyPolicy:Link">
            {PRIVACY_POLICY}
          </Text>
        </Touchable>
      </View>
    </>
  )
}

/**
 * The negative top margin of explanation pulls the text up by HD(16), closer to the switch above.
 * alignSelf keeps the button from stretching over the full row, so the empty space beside the link
 * does not react to a press.
 */
const styles = StyleSheet.create({
  explanation: {marginTop: HD(-16), paddingHorizontal: WD(20), paddingBottom: HD(20)},
  text: {...KXStyle.preset09, color: readColor(Core.Neutral.n70)},
  button: {...reachBeyond(0, HD(14)), alignSelf: 'flex-start'},
  link: {...KXStyle.preset09, color: readColor(Core.Support.informationLink)},
})

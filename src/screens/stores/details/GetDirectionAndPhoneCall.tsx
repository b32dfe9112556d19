/*
 * Shows one contact row of a store, for directions or for a phone call, with a link that leaves
 * the app. One flag switches the icon, the link text and the kind of URL together; the texts come
 * from the parent, which can show the component once for each kind.
 */
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {StoreLink} from '@/components/organisms/storeHeader/StoreLink'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import {openUrl} from '@/platform/links'
import {glyphColor, rowStyles} from './rowStyles'
import {getCallUrl, getDirectionsUrl} from './storeLinks'

type GetDirectionAndPhoneCallProps = {
  /** The street, or the phone number. */
  mainHeader: string
  /**
   * Shown under the main text in both kinds of row, but part of the URL just for directions.
   */
  locationHeader: string
  isCallStore?: boolean
}

export function GetDirectionAndPhoneCall({
  mainHeader,
  locationHeader,
  isCallStore = false,
}: GetDirectionAndPhoneCallProps) {
  const open = () => {
    const url = isCallStore ? getCallUrl(mainHeader) : getDirectionsUrl(mainHeader, locationHeader)
    // A link that can't be opened is ignored: the shopper sees no message, and the rejection
    // doesn't go unhandled.
    openUrl(url).catch(() => undefined)
  }

  return (
    <View aria-live="polite">
      <View
        role="separator"
        accessibilityLabel={getLocalizedString('storeDirectionAndCall.divider')}
        style={rowStyles.divider}
      />
      <View style={rowStyles.row}>
        <View style={rowStyles.glyph} testID="GetDirectionsAndPhone:LeftIcon">
          {isCallStore ? (
            <Glyphs.PhoneIcon size={14} color={glyphColor} />
          ) : (
            <Glyphs.LocationPinIcon size={16} color={glyphColor} />
          )}
        </View>
        <View style={rowStyles.middle}>
          <Text style={KXStyle.preset08_bold} testID="GetDirectionsAndPhone:MainHeader">
            {mainHeader}
          </Text>
          <Text style={styles.location} testID="GetDirectionsAndPhone:LocationHeader">
            {locationHeader}
          </Text>
        </View>
        <StoreLink
          title={getLocalizedString(
            isCallStore ? 'storeDirectionAndCall.callStoreText' : 'storeDirectionAndCall.getDirectionText',
          )}
          onPress={open}
          textStyle={isAppZV() ? KXStyle.preset08_bold : styles.linkKX}
          testID="GetDirectionsAndPhone:Trasnition"
          textTestID="GetDirectionsAndPhone:LinkText"
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  location: {...KXStyle.preset09, color: readColor(Core.Neutral.n80)},
  linkKX: {...KXStyle.preset08_bold, color: readColor(Core.Support.informationLink)},
})

import {ScrollView, StyleSheet, View} from 'react-native'
import {Icons} from '../../assets/icons/Icons'
import KXButton from '../../components/buttons/KXButton'
import {Text} from '../../components/text/Text'
import {Core, readColor} from '../../components/tokens/colors'
import {HD, WD} from '../../components/tokens/scaling'
import {KXStyle} from '../../components/tokens/textPresets'
import {getLocalizedString} from '../../localization/localization'
import {KXPlpSearchHeader} from './KXPlpSearchHeader'
import {RecentlyViewedProductCarousel} from './RecentlyViewedProductCarousel'
import {useLinkingErrorComponent} from './useLinkingErrorComponent'

export function LinkingErrorComponent() {
  const {onBackPress, onScanClicked, onClickHeader, onExploreClick} = useLinkingErrorComponent()
  return (
    <>
      <KXPlpSearchHeader
        testID="Header"
        onBackPress={onBackPress}
        onScanClick={onScanClicked}
        onClicked={onClickHeader}
      />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={styles.message}>
          <Icons.LargeSearch width={WD(96)} height={WD(96)} />
          <Text accessibilityRole="header" style={styles.title}>
            {getLocalizedString('linkingError.title')}
          </Text>
          <Text style={styles.description}>{getLocalizedString('linkingError.description')}</Text>
          <KXButton
            type="emphasisBold"
            size="medium"
            title={getLocalizedString('linkingError.buttonTitle')}
            accessibilityLabel={getLocalizedString('plp.exploreProductCategories2')}
            numberOfLines={1}
            onPress={onExploreClick}
            textStyle={styles.buttonText}
            style={styles.button}
          />
        </View>
        <RecentlyViewedProductCarousel />
      </ScrollView>
    </>
  )
}

const styles = StyleSheet.create({
  content: {paddingTop: HD(40), paddingBottom: HD(24)},
  message: {alignItems: 'center', paddingHorizontal: WD(20)},
  title: {...KXStyle.preset05_bold, marginTop: HD(16), textAlign: 'center'},
  description: {...KXStyle.preset08, marginTop: HD(8), textAlign: 'center'},
  button: {alignSelf: 'stretch', marginTop: HD(24)},
  buttonText: {...KXStyle.preset06_bold, color: readColor(Core.white)},
})

import {ScrollView, StyleSheet} from 'react-native'
import {Icons} from '../../assets/icons/Icons'
import {EmptyPage} from '../../components/layout/EmptyPage'
import {HD, WD} from '../../components/tokens/scaling'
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
        <EmptyPage
          drawing={<Icons.LargeSearch width={WD(96)} height={WD(96)} />}
          title={getLocalizedString('linkingError.title')}
          description={getLocalizedString('linkingError.description')}
          action={{
            title: getLocalizedString('linkingError.buttonTitle'),
            accessibilityLabel: getLocalizedString('plp.exploreProductCategories2'),
            onPress: onExploreClick,
          }}
        />
        <RecentlyViewedProductCarousel />
      </ScrollView>
    </>
  )
}

const styles = StyleSheet.create({content: {paddingBottom: HD(24)}})

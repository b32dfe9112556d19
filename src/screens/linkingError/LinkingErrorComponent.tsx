/*
 * Shows the page for a link that leads nowhere: a fixed search header above a scrolling part with
 * a message, a button and the products viewed last. The button's action comes from
 * useLinkingErrorComponent, so this component holds layout and texts but no navigation.
 */
import {ScrollView, StyleSheet} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import {EmptyPage} from '@/components/layout/EmptyPage'
import {RecentlyViewedProductCarousel} from '@/components/organisms/productCarousel/RecentlyViewedProductCarousel'
import {KXHeader} from '@/components/organisms/searchBar/KXHeader'
import {HD, WD} from '@/components/tokens/scaling'
import {getLocalizedString} from '@/localization/localization'
import {useLinkingErrorComponent} from './useLinkingErrorComponent'

export function LinkingErrorComponent() {
  const {onExploreClick} = useLinkingErrorComponent()
  return (
    <>
      <KXHeader />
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

/**
 * The padding belongs to the scrolled content, not to the scroll view, so it appears below the
 * carousel at the end of the scroll.
 */
const styles = StyleSheet.create({content: {paddingBottom: HD(24)}})

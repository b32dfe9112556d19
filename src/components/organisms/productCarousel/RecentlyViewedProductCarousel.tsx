import {StyleSheet} from 'react-native'
import {useIsSignedIn} from '../../../hooks/useStored'
import {getLocalizedString} from '../../../localization/localization'
import {KXLoader} from '../../loader/KXLoader'
import {HD} from '../../tokens/scaling'
import {KXProductCarouselType} from './carouselTypes'
import {KXProductCarousel} from './KXProductCarousel'
import {FEWEST_RECENTLY_VIEWED, useRecentlyViewedProductsCarousel} from './useRecentlyViewedProductsCarousel'

export function RecentlyViewedProductCarousel() {
  const {productList, loading} = useRecentlyViewedProductsCarousel()
  const isSignedIn = useIsSignedIn()
  const title = getLocalizedString('Home.RecentlyViewedItems')
  if (loading) return <KXLoader style={styles.loader} />
  if (!isSignedIn || productList.length < FEWEST_RECENTLY_VIEWED) return null
  return (
    <KXProductCarousel
      title={title}
      data={productList}
      analyticsData={{carouselType: KXProductCarouselType.RECENTLY_VIEWED_PRODUCT, carouselName: title}}
    />
  )
}

// About as high as the row that takes its place.
const styles = StyleSheet.create({loader: {height: HD(320), alignItems: 'center', justifyContent: 'center'}})

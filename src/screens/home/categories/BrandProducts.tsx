/*
 * Lists the brands of a content block as a titled row of tiles that scrolls sideways. The entries
 * are read through recordsOf, and a press is counted under the brand's name before its link is
 * followed.
 */
import {ScrollView, StyleSheet} from 'react-native'
import {getListKeys} from '@/components/lists/listKeys'
import {CategoryTile} from '@/components/organisms/contentTiles/CategoryTile'
import {HD, WD} from '@/components/tokens/scaling'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import type {CategoryLinkItem, HomeContentBlock} from '@/types/content'
import {eventName} from '@/utils/analyticsNames'
import {nativeUrlNavigation} from '@/utils/callToAction'
import {GAManager} from '@/utils/GAManager'
import {BlockTitle} from '../feed/BlockTitle'
import {recordsOf} from '../feed/blockFields'

/** The chain's own brands. */
export function BrandProducts({data}: {data: HomeContentBlock}) {
  const navigation = useNavigation()
  const brands = recordsOf<CategoryLinkItem>(data.brandItems)
  // Without brands the title goes too, so no heading stands over an empty row.
  if (brands.length === 0) return null

  const open = (brand: CategoryLinkItem) => {
    GAManager.trackEvent(eventName.INHOUSE_BRAND_CLICK, {event_parameter11: brand.name})
    nativeUrlNavigation(brand, navigation)
  }

  // Keys are worked out for the whole list and matched by index, so the list mustn't be filtered
  // or reordered between here and the map.
  const keys = getListKeys(brands)
  return (
    <>
      <BlockTitle title={getLocalizedString('familyBrand.title')} testID="brand:HeaderTestID" />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.tiles}
        testID="brand:GridListTestID"
      >
        {brands.map((brand, index) => (
          <CategoryTile key={keys[index]} item={brand} isBrandItem itemSelected={open} />
        ))}
      </ScrollView>
    </>
  )
}

/**
 * The wide padding on the right lets the last tile scroll well clear of the screen edge.
 */
const styles = StyleSheet.create({tiles: {paddingTop: HD(4), paddingLeft: WD(10), paddingRight: WD(80)}})

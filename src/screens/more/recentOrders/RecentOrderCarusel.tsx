/*
 * Shows the recent orders section from the order data in the Redux store: a heading with a link to
 * the full list, and below it a loader or the carousel. It only reads the store and does not start
 * the loading itself. The section's title is also passed on as the carousel's spoken name.
 */
import {StyleSheet, View} from 'react-native'
import {reachBeyond, Touchable} from '@/components/buttons/Touchable'
import {KXLoader} from '@/components/loader/KXLoader'
import {Text} from '@/components/text/Text'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import {useAppSelector} from '@/slices/hooks'
import RouteNames from '@/utils/routeNames'
import {KXRecentOrderCarousel} from './KXRecentOrderCarousel'
import {styles as tileStyles} from './RecentOrderTile.styles'

export function RecentOrderCarusel() {
  const navigation = useNavigation()
  const {allOrdersData = [], ordersLoading} = useAppSelector(state => state.orderReducer)
  // Nothing is drawn, not even the heading, when there are no orders and none are on their way.
  // The return comes after the hooks, which must run in the same order on each render.
  if (allOrdersData.length === 0 && !ordersLoading) return null

  // While loading, the loader takes the carousel's place even if earlier orders are still in the
  // store.
  const title = getLocalizedString('recentOrderCarusel.recentOrders')
  return (
    <View testID="RecentOrderCarusel:Container">
      <View style={styles.heading}>
        <Text accessibilityRole="header" style={KXStyle.preset06_bold} testID="RecentOrderCarusel:Title">
          {title}
        </Text>
        <Touchable
          onPress={() => navigation.navigate(RouteNames.orderListScreen)}
          style={reachBeyond(12)}
          testID="RecentOrderCarusel:ViewAll"
        >
          <Text style={tileStyles.link}>{getLocalizedString('recentOrderCarusel.viewAll')}</Text>
        </Touchable>
      </View>
      {ordersLoading ? (
        <KXLoader style={styles.loader} testID="RecentOrderCarusel:Loader" />
      ) : (
        <KXRecentOrderCarousel data={allOrdersData} carouselName={title} />
      )}
    </View>
  )
}

/**
 * The loader's fixed height is lower than a tile, so the section grows when the orders arrive.
 */
const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: WD(20),
    marginTop: HD(16),
    marginBottom: HD(12),
  },
  loader: {alignItems: 'center', justifyContent: 'center', height: HD(60)},
})

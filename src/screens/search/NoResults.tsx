import {StyleSheet, View} from 'react-native'
import {KXLoader} from '@/components/loader/KXLoader'
import {RecentlyViewedProductCarousel} from '@/components/organisms/productCarousel/RecentlyViewedProductCarousel'
import {PlpNoItems} from '@/components/organisms/searchBar/PlpNoItems'
import {ServiceError} from '@/components/toasts/ServiceError'
import {Core, readColor} from '@/components/tokens/colors'
import {HD} from '@/components/tokens/scaling'
import {isKXApp} from '@/config/brand'

type NoResultsProps = {
  term: string
  isProducts: boolean
  isWaiting: boolean
  /** `statusCode` is undefined if there was no response. */
  failure?: {statusCode?: number}
}

/** The server's status for a term that it can't search for. */
const UNUSABLE_TERM = 400

/** Shown instead of results: while they load, if there are none, or if the search has failed. */
export function NoResults({term, isProducts, isWaiting, failure}: NoResultsProps) {
  if (isWaiting) return <KXLoader style={styles.loader} />
  // A blank term is never sent.
  const isError = failure && failure.statusCode !== UNUSABLE_TERM && term.trim() !== ''
  return (
    <View style={styles.page} testID="viewLayout">
      {isError ? (
        <View style={styles.error}>
          <ServiceError forScreen="SearchPLP" statusCode={failure.statusCode} />
        </View>
      ) : (
        <PlpNoItems isProducts={isProducts} searchKeyword={term} />
      )}
      {isKXApp() && <RecentlyViewedProductCarousel />}
    </View>
  )
}

const styles = StyleSheet.create({
  loader: {alignItems: 'center', paddingVertical: HD(50)},
  page: {borderTopWidth: 1, borderTopColor: readColor(Core.Neutral.n20)},
  error: {flexDirection: 'row'},
})

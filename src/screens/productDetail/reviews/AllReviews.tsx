/*
 * Renders the review listing from state that it doesn't own. Query, reviews and total come from
 * the listing object of the parent, and changes go back through its setFilter and showPage.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {RowBoundary} from '@/components/layout/RowBoundary'
import {getListKeys} from '@/components/lists/listKeys'
import {KXLoader} from '@/components/loader/KXLoader'
import {HD, WD} from '@/components/tokens/scaling'
import type {ReviewRecord} from '@/types/product'
import {BottomPaginationContainer} from './BottomPaginationContainer'
import {ProductReview} from './ProductReview'
import {ProductReviewFilter} from './ProductReviewFilter'
import {PAYLOAD_CONSTANT_VALUE} from './reviewChoices'
import type {ReviewListingState} from './useReviewListing'

type AllReviewsProps = {productId: string; listing: ReviewListingState; onPageTurn: () => void}

/** Search and filter, one page of reviews, and the pager. */
export function AllReviews({productId, listing, onPageTurn}: AllReviewsProps) {
  const {query, reviews, total, isLoading, isFiltered, setFilter, showPage} = listing
  const {height} = useWindowDimensions()
  // onPageTurn runs after showPage and only for the pager's buttons. A changed filter calls
  // setFilter alone, so the parent isn't told of a page turn then.
  const turnTo = (page: number) => {
    showPage(page)
    onPageTurn()
  }

  // The loader doesn't replace the list: whatever reviews holds is still drawn below it. The pager
  // needs more reviews than fit on one page, so a total of exactly SIZE shows none.
  return (
    <>
      <ProductReviewFilter
        filter={query}
        onChange={setFilter}
        currentPageNumber={query.page}
        reviewsCount={total}
      />
      {/* Keeps a minimum height while loading, otherwise the search field would jump at every keystroke. */}
      <View style={(isLoading || isFiltered) && {minHeight: height / 2}}>
        {isLoading && <KXLoader style={styles.loader} testID="Reviews:Loader" />}
        <ProductReviewList reviews={reviews} productID={productId} />
        {total > PAYLOAD_CONSTANT_VALUE.SIZE && (
          <BottomPaginationContainer
            currentPageNumber={query.page}
            totalReviewResult={total}
            previousPage={() => turnTo(query.page - 1)}
            nextPage={() => turnTo(query.page + 1)}
          />
        )}
      </View>
    </>
  )
}

function ProductReviewList({reviews, productID}: {reviews: ReviewRecord[]; productID: string}) {
  // An empty list renders nothing, so its margin takes up no space.
  if (reviews.length === 0) return null
  // The keys are worked out for the whole array and picked by index, so both must keep the same
  // order.
  const keys = getListKeys(reviews)
  return (
    <View style={styles.list}>
      {reviews.map((review, index) => (
        <RowBoundary key={keys[index]} item={review}>
          <ProductReview review={review} productID={productID} />
        </RowBoundary>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  loader: {height: HD(120), alignItems: 'center', justifyContent: 'center'},
  list: {marginBottom: HD(20), paddingHorizontal: WD(20)},
})

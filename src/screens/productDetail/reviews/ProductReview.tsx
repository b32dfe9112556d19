/*
 * Renders one review with its scores, photos, voting row and responses. Nearly everything comes
 * from the review record, and parts such as photos, scores or the syndication source drop out when
 * their data is missing. The exception is the submit flag, which is read from the Redux store.
 * Votes are left to ReviewFeedback, which gets the review together with the product's ID.
 */
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {getListKeys} from '@/components/lists/listKeys'
import {KXLoader} from '@/components/loader/KXLoader'
import {ProductImage} from '@/components/organisms/productInfo/ProductImage'
import {StarRatingDisplay} from '@/components/organisms/productInfo/StarRatingDisplay'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {useAppSelector} from '@/slices/hooks'
import type {ReviewRecord} from '@/types/product'
import {SOURCE_CLIENT} from '@/utils/constants/reviews'
import {CustomProgressBar} from './CustomProgressBar'
import {ReviewFeedback} from './ReviewFeedback'
import {getRelativeTime} from './reviewTexts'

type ProductReviewProps = {review: ReviewRecord; productID: string}

export function ProductReview({review, productID}: ProductReviewProps) {
  // The flag is shared by the whole store and not tied to a review's ID here, so while it is true,
  // each mounted review shows a loader at its end.
  const isSubmitLoading = useAppSelector(state => state.reviewRatingReducer.isSubmitLoading)
  const {recommended, photos, syndicationSource, clientResponses} = review
  // Icon and text both depend on recommended, so they agree. A missing value counts as not
  // recommended.
  const Verdict = recommended ? Glyphs.RecommendCheckIcon : Glyphs.ClearIcon
  // Photos are keyed by the URL that is also displayed. The empty array stands in for missing
  // photos, as getListKeys is called on every render.
  const photoKeys = getListKeys(photos ?? [], photo => photo.images?.NORMAL)
  // Responses are keyed by their date. As with the photos, the keys are looked up by index below,
  // so both must follow the same order.
  const responseKeys = getListKeys(clientResponses ?? [], response => response.responseDate)

  // The star row is one accessible element that speaks the number, with 0 for a missing rating.
  // The photos use a ternary instead of && because an empty array would otherwise leave a bare 0,
  // which React Native doesn't accept outside a Text. Only reviews whose sourceClient equals
  // SOURCE_CLIENT get the voting row.
  return (
    <View style={styles.review} testID={`ProductReview:${review.id}`}>
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel={`${getLocalizedString('rating.rating')} ${review.rating ?? 0}`}
      >
        <StarRatingDisplay rating={review.rating} />
      </View>
      <Text style={KXStyle.preset07_bold}>{review.title}</Text>
      <View style={styles.byline}>
        <Text style={KXStyle.preset08_bold}>{review.userNickname}</Text>
        <Text style={styles.date}>{getRelativeTime(review.submissionTime)}</Text>
      </View>
      <Text style={KXStyle.preset08}>{review.reviewText}</Text>
      <View style={styles.line}>
        <Verdict size={16} color={readColor(Core.Neutral.n90)} />
        <Text style={styles.lineText}>
          {getLocalizedString(recommended ? 'productReview.yesRecommended' : 'productReview.noRecommended')}
        </Text>
      </View>
      <Score name="quality" score={review.quality} />
      <Score name="value" score={review.value} />
      {photos?.length ? (
        <View style={styles.photos}>
          {photos.map((photo, index) => (
            <ProductImage
              key={photoKeys[index]}
              imageURL={photo.images?.NORMAL}
              resizeMode="cover"
              styles={styles.photo}
            />
          ))}
        </View>
      ) : null}
      {review.sourceClient === SOURCE_CLIENT && <ReviewFeedback review={review} productID={productID} />}
      {syndicationSource && (
        <View style={styles.line}>
          <ProductImage imageURL={syndicationSource.logoImageUrl} styles={styles.logo} />
          <Text style={styles.lineText}>
            {`${getLocalizedString('productReview.originallyPosted')}${syndicationSource.sourceName ?? ''}`}
          </Text>
        </View>
      )}
      {clientResponses?.map((response, index) => (
        <ClientResponse key={responseKeys[index]} {...response} />
      ))}
      {isSubmitLoading && <KXLoader />}
    </View>
  )
}

/**
 * Scores are out of 5, while the bar expects 0 to 1: a score of 4 gives 0.8 and fills 80%. The
 * aria values keep the undivided score, to match their range of 0 to 5.
 */
function Score({name, score}: {name: 'quality' | 'value'; score?: number}) {
  // A score of 0 is treated like a missing one: the row is left out instead of showing an empty
  // bar.
  if (!score) return null
  // name is part of the localization keys here and below: "quality" needs both
  // qualityProgressAccessibilityLabel and productReview.quality.
  const label = getLocalizedString(`productReviewAccessibility.${name}ProgressAccessibilityLabel`)
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={label}
      aria-valuemin={0}
      aria-valuemax={5}
      aria-valuenow={score}
      style={styles.line}
    >
      <Text style={styles.scoreName}>{getLocalizedString(`productReview.${name}`)}</Text>
      <CustomProgressBar progress={score / 5} width={WD(221)} />
      <Text style={KXStyle.preset08}>{score}</Text>
    </View>
  )
}

/**
 * Receives the fields of one response as its props, hence the element type of clientResponses. A
 * missing client name leaves just the introductory text, not the word "undefined".
 */
const ClientResponse = (response: NonNullable<ReviewRecord['clientResponses']>[number]) => (
  <View style={styles.response}>
    <View style={styles.byline}>
      <Text style={styles.lineText}>
        {`${getLocalizedString('productReview.responseFrom')}${response.sourceClientName ?? ''}`}
      </Text>
      <Text style={styles.date}>{getRelativeTime(response.responseDate)}</Text>
    </View>
    <Text style={KXStyle.preset08_bold}>{response.department}</Text>
    <Text style={KXStyle.preset08}>{response.responseText}</Text>
  </View>
)

/**
 * lineText may shrink, so long text wraps inside its row. scoreName may not, and its minimum width
 * lets both score bars start at the same place as long as the names fit into it.
 */
const styles = StyleSheet.create({
  review: {
    gap: HD(8),
    paddingVertical: HD(16),
    borderTopWidth: 1,
    borderTopColor: readColor(Core.Neutral.n20),
  },
  byline: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: WD(8)},
  date: {...KXStyle.preset09, color: readColor(Core.Neutral.n70)},
  line: {flexDirection: 'row', alignItems: 'center', gap: WD(8)},
  lineText: {...KXStyle.preset08, flexShrink: 1},
  scoreName: {...KXStyle.preset08, flexShrink: 0, minWidth: WD(52)},
  photos: {flexDirection: 'row', flexWrap: 'wrap', gap: WD(8)},
  photo: {width: WD(74), height: HD(74), borderRadius: WD(8), overflow: 'hidden'},
  logo: {width: WD(40), height: HD(40)},
  response: {gap: HD(4), padding: WD(12), borderRadius: WD(8), backgroundColor: readColor(Core.Neutral.n15)},
})

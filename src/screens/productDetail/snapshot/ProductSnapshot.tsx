/*
 * Lays out the top of the product page from a single record: pictures, badges, title with rating,
 * description, price and the ways to get the product. The child views receive the record
 * unchanged. What is decided here is the brand's price view and heart button, and how the title
 * row adapts to the window and the text size. The favorites hook supplies the success banner, and
 * for the other brand the heart and the alerts too.
 */
import {useEffect, useEffectEvent} from 'react'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import KXCarousel from '@/components/carousel/KXCarousel'
import {ViewDivider} from '@/components/layout/ViewDivider'
import {ProductImage} from '@/components/organisms/productInfo/ProductImage'
import {ProductDescription, ProductTitle} from '@/components/organisms/productInfo/productTexts'
import {Rating} from '@/components/organisms/productInfo/Rating'
import {SuccessBanner} from '@/components/organisms/SuccessBanner'
import {KXSaveFavoriteButton} from '@/components/organisms/saveFavorite/KXSaveFavoriteButton'
import {useFavorites} from '@/components/organisms/saveFavorite/useFavorites'
import {Text} from '@/components/text/Text'
import {useTextGrowth} from '@/components/text/textGrowth'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV, isKXApp} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import type {ProductDetailRecord} from '@/types/product'
import {favoriteEventPageName} from '@/utils/analyticsNames'
import type {CounterState} from '../addToCart/useAddToCart'
import {pageStyles} from '../pageStyles'
import {BopisFulfilmentContainer} from '../pickup/BopisFulfilmentContainer'
import {reportProductView} from '../productEvents'
import {BadgeRow} from './BadgeRow'
import {KXPriceView, ZVPriceView} from './priceViews'

export const PdpImageCarouselTestId = 'Pdp:ImageCarousel'
export const PdpTitleAndDescriptionTestId = 'Pdp:TitleAndDescription'
export const PdpTitleAndRatingTestId = 'Pdp:TitleAndRatingView'

type ProductSnapshotProps = {
  data: ProductDetailRecord
  /**
   * Owned by the caller. Nothing here reads or changes it; it is only handed on to the fulfilment
   * part.
   */
  counter: CounterState
  onScrollToSection: (index: number) => void
}

/** The top of the page: pictures, name, price, and how to get the product. */
export function ProductSnapshot({data, counter, onScrollToSection}: ProductSnapshotProps) {
  // Called for both brands, because a hook can't be conditional. The banner flag is used by both,
  // but the heart from renderFavoriteCTA only where isKXApp() is false, and the two alerts only
  // where isAppZV() is true.
  const {listCreatedSuccessfull, renderFavoriteCTA, renderLoginAlert, renderMaxFavoriteAlert} = useFavorites()
  // The width in relation to the text size.
  const room = useWindowDimensions().width / useTextGrowth()
  // On small phones and with large text, two lines beside the rating would cut most names.
  const titleLines = room <= 360 ? 3 : 2
  // Reads the record at the time of the call, without making it a dependency of the effect.
  const onShown = useEffectEvent(() => reportProductView(data))
  // The empty list reports the view once per mount. A record reloaded by pull to refresh isn't
  // reported again here.
  useEffect(() => onShown(), [])

  return (
    <View>
      {listCreatedSuccessfull && <SuccessBanner title={getLocalizedString('shoppingList.yourListCreated')} />}
      <Pictures data={data} />
      {isKXApp() && (
        <View style={[styles.heart, listCreatedSuccessfull && styles.heartBelowBanner]}>
          <KXSaveFavoriteButton productData={data} pageName={favoriteEventPageName.PDP} />
        </View>
      )}
      <View style={styles.details} testID={PdpTitleAndDescriptionTestId}>
        <BadgeRow data={data} />
        <View style={[styles.titleRow, room < 300 && styles.ratingBelow]} testID={PdpTitleAndRatingTestId}>
          <ProductTitle data={data} numberOfLines={titleLines} />
          <Rating data={data} onScrollToSection={onScrollToSection} />
        </View>
        <ProductDescription data={data} />
        {isKXApp() ? (
          <KXPriceView data={data} />
        ) : (
          <ZVPriceView data={data} heart={renderFavoriteCTA(data)} />
        )}
        <Text style={styles.disclaimer}>{getLocalizedString('productDetail.disclaimer')}</Text>
      </View>
      <ViewDivider style={pageStyles.band} />
      {isAppZV() && renderLoginAlert()}
      {isAppZV() && renderMaxFavoriteAlert()}
      <BopisFulfilmentContainer data={data} counter={counter} />
      <ViewDivider style={pageStyles.band} />
    </View>
  )
}

/** Without pictures the tinted area stays, because the heart button is placed over it. */
function Pictures({data: {images, name}}: {data: ProductDetailRecord}) {
  // Follows the window, so that a tile stays as wide as the screen after a rotation.
  const {width} = useWindowDimensions()
  // A missing and an empty list are treated alike: the carousel gets one empty object and so still
  // has a page, with no url and the product's name as its label. An empty titleText falls back to
  // the name as well.
  return (
    <View style={styles.pictures} testID={PdpImageCarouselTestId}>
      <KXCarousel
        data={images?.length ? images : [{}]}
        tileWidth={width}
        showPageIndicator
        renderContent={({url, titleText}) => (
          <View
            accessible
            accessibilityRole="image"
            accessibilityLabel={titleText || name}
            style={styles.page}
          >
            <ProductImage imageURL={url} styles={pageStyles.fill} />
          </View>
        )}
      />
    </View>
  )
}

/**
 * The heart is positioned from the top of the outer view, so the banner doesn't push it down as it
 * does the pictures. heartBelowBanner therefore replaces the top of 20 with 42 and has to come
 * after heart in the style array. ratingBelow applies under a room of 300: a window 375 wide gives
 * 300 at a text growth of 1.25 and keeps the row, but 250 at 1.5, which stacks title and rating.
 */
const styles = StyleSheet.create({
  pictures: {paddingTop: HD(12)},
  page: {height: HD(240), paddingHorizontal: WD(20)},
  heart: {position: 'absolute', top: HD(20), right: WD(20)},
  heartBelowBanner: {top: HD(42)},
  details: {gap: HD(8), paddingTop: HD(12), paddingBottom: HD(16), paddingHorizontal: WD(20)},
  titleRow: {flexDirection: 'row', alignItems: 'center'},
  // On a small phone with large text, long words would break beside the rating.
  ratingBelow: {flexDirection: 'column', alignItems: 'flex-start', gap: HD(8)},
  disclaimer: {...KXStyle.preset09, color: readColor(Core.Neutral.n70)},
})

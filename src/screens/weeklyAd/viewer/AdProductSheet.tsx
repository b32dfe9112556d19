/*
 * Shows the card of one product in a bottom sheet that is open as long as `product` is set. The
 * caller owns that state, so closing means calling `onClose` and waiting for the product to be
 * cleared. One brand gets the plain product row, the others a card whose press is resolved here to
 * an app link or the product page.
 */
import {StyleSheet} from 'react-native'
import {BottomSheet} from '@/components/sheet/BottomSheet'
import {HD} from '@/components/tokens/scaling'
import {isAppZV} from '@/config/brand'
import {getWebBaseUrl} from '@/config/configuration'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import type {AdProductRecord} from '@/types/weeklyAd'
import {appSchema} from '@/utils/appLinks'
import {navigateToPage} from '@/utils/linkRouter'
import RouteNames from '@/utils/routeNames'
import {AdsBooksProductComponent} from '../AdsBooksProductComponent'
import {FullViewProductComponent} from './FullViewProductComponent'

/** The tapped product's card. It stays open for a product that has no page. */
export function AdProductSheet({product, onClose}: {product?: AdProductRecord; onClose: () => void}) {
  const navigation = useNavigation()

  // A link to the brand's own web site takes precedence over the product ID. Both branches close
  // the sheet before they navigate, so it doesn't stay open over the new screen. With neither
  // target, nothing happens.
  const onModalProductClick = ({appCTAUrl, productId, categories}: AdProductRecord) => {
    const webSite = getWebBaseUrl()
    // A link that is missing or leads elsewhere fails this check and falls through to the product
    // ID.
    if (appCTAUrl?.includes(webSite)) {
      onClose()
      navigateToPage(appCTAUrl.replace(`${webSite}/`, appSchema), {source: navigation})
    } else if (productId) {
      onClose()
      // Only the first category is passed on, and it is undefined if the product has none.
      navigation.navigate(RouteNames.productDetail, {productId, category: categories?.[0]})
    }
  }

  return (
    <BottomSheet
      testID="FullAdViewComponent:Modal"
      visible={product !== undefined}
      onClose={onClose}
      accessibilityLabel={product?.name}
      closeLabel={getLocalizedString('accessibilityLabel.closeButton')}
      backdropOpacity={0.5}
      contentStyle={styles.content}
      showCloseButton
    >
      {product &&
        (isAppZV() ? (
          <AdsBooksProductComponent product={product} />
        ) : (
          <FullViewProductComponent
            product={product}
            onModalProductClick={onModalProductClick}
            onPressViewCoupons={onClose}
          />
        ))}
    </BottomSheet>
  )
}

const styles = StyleSheet.create({content: {paddingBottom: HD(24)}})

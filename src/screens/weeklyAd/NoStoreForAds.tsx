import {Icons} from '@/assets/icons/Icons'
import {EmptyPage} from '@/components/layout/EmptyPage'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'

const hint = [
  getLocalizedString('noStoreSelectedBannerHomeScreen.linkText'),
  getLocalizedString('noStoreSelectedBannerHomeScreen.forText'),
].join(' ')

/** Shown instead of the publications. The banner above has the link, and in Kovex also the hint. */
export const NoStoreForAds = () => (
  <EmptyPage
    drawing={isAppZV() ? <Icons.LocationIconZV /> : <Icons.LocationIcon />}
    title={getLocalizedString('noStoreSelectedBannerHomeScreen.title')}
    description={isAppZV() ? hint : undefined}
  />
)

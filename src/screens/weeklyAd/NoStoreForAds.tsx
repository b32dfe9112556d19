import {Icons} from '@/assets/icons/Icons'
import {EmptyPage} from '@/components/layout/EmptyPage'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'

const hint = [
  getLocalizedString('noStoreSelectedBannerHomeScreen.linkText'),
  getLocalizedString('noStoreSelectedBannerHomeScreen.forText'),
].join(' ')

/** Stands in place of the publications. The banner above holds the link, and Kovex's the hint too. */
export const NoStoreForAds = () => (
  <EmptyPage
    drawing={isAppZV() ? <Icons.LocationIconZV /> : <Icons.LocationIcon />}
    title={getLocalizedString('noStoreSelectedBannerHomeScreen.title')}
    description={isAppZV() ? hint : undefined}
  />
)

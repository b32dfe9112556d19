import {adDocument} from './adDocument'
import {adPicture} from './adPage'
import {drawBanner} from './banners'
import {
  brandPicture,
  categoryPicture,
  couponPicture,
  iconPicture,
  logo,
  occasionPicture,
  productPicture,
  scenePicture,
  storyPicture,
} from './scenes'

const kinds: Record<string, (id: string) => string | undefined> = {
  products: productPicture,
  categories: categoryPicture,
  coupons: couponPicture,
  banners: drawBanner,
  brands: brandPicture,
  icons: iconPicture,
  logos: logo,
  occasions: occasionPicture,
  scenes: scenePicture,
  stories: storyPicture,
  'weekly-ad': adPicture,
  'weekly-ad.pdf': adDocument,
}

/**
 * The file "KIND/ID.svg" below /pictures, or the weekly ad's "weekly-ad/ID.pdf"; undefined for one that there
 * isn't. All signs of the text take one byte.
 */
export const drawPicture = (kind: string, id: string): string | undefined => {
  try {
    return Object.hasOwn(kinds, kind) ? kinds[kind](id) : undefined
  } catch {
    return undefined
  }
}

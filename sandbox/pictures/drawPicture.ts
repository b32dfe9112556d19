/*
 * Splits a file name into an id, a chain marker and an ending, then lets the table `kinds` choose
 * the function that draws it. PDF names take a separate way.
 */
import {type Chain, chains} from '../chains'
import {adDocument} from './adDocument'
import {adPicture} from './adPage'
import {drawBanner} from './banners'
import {brandPicture, categoryPicture, couponPicture, productPicture} from './goodsPictures'
import {iconPicture, logo, occasionPicture, scenePicture, storyPicture} from './scenes'

const kinds: Record<string, (id: string, chain: Chain) => string | undefined> = {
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
}

/** The picture at /pictures/KIND/FILE, or the PDF of an ad. Undefined if there is none. */
export const drawPicture = (kind: string, file: string): string | undefined => {
  // The lazy id leaves '.zv' to its own group: 'a.zv.svg' gives 'a', '.zv' and 'svg'. Without a
  // match, all parts are undefined.
  const [, id, zolvane, ending] = /^(.+?)(\.zv)?\.(svg|pdf)$/.exec(file) ?? []
  const chain = zolvane ? chains.ZV : chains.KX
  if (ending === 'pdf') return kind === 'weekly-ad' ? adDocument(id, chain) : undefined
  // `hasOwn` keeps inherited names such as 'constructor' from passing as kinds.
  return id && Object.hasOwn(kinds, kind) ? kinds[kind](id, chain) : undefined
}

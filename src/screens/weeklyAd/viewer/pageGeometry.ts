import type {AdPageRecord, AdProductRecord} from '@/types/weeklyAd'

export type PageFrame = {index: number; offset: number; length: number}

/** The proportions of a letter sheet, for pages without a size. */
const usualProportion = 11 / 8.5

/** The position and height of each page in the list at this width. */
export const layOutPages = (pages: AdPageRecord[], shownWidth: number) => {
  let totalHeight = 0
  const frames = pages.map(({width, height}, index): PageFrame => {
    const length = (width && height ? height / width : usualProportion) * shownWidth
    const offset = totalHeight
    totalHeight += length
    return {index, offset, length}
  })
  return {frames, totalHeight}
}

/** A product's area on the displayed page; undefined if a size is missing. */
export const getScaledDimensions = (page: AdPageRecord, product: AdProductRecord, shownWidth: number) => {
  if (!page.width || !page.height || !product.width || !product.height) return undefined
  const ratio = page.width / shownWidth
  return {
    left: Math.round(((product.left ?? 0) - (page.left ?? 0)) / ratio),
    top: Math.round(((product.top ?? 0) - (page.top ?? 0)) / ratio),
    width: Math.round(product.width / ratio),
    height: Math.round(product.height / ratio),
  }
}

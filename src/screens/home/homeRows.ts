import {isAppZV} from '@/config/brand'
import type {ContentBannerItem, HomeContentBlock} from '@/types/content'
import {HomeBlockType} from '@/types/homeBlocks'
import {readBlocks} from './feed/blockFields'

const {DEFAULT_COMPONENT, SEARCH_COMPONENT, STORE_COMPONENT, MENU_BANNER} = HomeBlockType

export const getHeadRows = (): HomeContentBlock[] =>
  [
    DEFAULT_COMPONENT,
    SEARCH_COMPONENT,
    ...(isAppZV()
      ? [HomeBlockType.HOME_TITLE_COMPONENT]
      : [HomeBlockType.ANNOUNCEMENT_BANNER, HomeBlockType.HEADER_COMPONENT]),
  ].map(type => ({type}))

/** Moves only the first row of the type. */
const moveItemToIndex = (type: string, index: number, rows: HomeContentBlock[]) => {
  const moved = rows.find(row => row.type === type)
  if (!moved) return rows
  const others = rows.filter(row => row !== moved)
  return [...others.slice(0, index), moved, ...others.slice(index)]
}

/** An unreadable document returns the same rows as a failed request: the head rows and the store. */
export const getHomeRows = (document?: unknown) => {
  const rows = [...getHeadRows(), {type: STORE_COMPONENT}, ...readBlocks(document)]
  return moveItemToIndex(MENU_BANNER, 2, moveItemToIndex(STORE_COMPONENT, 3, rows))
}

const altTextOf = (block: HomeContentBlock) => (block.homeBanner as ContentBannerItem | undefined)?.appAltText

const trendingPlacements = [HomeBlockType.HOMEPAGE_SECOND_CAROUSAL, HomeBlockType.HOMEPAGE_THIRD_CAROUSAL]

/** Banners with the same alternative text share a placement. */
export const getTrendingCategoriesBannerPlacement = (block: HomeContentBlock, rows: HomeContentBlock[]) => {
  const position = rows
    .filter(({type}) => type === HomeBlockType.TRENDING_CATEGORIES_COMPONENT)
    .findIndex(row => altTextOf(row) === altTextOf(block))
  return trendingPlacements[position] ?? HomeBlockType.HOMEPAGE_FOURTH_CAROUSAL
}

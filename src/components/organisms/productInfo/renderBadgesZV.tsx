import {Fragment} from 'react'
import {Icons} from '@/assets/icons/Icons'
import {Clearance, getBadgeText, isBadgeWord, Sale, SameStyleBadge} from './badges'

/** The icon of the three Zolvane badges that have one. */
export const badgeDrawing = (word: string) => {
  if (isBadgeWord(word, 'closeoutKey')) return <Icons.CloseOut />
  if (isBadgeWord(word, 'smallerQuantitiesKey')) return <Icons.SmallerQuantities />
  if (isBadgeWord(word, 'new')) return <Icons.New width={60} height={24} />
}

const badgePill = (word: string) => {
  if (isBadgeWord(word, 'sale')) return <Sale />
  return isBadgeWord(word, 'clearance') ? <Clearance /> : SameStyleBadge(word)
}

/** Renders Zolvane's badge for a word, with the word as its key: `badge.map(renderBadgesZV)`. */
export const renderBadgesZV = (word: string) => (
  <Fragment key={word}>{badgeDrawing(word) ?? badgePill(word)}</Fragment>
)

/** False for a word whose badge would be an empty white pill. */
export const hasBadgeZV = (word: string) =>
  Boolean(badgeDrawing(word) || getBadgeText(word)) ||
  isBadgeWord(word, 'sale') ||
  isBadgeWord(word, 'clearance')

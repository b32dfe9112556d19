/*
 * Uses the singular for exactly 1 and the plural otherwise, 0 included. The localized word must
 * bring its own leading space.
 */
import {getLocalizedString} from '@/localization/localization'

export const itemCountText = (count: number) =>
  `${count}${getLocalizedString(count === 1 ? 'myFavorites.item' : 'myFavorites.items')}`

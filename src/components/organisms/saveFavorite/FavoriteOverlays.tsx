import {isKXApp} from '@/config/brand'
import {KXFavoriteAddedBottomSheet} from './KXFavoriteAddedBottomSheet'
import {ListManipulationOverlay} from './ListManipulationOverlay'

/** Must be the last child of every screen with Kovex's hearts. */
export function FavoriteOverlays() {
  if (!isKXApp()) return null
  return (
    <>
      <KXFavoriteAddedBottomSheet />
      <ListManipulationOverlay />
    </>
  )
}

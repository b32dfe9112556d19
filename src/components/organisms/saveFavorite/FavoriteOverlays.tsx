import {isKXApp} from '@/config/brand'
import {KXFavoriteAddedBottomSheet} from './KXFavoriteAddedBottomSheet'
import {ListManipulationOverlay} from './ListManipulationOverlay'

/** The last child of every screen that shows Kovex's hearts. */
export function FavoriteOverlays() {
  if (!isKXApp()) return null
  return (
    <>
      <KXFavoriteAddedBottomSheet />
      <ListManipulationOverlay />
    </>
  )
}

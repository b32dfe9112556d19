/*
 * Connects `ListDrawer` to the store: a flag there opens it, and closing clears the flag.
 */
import {useIsFocused} from '@/hooks/useFocus'
import {showManipulationDrawerAction} from '@/slices/favorite'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import {favoriteProductSelector} from '@/slices/selectors'
import {ListDrawer, type ListDrawerProps} from './ListDrawer'

/** The list drawer that `showManipulationDrawerAction` opens. Only visible on the focused screen. */
export function ListManipulationOverlay(props: Omit<ListDrawerProps, 'isOpen' | 'close'>) {
  const dispatch = useAppDispatch()
  // The flag is shared by all mounted screens, so without this check each of them with an overlay
  // would open its own drawer.
  const isFocused = useIsFocused()
  const isAsked = useAppSelector(state => favoriteProductSelector(state).showListManipulationDrawer)
  return (
    <ListDrawer
      {...props}
      isOpen={isAsked && isFocused}
      close={() => dispatch(showManipulationDrawerAction(false))}
    />
  )
}

import {ListDrawer, type ListDrawerProps} from './ListDrawer'

type ManageOverlayProps = Omit<ListDrawerProps, 'isOpen' | 'close' | 'handleKeyBoardHeight'> & {
  openManipulationDrawer: boolean
  closeManipulationDrawer: () => void
}

/** The list drawer for a parent that opens and closes it itself. */
export function ListManipulationManageOverlay({
  openManipulationDrawer,
  closeManipulationDrawer,
  ...props
}: ManageOverlayProps) {
  return <ListDrawer {...props} isOpen={openManipulationDrawer} close={closeManipulationDrawer} />
}

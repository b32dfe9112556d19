import {ListDrawer, type ListDrawerProps} from './ListDrawer'

type ManageOverlayProps = Omit<ListDrawerProps, 'isOpen' | 'close' | 'handleKeyBoardHeight'> & {
  openManipulationDrawer: boolean
  closeManipulationDrawer: () => void
}

/** The list drawer whose host opens and closes it. */
export function ListManipulationManageOverlay({
  openManipulationDrawer,
  closeManipulationDrawer,
  ...props
}: ManageOverlayProps) {
  return <ListDrawer {...props} isOpen={openManipulationDrawer} close={closeManipulationDrawer} />
}

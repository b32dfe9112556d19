import {Fragment, type ReactNode, use, useEffect, useState} from 'react'
import {LeavingContext} from '@/hooks/useIsLeaving'
import {createModalQueue, ModalGround} from './modalQueue'

/**
 * Around a sheet that its parent renders only while it is open: keeps it mounted until it has slid out. The sheet is
 * remounted each time it opens. Its hooks must check `useIsLeaving` before they act, as `useRequest` does.
 */
export function SheetSlot({children}: {children: ReactNode}) {
  const ground = use(ModalGround)
  const [slot] = useState(createModalQueue)
  const [lastShown, setLastShown] = useState<ReactNode>()
  const [opening, setOpening] = useState({isOpen: false, count: 0})
  const isOpen = Boolean(children)
  if (isOpen && lastShown !== children) setLastShown(children)
  if (isOpen !== opening.isOpen) setOpening({isOpen, count: opening.count + Number(isOpen)})

  useEffect(() => (isOpen ? undefined : slot.whenEmpty(() => setLastShown(undefined))), [isOpen, slot])

  return (
    <LeavingContext value={!isOpen}>
      <ModalGround value={{...ground, slot, isClosing: ground.isClosing || !isOpen}}>
        <Fragment key={opening.count}>{isOpen ? children : lastShown}</Fragment>
      </ModalGround>
    </LeavingContext>
  )
}

import {createContext, use} from 'react'

export const LeavingContext = createContext(false)

/** True for the content of a closed `SheetSlot` that still slides out. It must not act on anything any more. */
export const useIsLeaving = () => use(LeavingContext)

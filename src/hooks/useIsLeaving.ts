import {createContext, use} from 'react'

export const LeavingContext = createContext(false)

/** True once the caller's owner has closed it, while it still slides out: it acts on nothing any more. */
export const useIsLeaving = () => use(LeavingContext)

import {type ReactNode, useDeferredValue} from 'react'

/** The part of a page below the first screenful. It renders afterwards, at low priority, so that touches go first. */
export const BelowTheFold = ({children}: {children: ReactNode}) =>
  useDeferredValue(true, false) ? children : null

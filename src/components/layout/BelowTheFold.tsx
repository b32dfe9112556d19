import {type ReactNode, useDeferredValue} from 'react'

/** The part of a page that the first screenful doesn't show: it is rendered afterwards, and gives way to touches. */
export const BelowTheFold = ({children}: {children: ReactNode}) =>
  useDeferredValue(true, false) ? children : null

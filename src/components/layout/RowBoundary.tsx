import type {ReactNode} from 'react'
import {ErrorBoundary} from './ErrorBoundary'

type RowBoundaryProps = {
  /** The row's record. A recycled list reuses the row for another record, which must then be rendered again. */
  item: unknown
  children: ReactNode
}

/** Leaves out a row that throws while rendering and reports it, so that the rest of the list still renders. */
export const RowBoundary = ({item, children}: RowBoundaryProps) => (
  <ErrorBoundary name="row" resetKey={item}>
    {children}
  </ErrorBoundary>
)

import type {ReactNode} from 'react'
import {ErrorBoundary} from './ErrorBoundary'

type RowBoundaryProps = {
  /** The row's record: a recycled list hands the same row another one, which deserves its own try. */
  item: unknown
  children: ReactNode
}

/** A row of a feed that throws is left out and reported; the rest of the feed stays. */
export const RowBoundary = ({item, children}: RowBoundaryProps) => (
  <ErrorBoundary name="row" resetKey={item}>
    {children}
  </ErrorBoundary>
)

import type {ReactNode} from 'react'
import {Suspense} from 'react'
import {ErrorBoundary} from '@/components/layout/ErrorBoundary'
/** For a sheet whose code loads lazily: the page neither waits for it nor fails with it. */
export const Later = ({children}: {children: ReactNode}) => (
  <ErrorBoundary name="sheet">
    <Suspense>{children}</Suspense>
  </ErrorBoundary>
)

import type {ReactNode} from 'react'
import {type RefreshControlProps as SystemProps, RefreshControl as SystemRefreshControl} from 'react-native'

export type RefreshControlProps = SystemProps & {
  /** Shown at the list's top while it refreshes, where the system's own spinner is hidden (iOS, browser). */
  indicator?: ReactNode
}

/** For the `refreshControl` of a list. Android's scroll view comes in as its child. */
export const RefreshControl = ({indicator, children, ...props}: RefreshControlProps) => (
  <SystemRefreshControl {...props}>
    {children ?? (props.refreshing ? indicator : undefined)}
  </SystemRefreshControl>
)

import type {ReactNode} from 'react'
import {
  StyleSheet,
  type RefreshControlProps as SystemProps,
  RefreshControl as SystemRefreshControl,
  View,
} from 'react-native'

export type RefreshControlProps = SystemProps & {
  /** Shown at the list's top while it refreshes, where the system's own spinner is hidden (iOS, browser). */
  indicator?: ReactNode
}

/** For the `refreshControl` of a list. Android's scroll view comes in as its child. */
export const RefreshControl = ({indicator, children, ...props}: RefreshControlProps) => {
  if (children) return <SystemRefreshControl {...props}>{children}</SystemRefreshControl>
  return (
    <>
      <SystemRefreshControl {...props} />
      {/* iOS hides all that lies in the control. The place beside it has no height, as the scroll view measures it, and
          is always there: the scroll view takes the view that was mounted last for its content. */}
      {indicator && (
        <View collapsable={false} style={styles.top}>
          {props.refreshing && <View style={styles.indicator}>{indicator}</View>}
        </View>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  top: {position: 'absolute', top: 0, left: 0, right: 0, height: 0},
  indicator: {position: 'absolute', bottom: 0, left: 0, right: 0},
})

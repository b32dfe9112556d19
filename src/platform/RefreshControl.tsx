import type {ReactNode} from 'react'
import {
  StyleSheet,
  type RefreshControlProps as SystemProps,
  RefreshControl as SystemRefreshControl,
  View,
} from 'react-native'

export type RefreshControlProps = SystemProps & {
  /** Shown at the top of the list while it refreshes. Android ignores it and shows the native spinner. */
  indicator?: ReactNode
}

/** For the `refreshControl` prop of a list. On Android, React Native passes the scroll view in as its child. */
export const RefreshControl = ({indicator, children, ...props}: RefreshControlProps) => {
  if (children) return <SystemRefreshControl {...props}>{children}</SystemRefreshControl>
  return (
    <>
      <SystemRefreshControl {...props} />
      {/* A sibling, because iOS hides everything inside the control. Without height, because the scroll view
          measures it, and always mounted, because the scroll view uses the view mounted last as its content. */}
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

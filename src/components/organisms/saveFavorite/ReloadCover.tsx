import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {KXLoader} from '@/components/loader/KXLoader'
import {Core, readColor} from '@/components/tokens/colors'
import {inertWhen} from '@/platform/inert'

type ReloadCoverProps = {isLoading: boolean; style?: StyleProp<ViewStyle>; children: ReactNode}

/** A loader over a list that reloads after a heart or clip. The list stays mounted to keep its scroll position. */
export const ReloadCover = ({isLoading, style, children}: ReloadCoverProps) => (
  <View style={style}>
    <View aria-hidden={isLoading} {...inertWhen(isLoading)} style={style}>
      {children}
    </View>
    {isLoading && <KXLoader style={styles.cover} />}
  </View>
)

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: readColor(Core.white),
  },
})

import type {ReactNode} from 'react'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {isAppZV} from '@/config/brand'
import {HD} from '../tokens/scaling'
import {KXLoader} from './KXLoader'

type LoadingPlaceProps = {
  isLoading: boolean
  /** About the block's height, until it has been measured; without it, that of a product carousel. */
  height?: number
  testID?: string
  children: ReactNode
}

/** A loader as high as the block that it stands for, so that the page below doesn't jump. */
export function LoadingPlace({
  isLoading,
  height = HD(isAppZV() ? 294 : 362),
  testID,
  children,
}: LoadingPlaceProps) {
  const [measured, setMeasured] = useState<number>()
  if (isLoading) return <KXLoader style={[styles.loader, {height: measured ?? height}]} testID={testID} />
  return (
    <View onLayout={({nativeEvent: {layout}}) => layout.width > 0 && setMeasured(layout.height)}>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  loader: {alignItems: 'center', justifyContent: 'center', overflow: 'hidden'},
})

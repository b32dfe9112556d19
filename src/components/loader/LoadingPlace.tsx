import type {ReactNode} from 'react'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {isAppZV} from '@/config/brand'
import {HD} from '../tokens/scaling'
import {KXLoader} from './KXLoader'

type LoadingPlaceProps = {
  isLoading: boolean
  /** The estimated height until the content has been measured. Default: the height of a product carousel. */
  height?: number
  testID?: string
  children: ReactNode
}

/** Shows a loader as high as its children, so that the page below doesn't jump. */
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

import {useImperativeHandle} from 'react'
import {Pressable, View} from 'react-native'
import type {MapProps} from '../StreetMap'
import {device} from './device'

/** Renders each pin with its callout and the test id "pin <id>". Moves are recorded in `device.mapMoves`. */
export const StreetMap = ({ref, pins, ...props}: MapProps) => {
  useImperativeHandle(ref, () => ({
    animateToRegion: region => {
      device.mapMoves.push(region)
    },
  }))
  return (
    <View {...(props as object)}>
      {pins.map(({id, onPress, drawing, callout}) => (
        <Pressable key={id} testID={`pin ${id}`} onPress={onPress}>
          {drawing}
          {callout}
        </Pressable>
      ))}
    </View>
  )
}

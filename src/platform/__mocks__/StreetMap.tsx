import {useImperativeHandle} from 'react'
import {Pressable, View} from 'react-native'
import type {MapProps} from '../StreetMap'
import {device} from './device'

/** Draws each pin with its callout; its test id is "pin" and the pin's id. Moves go to `device.mapMoves`. */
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

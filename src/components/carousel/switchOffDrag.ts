import type {PanGesture} from 'react-native-gesture-handler'
import type {CarouselPanGesture} from 'react-native-reanimated-carousel'

/** Turns a carousel's own drag off: `scrollEnabled` alone counts only from the second render on. */
export const switchOffDrag = (ownDrag: CarouselPanGesture) => {
  ;(ownDrag as unknown as PanGesture).enabled(false)
}

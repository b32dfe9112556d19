import type {PanGesture} from 'react-native-gesture-handler'
import type {CarouselPanGesture} from 'react-native-reanimated-carousel'

/** Disables the carousel library's own pan gesture, because `scrollEnabled` has no effect on the first render. */
export const switchOffDrag = (ownDrag: CarouselPanGesture) => {
  ;(ownDrag as unknown as PanGesture).enabled(false)
}

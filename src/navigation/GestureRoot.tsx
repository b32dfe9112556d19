/** Gestures on phones need this view around them. The web version leaves it out, to load the gesture code later. */
export {GestureHandlerRootView as GestureRoot} from 'react-native-gesture-handler'

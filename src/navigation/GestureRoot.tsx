/** On phones gestures work only below this view. A browser needs none, and is spared the code until a screen wants it. */
export {GestureHandlerRootView as GestureRoot} from 'react-native-gesture-handler'

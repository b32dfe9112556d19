import {View} from 'react-native'
import type {MessageViewProps} from '../MessageView'

/** Keeps its props: `fireEvent(view, 'loadFinished')` ends the loading. */
export const MessageView = (props: MessageViewProps) => <View {...(props as object)} />

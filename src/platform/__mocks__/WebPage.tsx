import {View} from 'react-native'
import type {WebPageProps} from '../WebPage'

/** Keeps its properties: `fireEvent(page, 'addressChange', url)` comes to another page. */
export const WebPage = (props: WebPageProps) => <View {...(props as object)} />

import {View} from 'react-native'
import type {WebPageProps} from '../WebPage'

/** Keeps its props: `fireEvent(page, 'addressChange', url)` simulates a navigation. */
export const WebPage = (props: WebPageProps) => <View {...(props as object)} />

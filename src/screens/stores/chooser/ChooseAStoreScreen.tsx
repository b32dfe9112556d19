/*
 * Connects the route to the chooser: the hook's whole result becomes the view's props.
 */
import type {ScreenProps} from '@/types/routes'
import {ChooseAStore} from './ChooseAStore'
import {useChooseAStore} from './useChooseAStore'

export function ChooseAStoreScreen(props: ScreenProps<'KXChooseAStore'>) {
  return <ChooseAStore {...useChooseAStore(props)} />
}

/*
 * Runs the finder's hook and passes everything that it returns to the view.
 */
import type {ScreenProps} from '@/types/routes'
import {StoreFinder} from './StoreFinder'
import {useStoreFinder} from './useStoreFinder'

export function StoreFinderScreen(props: ScreenProps<'StoreFinder'>) {
  return <StoreFinder {...useStoreFinder(props)} />
}

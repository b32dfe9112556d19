/*
 * Fills the place of a list with a drawing and a title when nothing was found.
 */
import {EmptyPage} from '@/components/layout/EmptyPage'
import {NothingFoundDrawing} from '@/components/layout/NothingFoundDrawing'
import {getLocalizedString} from '@/localization/localization'

export const NoProducts = () => (
  <EmptyPage drawing={<NothingFoundDrawing />} title={getLocalizedString('plp.noProductsFound')} />
)

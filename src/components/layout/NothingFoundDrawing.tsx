// The root's error boundary renders this, so it imports only the two drawings that it needs.
import {SearchNoResult, SearchNoResultZV} from '@/assets/icons/lens'
import {isAppZV} from '@/config/brand'
import {WD} from '../tokens/scaling'

export const NothingFoundDrawing = () => {
  const Picture = isAppZV() ? SearchNoResultZV : SearchNoResult
  return <Picture width={WD(96)} height={WD(96)} />
}

import {closeUpperModals} from '@/components/sheet/modalQueue'
import {whenActive} from '@/utils/whenActive'

/** Opens a link's screen once the app is active, and closes nested sheets first. */
export const openWhenActive = (open: () => void) => whenActive(() => closeUpperModals(open))

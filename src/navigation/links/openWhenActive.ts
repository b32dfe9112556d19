import {closeUpperModals} from '@/components/sheet/modalQueue'
import {whenActive} from '@/utils/whenActive'

/** A link may arrive while the app is away, or above open sheets. */
export const openWhenActive = (open: () => void) => whenActive(() => closeUpperModals(open))

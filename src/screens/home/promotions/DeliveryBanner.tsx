import {KXInstaCart} from '@/components/organisms/contentTiles/KXInstaCart'
import {useInstaCartComponent} from '@/components/organisms/contentTiles/useInstaCartComponent'
/** Without its content the partner's banner would be an empty frame. */
export const DeliveryBanner = () => (useInstaCartComponent().data ? <KXInstaCart /> : null)

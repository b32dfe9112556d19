import {KXInstaCart} from '@/components/organisms/contentTiles/KXInstaCart'
import {useInstaCartComponent} from '@/components/organisms/contentTiles/useInstaCartComponent'
/** Hidden without content, because the partner's banner would be an empty frame. */
export const DeliveryBanner = () => (useInstaCartComponent().data ? <KXInstaCart /> : null)

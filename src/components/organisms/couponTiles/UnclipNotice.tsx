import {useState} from 'react'
import {ProfileAlert} from '@/components/banner/ProfileAlert'
import {useOnFocus} from '@/hooks/useFocus'
import {UNCLIP, UNCLIP_SUCCESS} from '@/utils/constants/coupons'
import {type ConfirmedClip, useOnClipResult} from '../couponClip/useOnClipResult'

/** Only clips from elsewhere, such as a carousel, have a `sourceName`. */
export const isFromOwnList = ({sourceName}: ConfirmedClip) => !sourceName

/** Shows "1 Coupon has been unclipped" after an unclip that `concerns` accepts, until the screen's next focus. */
export const useUnclipNotice = (concerns: (clip: ConfirmedClip) => boolean = () => true) => {
  const [isNoticeShown, setIsNoticeShown] = useState(false)
  useOnFocus(() => setIsNoticeShown(false))
  useOnClipResult(clip => {
    if (clip.action === UNCLIP && concerns(clip)) setIsNoticeShown(true)
  })
  return {isNoticeShown, hideNotice: () => setIsNoticeShown(false)}
}

export const UnclipNotice = ({onDismiss}: {onDismiss: () => void}) => (
  <ProfileAlert heading={UNCLIP_SUCCESS} onDismiss={onDismiss} />
)

/*
 * Makes the signs for errors, warnings, information and success. badge paints a filled shape and
 * then a stroked sign over it, so the sign has to come second; mark draws line icons from joined
 * path strings. Because badge keeps one viewBox, its size argument scales shape and sign together.
 */
import {Path} from 'react-native-svg'
import {drawing, mark} from './drawing'
import {palette} from './palette'
import {bang, check, cross, disc, letterI, octagon, triangle} from './shapes'

const {white, ink, red, amber, green, blueBright} = palette

/** A sign on a filled shape. The stroke rounds the shape's corners. */
const badge = (ground: string, sign: string, color: string, signColor = white, size = 24) =>
  drawing(
    size,
    size,
    fill => (
      <>
        <Path d={ground} fill={fill} stroke={fill} strokeWidth={ground === disc ? 0 : 2} />
        <Path d={sign} stroke={signColor} strokeWidth={2.2} />
      </>
    ),
    {color, viewBox: '1 1 22 22'},
  )

/**
 * The octagon runs from 3 to 21 and its stroke of 2 adds 1 on each side, so it spans 2 to 22, just
 * like the disc, which gets no stroke.
 */
export const ErrorIcon = badge(octagon, bang, red)
export const ToastErrorIcon = badge(octagon, bang, red)
export const ProfileError = badge(octagon, bang, red, white, 18)
export const ErrorListIcon = badge(octagon, bang, red, white, 18)
/**
 * The stem runs from 9 to 13.5, lower than the 7.5 to 12.5 of bang, because the triangle is narrow
 * at the top.
 */
export const WarningIcon = badge(triangle, 'M12 9v4.5M12 17h.01', amber, ink)
export const ToastWarningIcon = badge(triangle, 'M12 9v4.5M12 17h.01', amber, ink)
export const WarningInformation = badge(disc, bang, amber, ink, 20)
export const InfoProfileIcon = badge(disc, letterI, blueBright)
export const SuccessIcon = badge(disc, check, green)
export const CheckFilledIcon = badge(disc, check, green, white, 20)

export const ToastCancelIcon = mark(cross, {size: 20})
export const CloseDark = mark(cross, {size: 16, strokeWidth: 2.5})

export const PhoneVerificationSuccess = mark(disc + check, {color: white})
export const PhoneVerificationFailure = mark(disc + bang, {color: white})

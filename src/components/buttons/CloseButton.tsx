import type {TouchableOpacityProps} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Core, readColor} from '../tokens/colors'
import {Touchable} from './Touchable'

type CloseButtonProps = Omit<TouchableOpacityProps, 'children'> & {size?: number}

/** The dark cross of a sheet, alert or notice. The caller names it, and gives it its place and touch area. */
export const CloseButton = ({size = 16, ...rest}: CloseButtonProps) => (
  <Touchable {...rest}>
    <Glyphs.CloseIcon size={size} color={readColor(Core.Neutral.n90)} />
  </Touchable>
)

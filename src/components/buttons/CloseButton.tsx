import type {TouchableOpacityProps} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Core, readColor} from '../tokens/colors'
import {Touchable} from './Touchable'

type CloseButtonProps = Omit<TouchableOpacityProps, 'children'> & {size?: number}

/** The dark close button of a sheet, alert or notice. The caller sets its label, position and touch area. */
export const CloseButton = ({size = 16, ...rest}: CloseButtonProps) => (
  <Touchable {...rest}>
    <Glyphs.CloseIcon size={size} color={readColor(Core.Neutral.n90)} />
  </Touchable>
)

/*
 * Draws the sign-out button, while the caller decides what a press does. The caller's props are
 * spread first, so the fixed type, size and title win over them.
 */
import type {StyleProp, ViewStyle} from 'react-native'
import KXButton from '@/components/buttons/KXButton'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'

type SignOutButtonProps = {onPress: () => void; style: StyleProp<ViewStyle>; testID: string}

export function SignOutButton(props: SignOutButtonProps) {
  const title = getLocalizedString('SignOut')
  return (
    <KXButton
      {...props}
      type="emphasisSubtle"
      size="medium"
      title={title}
      accessibilityLabel={title}
      textStyle={isAppZV() ? KXStyle.preset06 : KXStyle.preset06_bold}
    />
  )
}

import type {ComponentProps} from 'react'
import {Text} from '@/components/text/Text'

type OrderTextProps = Omit<ComponentProps<typeof Text>, 'children'> & {children?: string}

/** A text that is also its own accessibility label. */
export const OrderText = ({children = '', ...rest}: OrderTextProps) => (
  <Text accessibilityLabel={children} {...rest}>
    {children}
  </Text>
)

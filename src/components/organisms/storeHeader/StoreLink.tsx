/*
 * Provides the link that the store headers and banners use to reach the store finder.
 */
import {type StyleProp, StyleSheet, type TextStyle} from 'react-native'
import {reachBeyond, Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'

type StoreLinkProps = {
  title: string
  onPress?: () => void
  textStyle: StyleProp<TextStyle>
  accessibilityHint?: string
  testID: string
  textTestID: string
}

/** An underlined link with a touch area wider than its text. */
export function StoreLink({title, onPress, textStyle, textTestID, ...rest}: StoreLinkProps) {
  // The wrapper calls `onPress` without the press event and tolerates a missing handler. `rest`
  // carries the hint and the outer `testID`.
  return (
    <Touchable accessibilityLabel={title} onPress={() => onPress?.()} style={styles.reach} {...rest}>
      <Text style={[textStyle, styles.title]} testID={textTestID}>
        {title}
      </Text>
    </Touchable>
  )
}

/**
 * `title` is applied after the caller's `textStyle`, so the underline stays whatever that sets.
 */
const styles = StyleSheet.create({
  reach: reachBeyond(8, 14),
  title: {textDecorationLine: 'underline'},
})

import type {ReactNode} from 'react'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Core, readColor} from '@/components/tokens/colors'
import {HD} from '@/components/tokens/scaling'

export const Divider = ({isClose = false, testID}: {isClose?: boolean; testID?: string}) => (
  <View style={[styles.divider, isClose && styles.close]} testID={testID} />
)

type SectionProps = {
  children: ReactNode
  /** Room above a block that has no title to bring it. */
  isSpaced?: boolean
  isDivided?: boolean
}

/** Room and a line around a block, for as long as the block draws something. */
export function Section({children, isSpaced = false, isDivided = false}: SectionProps) {
  const [isEmpty, setIsEmpty] = useState(false)
  return (
    <View style={isSpaced && !isEmpty && styles.spaced}>
      {/* A hidden screen is laid out without a size. */}
      <View onLayout={({nativeEvent: {layout}}) => layout.width > 0 && setIsEmpty(layout.height === 0)}>
        {children}
      </View>
      {isDivided && !isEmpty && <Divider isClose={!isSpaced} />}
    </View>
  )
}

const styles = StyleSheet.create({
  spaced: {paddingTop: HD(20)},
  divider: {height: 1, marginTop: HD(20), backgroundColor: readColor(Core.Neutral.n20)},
  close: {marginTop: 0},
})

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
  /** Adds space above a block that has no title. */
  isSpaced?: boolean
  isDivided?: boolean
}

/** Adds space above a block and a line below it, unless the block renders nothing. */
export function Section({children, isSpaced = false, isDivided = false}: SectionProps) {
  const [isEmpty, setIsEmpty] = useState(false)
  return (
    <View style={isSpaced && !isEmpty && styles.spaced}>
      {/* On a hidden screen every layout has a size of 0. */}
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

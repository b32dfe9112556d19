import {type ReactNode, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import KXButton from '@/components/buttons/KXButton'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'

/** Groups the states of one control. */
export function Section({title, children}: {title: string; children: ReactNode}) {
  return (
    <View style={styles.section} testID={`Section:${title}`}>
      <Text accessibilityRole="header" aria-level={2} style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
  )
}

type StateProps = {
  name: string
  children: ReactNode
  /** For controls as wide as the screen: leaves out the margins. */
  isWide?: boolean
}

/** One state of a control. */
export function State({name, children, isWide = false}: StateProps) {
  return (
    <View style={styles.state}>
      <Text style={styles.name}>{name}</Text>
      <View style={!isWide && styles.inset}>{children}</View>
    </View>
  )
}

type OpenerProps = {name: string; children: (close: () => void) => ReactNode}

/** A state that covers the page, such as a sheet, with a button that opens it. */
export function Opener({name, children}: OpenerProps) {
  const [isOpen, setIsOpen] = useState(false)
  return (
    <View style={[styles.state, styles.inset]}>
      <KXButton
        type="emphasisSubtle"
        size="medium"
        title={`Open ${name}`}
        onPress={() => setIsOpen(true)}
        testID={`Opener:${name}`}
      />
      {isOpen && children(() => setIsOpen(false))}
    </View>
  )
}

const styles = StyleSheet.create({
  section: {
    gap: HD(16),
    paddingVertical: HD(24),
    borderTopWidth: 1,
    borderTopColor: readColor(Core.Neutral.n30),
  },
  title: {...KXStyle.preset04_bold, paddingHorizontal: WD(20)},
  state: {gap: HD(8)},
  name: {...KXStyle.preset09, paddingHorizontal: WD(20), color: readColor(Core.Neutral.n70)},
  inset: {paddingHorizontal: WD(20)},
})

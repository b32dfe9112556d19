import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'
import {BottomSheet} from '@/components/sheet/BottomSheet'
import {HD, WD} from '@/components/tokens/scaling'
import {isAppZV} from '@/config/brand'

type FormSheetProps = {
  visible: boolean
  accessibilityLabel: string
  cornerRadius: number
  testID: string
  children: ReactNode
}

const stayOpen = () => {}

/** A sheet that only its form can close, so that an accidental tap or the back button doesn't discard the input. */
export function FormSheet({cornerRadius, ...props}: FormSheetProps) {
  return (
    <BottomSheet
      {...props}
      onClose={stayOpen}
      closeOnBackdrop={false}
      closeOnSwipe={false}
      style={{borderTopLeftRadius: WD(cornerRadius), borderTopRightRadius: WD(cornerRadius)}}
      contentStyle={[styles.content, {paddingTop: HD(isAppZV() ? 24 : 36)}]}
    />
  )
}

const styles = StyleSheet.create({content: {paddingHorizontal: WD(20), paddingBottom: HD(30)}})

import {useState} from 'react'
import {useIsFocused} from '@/hooks/useFocus'
import {SheetWindow, type SheetWindowProps} from './SheetWindow'

export type BottomSheetProps = SheetWindowProps

/**
 * A modal sheet over the whole app, shown while `visible` and while its screen has the focus. Its content is mounted
 * anew at each opening. A sheet rendered inside another lies above it; one rendered beside another waits until that
 * one has closed. A sheet that is rendered only while it is open belongs in a `SheetSlot`.
 */
export function BottomSheet(props: BottomSheetProps) {
  const isFocused = useIsFocused()
  // What it showed last stays in place while it slides out.
  const [lastShown, setLastShown] = useState<BottomSheetProps>()
  if (props.visible && lastShown !== props) setLastShown(props)
  return lastShown ? <SheetWindow {...lastShown} visible={props.visible && isFocused} /> : null
}

import {useState} from 'react'
import {useIsFocused} from '@/hooks/useFocus'
import {SheetWindow, type SheetWindowProps} from './SheetWindow'

export type BottomSheetProps = SheetWindowProps

/**
 * A modal sheet over the whole app, open while `visible` and while its screen has focus. Its content is remounted each
 * time it opens, also when the screen gains focus again: keep input and requests in the component that renders the
 * sheet. A sheet rendered inside another opens above it; one rendered beside another waits until that one has closed.
 * Put a sheet that is rendered only while it is open into a `SheetSlot`.
 */
export function BottomSheet(props: BottomSheetProps) {
  const isFocused = useIsFocused()
  // Keeps the last props while the sheet slides out.
  const [lastShown, setLastShown] = useState<BottomSheetProps>()
  if (props.visible && lastShown !== props) setLastShown(props)
  return lastShown ? <SheetWindow {...lastShown} visible={props.visible && isFocused} /> : null
}

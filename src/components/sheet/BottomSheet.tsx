import {NavigationContext} from '@react-navigation/native'
import {use, useEffect, useState, useSyncExternalStore} from 'react'
import {SheetWindow, type SheetWindowProps} from './SheetWindow'
import {sheetTiming} from './sheetTiming'

export type BottomSheetProps = SheetWindowProps

/**
 * A modal sheet over the whole app, shown while `visible` and while its screen has the focus. Its content is mounted
 * anew at each opening. A sheet rendered inside another lies above it; one rendered beside another waits until that
 * one has closed.
 */
export function BottomSheet(props: BottomSheetProps) {
  const {visible} = props
  const isFocused = useIsScreenFocused()
  // What it showed last stays in place while it slides out.
  const [lastShown, setLastShown] = useState<BottomSheetProps>()
  if (visible && lastShown !== props) setLastShown(props)
  if (!visible && lastShown && !(isFocused && sheetTiming.closing)) setLastShown(undefined)

  const isLeaving = !visible && lastShown !== undefined
  useEffect(() => {
    if (!isLeaving) return
    const timer = setTimeout(() => setLastShown(undefined), sheetTiming.closing)
    return () => clearTimeout(timer)
  }, [isLeaving])

  return isFocused && lastShown ? <SheetWindow {...lastShown} visible={visible} /> : null
}

/** True outside any screen too. */
const useIsScreenFocused = () => {
  const navigation = use(NavigationContext)
  const subscribe = (onChange: () => void) => {
    const stops = [navigation?.addListener('focus', onChange), navigation?.addListener('blur', onChange)]
    return () => {
      for (const stop of stops) stop?.()
    }
  }
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true)
}

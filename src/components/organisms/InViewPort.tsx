import {use, useEffect, useEffectEvent, useRef} from 'react'
import {Dimensions, View, type ViewProps} from 'react-native'
import {ScrolledAwayContext, useIsWatched} from '@/hooks/useIsWatched'
import {isBrowser} from '@/platform/system'

export const IN_VIEW_TEST_ID = 'BannerAds: IN_VIEW_TEST_ID'

type InViewPortProps = ViewProps & {
  onChange?: (isVisible: boolean) => void
  /** Milliseconds between two measurements. */
  delay?: number
  disabled?: boolean
}

type Edges = {top: number; bottom: number; right: number}

const measure = (view: View, onMeasured: (edges: Edges) => void) => {
  // In a browser `measureInWindow` ignores CSS transforms, with which a carousel moves its pages.
  if (isBrowser) onMeasured(view.getBoundingClientRect())
  else
    view.measureInWindow((x, y, width, height) => onMeasured({top: y, bottom: y + height, right: x + width}))
}

/** Whether the view is fully within the window's height and its right edge is on the screen. */
const isInViewPort = ({top, bottom, right}: Edges) => {
  const {width, height} = Dimensions.get('window')
  // A view as wide as the window may be measured a fraction wider.
  return bottom !== 0 && top >= 0 && bottom - height < 1 && right > 0 && right - width < 1
}

/**
 * Calls `onChange` when its content becomes fully visible or stops being so, and again whenever it gets new props.
 * Doesn't measure while the screen is hidden.
 */
export function InViewPort(props: InViewPortProps) {
  const {onChange, delay = 100, disabled = false, ...rest} = props
  const isWatched = useIsWatched()
  const isScrolledAway = use(ScrolledAwayContext)
  const view = useRef<View>(null)
  const edges = useRef<Edges>({top: 0, bottom: 0, right: 0})
  const reported = useRef<{isVisible: boolean; props: InViewPortProps}>(undefined)

  const check = useEffectEvent(() => {
    if (!view.current) return
    measure(view.current, measured => {
      edges.current = measured
    })
    const isVisible = isInViewPort(edges.current)
    if (reported.current?.isVisible === isVisible && reported.current.props === props) return
    reported.current = {isVisible, props}
    onChange?.(isVisible)
  })

  useEffect(() => {
    if (disabled || !isWatched) return
    const timer = setInterval(() => check(), delay)
    return () => clearInterval(timer)
  }, [delay, disabled, isWatched])

  // A fast scroll can move it out of view between two measurements.
  const leave = useEffectEvent(() => {
    if (!reported.current?.isVisible) return
    reported.current = undefined
    onChange?.(false)
  })
  useEffect(() => {
    if (isScrolledAway) leave()
  }, [isScrolledAway])

  return <View collapsable={false} {...rest} ref={view} />
}

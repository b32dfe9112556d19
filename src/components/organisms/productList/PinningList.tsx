import {createContext, type ReactNode, type Ref, use, useEffect, useRef} from 'react'
import {type LayoutChangeEvent, ScrollView, type ScrollViewProps, View} from 'react-native'
import {RecycledList, type RecycledListProps, type RecycledListRef} from '@/components/lists/RecycledList'

type Head = {
  /** Scrolls with the list. */
  header?: ReactNode
  /** Rendered below the header. Sticks to the top once the header has scrolled away. */
  pinned?: ReactNode
}

const HeadContext = createContext<Head & {onHeaderLayout?: (event: LayoutChangeEvent) => void}>({})

// FlashList's sticky header is a copy of a row, with its own state and sheets. A ScrollView's is the view itself.
function PinningScrollView({children, ...props}: ScrollViewProps & {ref?: Ref<ScrollView>}) {
  const {header, pinned, onHeaderLayout} = use(HeadContext)
  return (
    <ScrollView {...props} stickyHeaderIndices={[1]}>
      <View onLayout={onHeaderLayout}>{header}</View>
      <View>{pinned}</View>
      <View>{children}</View>
    </ScrollView>
  )
}

type PinningListProps<Item> = Head &
  Omit<RecycledListProps<Item>, 'ref'> & {
    /** When this changes, a list that was scrolled down returns to its first entry. */
    restartKey?: number
  }

/** A recycled list below a header and a sticky bar. */
export function PinningList<Item>({header, pinned, restartKey, onScroll, ...rest}: PinningListProps<Item>) {
  const list = useRef<RecycledListRef<Item>>(null)
  const headerHeight = useRef(0)
  const offset = useRef(0)

  useEffect(() => {
    if (!restartKey || offset.current <= headerHeight.current) return
    list.current?.getNativeScrollRef()?.scrollTo({y: headerHeight.current, animated: false})
  }, [restartKey])

  const onHeaderLayout = ({nativeEvent}: LayoutChangeEvent) => {
    headerHeight.current = nativeEvent.layout.height
  }

  return (
    <HeadContext value={{header, pinned, onHeaderLayout}}>
      <RecycledList
        {...rest}
        ref={list}
        renderScrollComponent={PinningScrollView}
        onScroll={event => {
          offset.current = event.nativeEvent.contentOffset.y
          onScroll?.(event)
        }}
      />
    </HeadContext>
  )
}

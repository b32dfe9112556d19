/*
 * Draws a tooltip's bubble and its arrow next to an anchor. The position depends on the bubble's
 * own size, so it takes two passes: the first render lies far off the screen, `onLayout` stores
 * the measured size, and the next render asks `placeBubble` for the place.
 */
import {type ReactNode, useState} from 'react'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {Core, readColor} from '../tokens/colors'
import {HD, WD} from '../tokens/scaling'
import {
  arrowHeight,
  placeBubble,
  type Rectangle,
  type Size,
  screenMargin,
  type TooltipPosition,
} from './placement'

type BubbleProps = {
  children: ReactNode
  anchor: Rectangle | undefined
  backgroundColor: string
  position: TooltipPosition
  marginStart: number
  arrowMargin: number
}

/**
 * Differences below one point count as equal: 100 and 100.4 are alike, 100 and 101 aren't. The old
 * object is then kept, and React has no state change to render.
 */
const isAlike = (one: Size, other: Size) =>
  Math.abs(one.width - other.width) < 1 && Math.abs(one.height - other.height) < 1

export function Bubble({children, anchor, backgroundColor, ...wish}: BubbleProps) {
  const window = useWindowDimensions()
  const [size, setSize] = useState<Size>()
  // Stays undefined until both the anchor and the size are known; until then the bubble is off the
  // screen and has no arrow.
  const place = anchor && size && placeBubble(anchor, size, window, wish)
  return (
    <View
      onLayout={({nativeEvent: {layout}}) =>
        // The size depends slightly on the position. Without this check the two would update each other endlessly.
        setSize(last => (last && isAlike(last, layout) ? last : layout))
      }
      style={[
        styles.bubble,
        {backgroundColor, maxWidth: Math.min(WD(320), window.width - wish.marginStart - 2 * screenMargin)},
        place ? {left: place.left, top: place.top} : styles.notPlacedYet,
      ]}
    >
      {children}
      {place && (
        <View
          style={[
            styles.arrow,
            {left: place.arrowLeft},
            place.isAbove
              ? {top: '100%', borderTopWidth: arrowHeight, borderTopColor: backgroundColor}
              : {bottom: '100%', borderBottomWidth: arrowHeight, borderBottomColor: backgroundColor},
          ]}
        />
      )}
    </View>
  )
}

/**
 * `arrow` has no size of its own. Its transparent side borders and the one coloured border form a
 * triangle, twice as wide as `arrowHeight`.
 */
const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    flexDirection: 'row',
    alignItems: 'flex-start',
    borderRadius: WD(4),
    paddingVertical: HD(10),
    paddingHorizontal: WD(12),
  },
  notPlacedYet: {left: -10_000, top: 0},
  arrow: {
    position: 'absolute',
    width: 0,
    height: 0,
    borderLeftWidth: arrowHeight,
    borderRightWidth: arrowHeight,
    borderLeftColor: readColor(Core.Common.transparent),
    borderRightColor: readColor(Core.Common.transparent),
  },
})

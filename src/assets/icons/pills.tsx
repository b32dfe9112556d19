/*
 * Draws a word in the middle of a fully rounded rectangle. The text is not measured, so the caller
 * has to give a width that suits it.
 */
import {Rect} from 'react-native-svg'
import {drawing} from './drawing'
import {Lettering} from './lettering'

/**
 * Without border the outline takes the ground's colour, and without size the lettering is 8.
 */
type Pill = {width: number; height: number; ground: string; color: string; border?: string; size?: number}

/** A round badge with a word in it. */
export const pill = (text: string, {width, height, ground, color, border = ground, size = 8}: Pill) =>
  drawing(width, height, () => (
    <>
      <Rect
        x={0.5}
        y={0.5}
        width={width - 1}
        height={height - 1}
        rx={(height - 1) / 2}
        fill={ground}
        stroke={border}
        strokeWidth={1}
      />
      <Lettering text={text} x={width / 2} y={height / 2} size={size} color={color} />
    </>
  ))

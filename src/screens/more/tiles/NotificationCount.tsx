/*
 * Draws a number in a ringed circle as a small SVG, which Tile lays over its icon.
 */
import Svg, {Circle, Text as SvgText} from 'react-native-svg'
import {Core, readColor} from '@/components/tokens/colors'
import {fontFamily} from '@/components/tokens/fonts'

export function NotificationCount({unreadCount, color}: {unreadCount: number; color: string}) {
  // The ring stays inside the box: radius 9 plus half of the 2-wide stroke reaches 10, half of 20.
  const white = readColor(Core.white)
  return (
    <Svg width={20} height={20} viewBox="0 0 20 20" testID="NotificationCount">
      <Circle cx={10} cy={10} r={9} fill={readColor(color)} stroke={white} strokeWidth={2} />
      <SvgText
        x="50%"
        y="68%"
        textAnchor="middle"
        fill={white}
        fontSize={10}
        fontFamily={fontFamily.AgendaBold}
      >
        {String(unreadCount)}
      </SvgText>
    </Svg>
  )
}

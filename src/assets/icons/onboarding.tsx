/*
 * Paints large illustrations of a face, a fingerprint, an open lock and a map, each for both
 * brands. The paint functions read their colours from the Tones they get, and scene lays the
 * result over the brand's background in a 160 x 160 viewBox. Coordinates are in those units unless
 * a group rescales them.
 */
import {Circle, G, Path, Rect} from 'react-native-svg'
import {palette} from './palette'
import {pin, pinEye} from './shapes'
import {kovex, scene, type Tones, zolvane} from './tones'

const {white} = palette

const face = ({main, accent}: Tones) => (
  <>
    <Path
      d="M38 58v-8a12 12 0 0 1 12-12h8M102 38h8a12 12 0 0 1 12 12v8M122 102v8a12 12 0 0 1-12 12h-8M58 122h-8a12 12 0 0 1-12-12v-8"
      stroke={accent}
      strokeWidth={7}
    />
    <Circle cx={80} cy={80} r={29} fill={main} />
    <Path d="M70 72v3M90 72v3" stroke={white} strokeWidth={6} />
    <Path d="M68 87a14 14 0 0 0 24 0" stroke={white} strokeWidth={5} />
  </>
)
export const FaceIdIcon = scene(kovex, face)
export const FaceIdIconZV = scene(zolvane, face)

/**
 * The paths are in 24 units: their centre 12 lands at 30 + 12 × 4.15, about 80, the middle of the
 * scene. The stroke scales too, and 1.7 × 4.15 is about 7, as wide as the brackets round the face.
 */
const finger = ({main, accent}: Tones) => (
  <G transform="translate(30 30) scale(4.15)" strokeWidth={1.7}>
    <Path
      d="M17.29 21.02c.12-.6.43-2.3.5-3.02M2 12a10 10 0 0 1 18-6M2 16h.01M21.8 16c.2-2 .13-5.35 0-6M5 19.5C5.5 18 6 15 6 12a6 6 0 0 1 .34-2M8.65 22c.21-.66.45-1.32.57-2M9 6.8a6 6 0 0 1 9 5.2v2"
      stroke={main}
    />
    <Path d="M12 10a2 2 0 0 0-2 2c0 1.02-.1 2.51-.26 4M14 13.12c0 2.38 0 6.38-1 8.88" stroke={accent} />
  </G>
)
export const FingerPrintIcon = scene(kovex, finger)
export const FingerPrintIconZV = scene(zolvane, finger)

/**
 * The shackle is painted first so that the body, whose top is at y 72, hides its left foot at 76.
 * Its right end stops at y 50, and that gap makes the lock look open.
 */
const openLock = ({main, soft, accent}: Tones) => (
  <>
    <Path d="M62 76V56a18 18 0 0 1 35-6" stroke={accent} strokeWidth={9} />
    <Rect x={48} y={72} width={64} height={50} rx={12} fill={main} />
    <Circle cx={80} cy={92} r={7} fill={white} />
    <Path d="M80 94v12" stroke={white} strokeWidth={6} />
    <Path d="M112 40l6-6M118 52h8M104 30v-8" stroke={soft} strokeWidth={5} />
  </>
)
export const OpenLock = scene(kovex, openLock)
export const OpenLockZV = scene(zolvane, openLock)

/**
 * The pin's tip, near (12, 22) in its own units, lands at about (80, 83) after the group's
 * transform, on the middle panel between x 66 and 94.
 */
const map = ({main, soft, accent}: Tones) => (
  <>
    <Path d="M36 74l30-10v52l-30 10ZM94 74l30-10v52l-30 10Z" fill={white} stroke={white} strokeWidth={4} />
    <Path d="M66 64l28 10v52l-28-10Z" fill={soft} stroke={soft} strokeWidth={4} />
    <Path d="M44 112c14-16 24 4 36-6s18-14 34-14" stroke={accent} strokeWidth={3.5} strokeDasharray="1 8" />
    <G transform="translate(49 26) scale(2.6)">
      <Path d={pin} fill={main} />
      <Path d={pinEye} fill={white} />
    </G>
  </>
)
export const LocationIcon = scene(kovex, map)
export const LocationIconZV = scene(zolvane, map)

/*
 * Draws the logos of the two brands. Shapes and the letter components from signs go to drawing in
 * functions that paint them; most colours are fixed inside those functions, and only the wide home
 * page logo strokes its letters with the colour passed in.
 */
import {Circle, Path, Rect} from 'react-native-svg'
import {drawing} from './drawing'
import {palette} from './palette'
import {KovexLetter, petals, ZolvaneLetter} from './signs'

const {white, orange, blue, yellow} = palette

export const HeaderIcon = drawing(44, 44, () => (
  <>
    <Rect x={2} y={2} width={40} height={40} rx={12} fill={orange} />
    <KovexLetter color={white} coin={yellow} />
  </>
))

/**
 * The paths are laid out in 44 units, so the fixed viewBox lets size change alone: at 36 the
 * flower is drawn at 36/44, about 0.82.
 */
const zolvaneSign = (size: number) =>
  drawing(
    size,
    size,
    () => (
      <>
        <Path d={petals} fill={blue} />
        <ZolvaneLetter color={white} ribbon={orange} />
      </>
    ),
    {viewBox: '0 0 44 44'},
  )

export const HeaderIconZV = zolvaneSign(42)
export const HomepageLogoZV = zolvaneSign(36)

/** The logo in the orange bar of the home page. It is narrow, so that the search field's placeholder fits beside it. */
export const HomepageLogo = drawing(
  68,
  22,
  color => (
    <>
      <Path
        d="M3.5 7v18M14 7 5.5 16l8.5 9M42 7l6.5 18L55 7M61 16h17a8.5 8.5 0 1 0-2.5 6M84 7l10 18M94 7 84 25"
        stroke={color}
        strokeWidth={4.6}
      />
      <Circle cx={27.5} cy={16} r={9} stroke={yellow} strokeWidth={4.6} />
    </>
  ),
  {color: white, viewBox: '0 0 98 32'},
)

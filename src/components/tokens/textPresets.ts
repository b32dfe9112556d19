/*
 * Builds the app's text styles from pairs of font size and line height, each in a regular and a
 * bold face. The values are computed when the module loads.
 */
import {Core, readColor} from './colors'
import {fontFamily} from './fonts'
import {HD, KX} from './scaling'

/**
 * Boldness comes from the face alone, so no `fontWeight` is set.
 */
const preset = (face: string, size: number, lineHeight: number) => ({
  fontFamily: face,
  fontSize: KX(size),
  lineHeight: HD(lineHeight),
  color: readColor(Core.Neutral.n90),
})

const regular = (size: number, lineHeight: number) => preset(fontFamily.AgendaRegular, size, lineHeight)
const bold = (size: number, lineHeight: number) => preset(fontFamily.AgendaBold, size, lineHeight)

/**
 * A preset and its bold twin share size and line height, so swapping them keeps the line spacing.
 */
export const KXStyle = {
  preset01: regular(32, 36),
  preset02: regular(28, 32),
  preset03: regular(25, 28),
  preset04: regular(22, 28),
  preset05: regular(20, 24),
  preset06: regular(18, 24),
  preset07: regular(16, 20),
  preset08: regular(14, 20),
  preset09: regular(12, 16),
  preset10: regular(11, 16),
  preset11: regular(8, 16),
  preset01_bold: bold(32, 36),
  preset02_bold: bold(28, 32),
  preset03_bold: bold(25, 28),
  preset04_bold: bold(22, 28),
  preset05_bold: bold(20, 24),
  preset06_bold: bold(18, 24),
  preset07_bold: bold(16, 20),
  preset08_bold: bold(14, 20),
  preset09_bold: bold(12, 16),
  preset10_bold: bold(11, 16),
  preset11_bold: bold(8, 16),
}

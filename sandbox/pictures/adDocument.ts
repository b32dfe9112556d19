import {type Ad, ads, PAGE, placed} from '../data/adPages'
import {itemOf} from '../data/catalogue'
import {widthOf} from './text'

/** US letter, in points. */
const PAPER = {width: 612, height: 792}
const SCALE = Math.min(PAPER.width / PAGE.width, PAPER.height / PAGE.height)
const MARGIN = (PAPER.width - PAGE.width * SCALE) / 2

const fixed = (value: number) => value.toFixed(2)
const across = (x: number) => fixed(MARGIN + x * SCALE)
/** Paper counts from below. */
const up = (y: number) => fixed(PAPER.height - y * SCALE)

const plain = (text: string) =>
  text
    .replace(/’/g, "'")
    .replace(/é/g, 'e')
    .replace(/[\\()]/g, sign => `\\${sign}`)

const text = (words: string, x: number, y: number, width: number, largest: number, font: 'F1' | 'F2', gray = 0.15) => {
  const size = Math.min(largest, width / widthOf(words))
  return `BT /${font} ${fixed(size * SCALE)} Tf ${gray} g ${across(x)} ${up(y)} Td (${plain(words)}) Tj ET`
}

const area = (x: number, y: number, width: number, height: number, kind: 'f' | 'S') =>
  `${across(x)} ${up(y + height)} ${fixed(width * SCALE)} ${fixed(height * SCALE)} re ${kind}`

const drawPage = (ad: Ad, index: number) => {
  const page = ad.pages[index]
  const deals = placed(page, '').map(({productId = '', prePriceText, priceText, postPriceText, left, top, width, height}) => {
    const {name, brand, size} = itemOf(productId)
    const deal = [prePriceText, `$${priceText}`, postPriceText].filter(Boolean).join(' ')
    return [
      `0.75 G 0.8 w ${area(left, top, width, height, 'S')}`,
      text(deal, left + 18, top + height * 0.42, width - 36, 54, 'F1'),
      text(name, left + 18, top + height - 66, width - 36, 28, 'F1'),
      text(size ? `${brand}, ${size}` : brand, left + 18, top + height - 30, width - 36, 22, 'F2', 0.4),
    ].join('\n')
  })
  return [
    `0.96 0.35 0 rg ${area(0, 0, PAGE.width, 165, 'f')}`,
    text(index === 0 ? ad.headline : page.category, 40, 104, 640, 70, 'F1', 1),
    text('KOVEX', 760, 104, 200, 56, 'F1', 1),
    ...deals,
    text(`${ad.name}, page ${index + 1} of ${ad.pages.length}`, 40, 1384, 600, 20, 'F2', 0.4),
  ].join('\n')
}

/** The ad as a PDF, in letters of one byte each. */
export const adDocument = (id: string) => {
  const ad = ads.find(other => other.id === id)
  if (!ad) return undefined
  const pageObject = (index: number) => 5 + index * 2
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Count ${ad.pages.length} /Kids [${ad.pages.map((_, index) => `${pageObject(index)} 0 R`).join(' ')}] >>`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica-Bold >>',
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
    ...ad.pages.flatMap((_, index) => {
      const content = drawPage(ad, index)
      return [
        `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${PAPER.width} ${PAPER.height}] /Resources << /Font << /F1 3 0 R /F2 4 0 R >> >> /Contents ${pageObject(index) + 1} 0 R >>`,
        `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
      ]
    }),
  ]
  let file = '%PDF-1.4\n'
  const starts = objects.map((object, index) => {
    const start = file.length
    file += `${index + 1} 0 obj\n${object}\nendobj\n`
    return start
  })
  const table = file.length
  const entries = starts.map(start => `${String(start).padStart(10, '0')} 00000 n \n`).join('')
  return `${file}xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${entries}trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${table}\n%%EOF\n`
}

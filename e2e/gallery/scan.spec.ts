/*
 * Shows a drawn barcode to the browser's camera and expects the app to read it. The code becomes a
 * string of bars, a separate browser photographs them, and the picture goes to the camera before
 * the test's own browser gets its launch options.
 */
import {chromium} from '@playwright/test'
import {createCamera} from '../camera'
import {expect, test} from './gallery'

// EAN-13 has seven bars per digit. The patterns in its left half also encode the code's first digit.
const right = '1110010 1100110 1101100 1000010 1011100 1001110 1010000 1000100 1001000 1110100'.split(' ')
/**
 * Swaps bars and gaps: the right pattern of 0, 1110010, becomes 0001101 for the odd left table.
 * Read backwards, it gives 0100111 for the even one.
 */
const flip = (bars: string) => bars.replace(/\d/g, bar => String(1 - Number(bar)))
const leftOdd = right.map(flip)
const leftEven = right.map(bars => [...bars].reverse().join(''))
const parities = 'OOOOOO OOEOEE OOEEOE OOEEEO OEOOEE OEEOOE OEEEOO OEOEOE OEOEEO OEEOEO'.split(' ')

/**
 * The first digit gets no bars of its own. For 2000000012346 it is 2, which selects OOEEOE for the
 * six zeros on the left, and 012346 follows on the right. With the guards this makes 3 + 42 + 5 +
 * 42 + 3 = 95 bars.
 */
const drawEan13 = (code: string) => {
  const [first, ...digits] = [...code].map(Number)
  const left = digits.slice(0, 6).map((digit, place) => {
    const table = parities[first][place] === 'O' ? leftOdd : leftEven
    return table[digit]
  })
  return `101${left.join('')}01010${digits
    .slice(6)
    .map(digit => right[digit])
    .join('')}101`
}

/**
 * The last digit is a check digit: 2 + 1 + 2×3 + 3 + 4×3 = 24, and 6 completes 30. Another code
 * needs its own.
 */
const code = '2000000012346'
const camera = createCamera('gallery')

/** Creates the camera's image, with the barcode a little above the middle. */
const makeFilm = async (executablePath?: string) => {
  const browser = await chromium.launch({executablePath})
  const page = await browser.newPage({viewport: {width: 640, height: 480}})
  const bars = [...drawEan13(code)]
    .map(bar => `<i style="width:4px;background:${bar === '1' ? '#111' : '#fff'}"></i>`)
    .join('')
  await page.setContent(
    `<body style="margin:0;background:#fff"><div style="position:absolute;top:112px;left:130px;height:160px;display:flex">${bars}</div>`,
  )
  const picture = await page.screenshot({type: 'jpeg', quality: 90})
  await browser.close()
  camera.show(picture)
}

test.use({
  permissions: ['camera'],
  launchOptions: async ({launchOptions}, use) => {
    await makeFilm(launchOptions.executablePath)
    await use(camera.launchWith(launchOptions))
  },
})

test('the camera reads the code of a product', async ({page, open}) => {
  await open()
  await page.getByTestId('Platform:Camera').click()
  await expect(page.getByTestId('Platform:Code')).toHaveText(`EAN-13/UPC-A ${code}`)
})

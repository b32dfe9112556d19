import {join} from 'node:path'
import {test as base, expect, type Page} from '@playwright/test'
import {startSandbox} from '@/sandbox/server'

type Gallery = {
  /** Opens the gallery with the styles of one brand. */
  open: (brand?: 'KX' | 'ZV') => Promise<void>
}

export const test = base.extend<Gallery, {address: string}>({
  address: [
    // biome-ignore lint/correctness/noEmptyPattern: the form that fixtures need
    async ({}, use) => {
      // GALLERY_WEB_ROOT selects the folder of another build than dist-gallery/.
      const webRoot = process.env.GALLERY_WEB_ROOT ?? join(__dirname, '..', '..', 'dist-gallery')
      const {url, stop} = await startSandbox({port: 0, webRoot})
      await use(url)
      await stop()
    },
    {scope: 'worker'},
  ],
  open: async ({page, address}, use) => {
    await use(async (brand = 'KX') => {
      await page.goto(`${address}/?brand=${brand}`)
      await page.getByTestId('Section:Icons').waitFor()
    })
  },
})

export {expect, type Page}

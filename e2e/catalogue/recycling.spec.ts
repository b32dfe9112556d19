/*
 * Scrolls far down a list of two loaded pages and compares the contents of the images in the tiles
 * with the picture files of their products.
 */
import {expect, sendLink, shown, test} from '../journey'

test('a tile that is reused shows the picture of its new product', async ({page, launch}) => {
  await launch({as: 'ann@example.com'})
  await sendLink(page, 'kxshop://products/shop-by-department')
  const list = shown(page, 'ProductList:List')
  await expect(list.getByTestId('LoadMore:Text')).toContainText('Showing')
  // Sends the click without scrolling to the button first, so the list is still at its top.
  await list.getByTestId('LoadMore:Button').dispatchEvent('click')
  await expect(list.getByTestId('LoadMore:Text')).toContainText('Showing 3')

  await list.evaluate(element => element.scroll({top: element.scrollHeight}))
  await expect.poll(() => list.evaluate(element => element.scrollTop)).toBeGreaterThan(4000)
  const wrongPictures = () =>
    list.getByTestId(/^ProductTile:ProductImage/i).evaluateAll(async boxes => {
      const read = async (address: string) => (await fetch(address)).text()
      const wrong = []
      for (const box of boxes) {
        const id = box.getAttribute('data-testid')?.split(':').at(-1)
        const picture = box.querySelector('img')
        // Compares the files' contents, so the image address itself may differ.
        if (!picture || (await read(picture.src)) !== (await read(`/pictures/products/${id}.svg`)))
          wrong.push(id)
      }
      // An empty list must not pass as one without wrong pictures.
      return boxes.length > 0 ? wrong : ['no tiles']
    })
  await expect.poll(wrongPictures).toEqual([])
})

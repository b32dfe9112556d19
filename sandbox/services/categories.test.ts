/*
 * Checks that the category routes serve the tree by root id and by a list of ids, and refuse an
 * unknown id with 404.
 */
import {get} from '../testClient'

const categories = '/category-exp-svc/v1/categories'

it('gives the main tree, and categories by their ids', async () => {
  const {body: root} = await get(`${categories}/shop-by-department?catalog=kovex-2`)
  expect(root.childCategories.length).toBeGreaterThan(0)
  const [first, second] = root.childCategories
  expect(first).toMatchObject({dimensionId: expect.any(String), isCouponMapped: expect.any(Boolean)})
  // The unknown id is skipped, and the answer follows the order asked for.
  const {body: both} = await get(`${categories}?ids=${second.id},none,${first.id}&catalog=kovex-2`)
  expect(both.map(({id}: {id: string}) => id)).toEqual([second.id, first.id])
})

it('refuses an unknown category', async () => {
  expect((await get(`${categories}/none?catalog=kovex-2`)).status).toBe(404)
})

/*
 * Checks the rules behind the home screen that need no rendering: the order of the rows, the
 * placement of trending banners, the part of the day and the savings milestones. The expected rows
 * are those of a brand with an announcement banner and a header component.
 */
import {getHomeRows, getTrendingCategoriesBannerPlacement} from './homeRows'
import {getBand, getMilestoneTexts} from './milestones/milestones'
import {getPartOfDay} from './products/useDayPartProductCarousel'

const typesOf = (document: unknown) => getHomeRows(document).map(({type}) => type)
const below = ['Announcement_Banner', 'Store Component', 'Header Component']

// The store row moves to index 3 first and the menu to index 2 after it, which pushes the store to
// 4. In the opposite order the store would end up above the announcements.
it('moves the first menu and the feed’s own store row, and nothing else', () => {
  const content = ['A', 'Menu Banner', 'Store Component', 'Menu Banner'].map(type => ({type}))
  expect(typesOf(JSON.stringify({content}))).toEqual([
    ...['', 'Search Header', 'Menu Banner', ...below],
    ...['A', 'Store Component', 'Menu Banner'],
  ])
})

it.each([undefined, '{"content": [', '{}', '{"content": {}}', {data: 'no JSON'}, {content: [null, 7, 'Ad']}])(
  'keeps the head rows and the store for the document %j',
  document => expect(typesOf(document)).toEqual(['', 'Search Header', ...below]),
)

// The last row shares its text with the first, so it finds index 0 and gets the second placement
// again, while the third distinct text runs past the list and falls back to the fourth.
it('places trending banners by their alternative text', () => {
  const rows = ['a', 'b', 'c', 'a'].map(appAltText => ({
    type: 'Trending Categories',
    homeBanner: {appAltText},
  }))
  expect(rows.map(row => getTrendingCategoriesBannerPlacement(row, rows))).toEqual(
    ['Second', 'Third', 'Fourth', 'Second'].map(place => `HomePage_${place}_Carousal`),
  )
})

it('tells the part of the day', () => {
  expect([0, 5, 6, 11, 12, 16, 17].map(getPartOfDay).join(' ')).toBe(
    'evening evening morning morning afternoon afternoon evening',
  )
})

// NaN fails every comparison and so lands in -1, like 9.99. A threshold belongs to the band that
// it opens: 50 is in band 1, 49.99 still in band 0.
it('finds the band of the savings, and names the milestone', () => {
  expect([Number.NaN, 9.99, 10, 49.99, 50, 249.99, 250, 10_000].map(getBand)).toEqual([
    -1, -1, 0, 0, 1, 2, 3, 3,
  ])
  expect(getMilestoneTexts(12, 'Ann')).toMatchObject({title: 'Great start, Ann!', amount: '$10'})
  expect(getMilestoneTexts(900, 'Ann')).toMatchObject({
    title: "Wow Ann, you're a super saver!",
    amount: '$250',
  })
})

/*
 * Tests the ad list, an ad's landing and the page viewer by opening each as a route and checking
 * what is shown, which requests went out and what reached the mocked device. The sandbox serves
 * ads of its own, such as Party Book, until a test sets an answer or a failure for the
 * publications path. The store and the first answer are set before the screen opens, because
 * opening it can already send the request. Two tables at the end call the file naming and the area
 * scaling directly.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {productOf} from '@/test/fixtures'
import {openScreen, shownRoute} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {pressText} from '@/test/steps'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {navigationRef} from '@/navigation/navigationRef'
import {device, openAlert, setAppState} from '@/platform/__mocks__/device'
import * as files from '@/platform/files'
import {store} from '@/requests/store'
import {setError} from '@/slices/error'
import type {PublicationRecord} from '@/types/weeklyAd'
import {setLinkRouter} from '@/utils/linkRouter'
import {getScaledDimensions} from './viewer/pageGeometry'
import {pdfFileName} from './viewer/useSharePdf'

const publications = '/marketing-exp-svc/v2/publications/'

const chooseStore = (storeNumber: string) =>
  LocalStorage.saveItem(StorageKeys.USER_STORE, {
    storeId: `2${storeNumber}`,
    storeNumber,
    address: {address1: 'My Street'},
  })

const answerWith = (publicationList: unknown[]) =>
  sandbox.answer({method: 'GET', path: `${publications}*`, status: 200, body: {publicationList}})

/**
 * `more` is spread last, so it can add fields to the page's one product or replace the defaults.
 */
const pageWith = (pageNo: number, name: string, more = {}) => ({
  pageNo,
  width: 1000,
  height: 1400,
  products: [{id: pageNo, name, left: 0, top: 0, width: 500, height: 500, ...more}],
})

/**
 * 'Soon' has no pages, which gives the landing a chip with nothing to show.
 */
const book: PublicationRecord = {
  id: 1,
  name: 'Spring Book',
  categories: [
    {name: 'Food', pages: [pageWith(1, 'Beans'), pageWith(2, 'Rice')]},
    {name: 'Toys', pages: [pageWith(3, 'Kite')]},
    {name: 'Soon'},
  ],
}

/**
 * Each step has its own act, so leaving is fully rendered before the screen gets the focus back.
 */
const leaveAndReturn = () => {
  act(() => navigationRef.navigate('WebView' as never))
  act(() => navigationRef.goBack())
}

describe('the list', () => {
  it('shows another store’s ads under that store’s address, and hands the store on', async () => {
    chooseStore('1749')
    openScreen('adsAndBooks', {isComingFromStoreDetail: true, storeId: '1861', storeAddress: 'Far Road'})
    await pressText('West Coast Weekly')
    expect(screen.getByText('Far Road', {includeHiddenElements: true})).toBeTruthy()
    expect(shownRoute()?.params).toMatchObject({storeId: '1861', isComingFromStoreDetail: true})
  })

  it('keeps its ads over an empty answer, but not for another store', async () => {
    chooseStore('1749')
    openScreen('adsAndBooks')
    await screen.findByText('Party Book')
    answerWith([])
    leaveAndReturn()
    // One request comes from opening and one from returning. Party Book is visible before the
    // empty answer as well, so the check has to wait until loading is over, or it would prove
    // nothing.
    await waitFor(() => expect(sandbox.requests(publications)).toHaveLength(2))
    await waitFor(() => expect(store.getState().adsAndBooksReducer.dataLoading).toBe(false))
    expect(screen.getByText('Party Book')).toBeVisible()

    // This time the empty answer belongs to a newly chosen store, so the old store's ads must go.
    answerWith([])
    act(() => chooseStore('1861'))
    await screen.findByLabelText('AdsAndBookLanding')
    expect(screen.queryByText('Party Book')).toBeNull()
  })

  it('takes the new ad when the app returns from the background, and keeps the shown one if that fails', async () => {
    const returnToApp = () =>
      act(() => {
        // The app has to pass through the background first, because the reload is tied to the
        // return from there.
        for (const state of ['background', 'active'] as const) setAppState(state)
      })
    chooseStore('1749')
    openScreen('adsAndBooks')
    await screen.findByText('Party Book')

    sandbox.fail('GET', `${publications}*`, 500)
    returnToApp()
    // Waits for the error to reach the store, so that the next check sees the list after the
    // failure and not before it.
    await waitFor(() => expect(store.getState().adsAndBooksReducer.dataError).toBeTruthy())
    expect(screen.getByText('Party Book')).toBeVisible()

    answerWith([book])
    returnToApp()
    expect(await screen.findByText('Spring Book')).toBeVisible()
  })

  it('heeds its own failure only, and only until the next answer', async () => {
    chooseStore('1749')
    sandbox.fail('GET', `${publications}*`, 403)
    openScreen('adsAndBooks')
    await screen.findByText('Store Not Found')
    // The 403 answers the first request only. The one sent on return gets the sandbox's own ads,
    // and they must replace the error.
    leaveAndReturn()
    await screen.findByText('Party Book')
    // An error of another screen in the shared slice must not replace the list. `void` keeps act
    // from getting the dispatched action as a return value.
    act(() => void store.dispatch(setError({statusCode: 404, screenName: 'searchPLP'})))
    expect(screen.getByText('Party Book')).toBeVisible()
  })

  it('shows the dates that it can read, and skips what is no publication', async () => {
    chooseStore('1749')
    answerWith([
      null,
      {id: 1, name: 'A', validFrom: '2024-03-05', validTo: '2024-03-11T23:59:59'},
      {id: 2, name: 'B', validFrom: 'soon'},
    ])
    openScreen('adsAndBooks')
    expect(await screen.findByText('March 05 - March 11')).toBeVisible()
    // Only A has two dates to join. 'soon' can't be read as a date, and the null entry must not
    // break the list.
    expect(screen.getAllByText(/ - /)).toHaveLength(1)
  })
})

describe('the landing', () => {
  const flipTo = (index: number) => fireEvent(screen.getByTestId('KXCarousel:TestID'), 'snapToItem', index)

  it('keeps chips, page and products in step, without a call for an ad that is not the current one', async () => {
    openScreen('adsAndBooksLanding', {selectedAd: book})
    await screen.findByText('Beans')
    fireEvent.press(screen.getByLabelText('Toys'))
    expect(screen.getByText('Kite')).toBeVisible()
    // A chip without pages takes the selection, but the page and products of Toys stay.
    fireEvent.press(screen.getByLabelText('Soon'))
    expect(screen.getByLabelText('Soon selected')).toBeVisible()
    expect(screen.getByText('Kite')).toBeVisible()
    // Index 1 leads from Kite to Beans here and from Beans to Rice below. It stands for one page
    // on from the shown one, and the first page follows the last.
    flipTo(1)
    expect(screen.getByLabelText('Food selected')).toBeVisible()
    expect(screen.getByText('Beans')).toBeVisible()
    flipTo(1)
    expect(screen.getByText('Rice')).toBeVisible()
    // The book came with the route and isn't named 'Weekly Ad', so nothing has to be fetched.
    expect(sandbox.requests(publications)).toEqual([])
  })

  it('never shows the current ad of the store that was opened before', async () => {
    const selectedAd = {id: '7001', name: 'Weekly Ad'}
    chooseStore('1749')
    const first = openScreen('adsAndBooksLanding', {selectedAd})
    await screen.findByText(productOf('KX10005').name)
    first.unmount()

    answerWith([book])
    openScreen('adsAndBooksLanding', {selectedAd, isComingFromStoreDetail: true, storeId: '1861'})
    // Checked before anything is awaited, so even the first render must be free of the other
    // store's products. Both openings pass the same ad, and only the store tells them apart.
    expect(screen.queryByText(productOf('KX10005').name)).toBeNull()
    await screen.findByText('Beans')
    expect(sandbox.requests(publications).at(-1)?.path).toBe(`${publications}1861`)
  })

  it('shows the service error when the current ad is refused', async () => {
    sandbox.fail('GET', `${publications}*`, 404)
    // The same book under the name 'Weekly Ad' does cause a request, and its failure counts
    // although the route brought pages along.
    openScreen('adsAndBooksLanding', {selectedAd: {...book, name: 'Weekly Ad'}})
    expect(await screen.findByText('Something has gone wrong')).toBeVisible()
  })
})

describe('the viewer', () => {
  // The first press hits the product's area on the page, the second the name on the card that this
  // opens.
  const openCard = async (product: object) => {
    openScreen('fullAdView', {pages: [pageWith(1, 'Beans', product)]})
    fireEvent.press(await screen.findByLabelText('Beans'))
    await pressText('Beans')
  }

  it('opens the product with its first category', async () => {
    // The address is on another site, so the product id decides the route.
    await openCard({productId: 'KX1', categories: ['Food', 'Cans'], appCTAUrl: 'https://elsewhere.example/x'})
    expect(shownRoute()).toMatchObject({name: 'ProductDetail', params: {productId: 'KX1', category: 'Food'}})
    expect(device.tags.find(({name}) => name === 'flyer_item_tap')?.data).toMatchObject({
      customer_id: 'guest',
      product_name: 'Beans',
    })
  })

  it('prefers the product’s address on the chain’s web site', async () => {
    const followLink = jest.fn()
    setLinkRouter(followLink)
    // The two ids differ, so KX2 in the result shows that the address won over the product id.
    await openCard({productId: 'KX1', appCTAUrl: `${sandbox.url}/web/product/KX2`})
    expect(followLink).toHaveBeenCalledWith('kxshop://product/KX2', expect.anything())
  })

  it('keeps the card of a product that has no page', async () => {
    await openCard({})
    expect(screen.getByText('Beans')).toBeVisible()
  })

  it('tries a failed download again, and downloads once for all later shares', async () => {
    // The first call fails and the later ones succeed. Two calls in total are therefore the failed
    // one and the one whose file serves both shares.
    const download = jest.spyOn(files, 'download').mockRejectedValueOnce(new Error('503')).mockResolvedValue()
    openScreen('fullAdView', {pages: [], publicationName: 'Ad 3/5', publicationUrl: `${sandbox.url}/ad.pdf`})
    const share = await screen.findByLabelText('Share Ad')
    fireEvent.press(share)
    await waitFor(() => expect(openAlert()?.message).toMatch('could not be downloaded'))
    for (const count of [1, 2]) {
      // Two presses without a wait between them must give one share, so the list grows by one per
      // round.
      fireEvent.press(share)
      fireEvent.press(share)
      await waitFor(() => expect(device.shared).toHaveLength(count))
    }
    expect(device.shared[1]).toEqual({url: 'file:///documents/Ad 3-5.pdf'})
    expect(download).toHaveBeenCalledTimes(2)
  })

  // The line break at the end of the second name is a control character, so it becomes a dash
  // before trimming could remove it.
  it.each([
    ['../../keys', '-..-keys.pdf'],
    [' Deals: "new"\n', 'Deals- -new--.pdf'],
    [' . ', 'Weekly Ad.pdf'],
    [undefined, 'Weekly Ad.pdf'],
  ])('names the file of %j', (name, file) => expect(pdfFileName(name)).toBe(file))

  it.each([
    [400, {left: 40, top: 80, width: 101, height: 200}],
    [2000, {left: 200, top: 400, width: 504, height: 1000}],
  ])('places an area on a page shown %i wide', (width, area) => {
    // At 400 the scale is 400 / 1000 = 0.4. Left is (1100 - 1000) * 0.4 = 40, top is (250 - 50) *
    // 0.4 = 80, and width is 252 * 0.4 = 100.8, rounded to 101. The area counts from the same
    // origin as the page, so the page's own position is taken off before scaling.
    const page = {left: 1000, top: 50, width: 1000, height: 1400}
    expect(getScaledDimensions(page, {id: 1, left: 1100, top: 250, width: 252, height: 500}, width)).toEqual(
      area,
    )
  })
})

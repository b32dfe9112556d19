/*
 * Opens the product page against the sandbox and checks loading, layout, the cart and the reviews.
 * Most cases prepare answers, open the page, press by test id and compare the screen with the
 * recorded requests and analytics events. Sign-in, stored carts and changed prices have to be in
 * place before the page opens. Answers meant for a second request are prepared only once the first
 * has been shown.
 */
import {StackActions} from '@react-navigation/native'
import {act, fireEvent, render, screen, waitFor, within} from '@testing-library/react-native'
import {Dimensions, StyleSheet} from 'react-native'
import {openScreen, shownRoute, signIn} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {eventsNamed, fill, pressText, waitUntilGone} from '@/test/steps'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {navigationRef} from '@/navigation/navigationRef'
import {defaultReviewStatisticsValue} from '@/normalize/reviews'
import {device} from '@/platform/__mocks__/device'
import {store} from '@/requests/store'
import {reviews} from '@/sandbox/data/reviews'
import {widthOf} from '@/sandbox/pictures/text'
import {cartSuccess} from '@/slices/cart'
import {favoriteAPIFailure} from '@/slices/favorite'
import type {CartRecord} from '@/types/cart'
import {updateEcommTokenInStorage} from '@/utils/userStorage'
import {ReviewComponent} from './reviews/ReviewComponent'

const productId = 'KX10002'
const path = `/product-exp-svc/v1/products/${productId}`

const open = () => openScreen('productDetail', {productId})
/**
 * Waits for the element and takes the first match, since review buttons, for example, occur once
 * per row.
 */
const press = async (testID: string) => fireEvent.press((await screen.findAllByTestId(testID))[0])
/**
 * Leaves out the loading of the cart, so only requests that change it are counted.
 */
const adds = () => sandbox.requests('/cart-exp-svc').filter(({method}) => method !== 'GET')

describe('the page', () => {
  // A missing product gets its own title; the other statuses share the general one.
  it.each([
    [404, 'Product Does Not Exist'],
    [401, 'Something has gone wrong'],
    [503, 'Something has gone wrong'],
  ])('answers status %d with "%s"', async (status, title) => {
    sandbox.fail('GET', path, status)
    open()
    expect(await screen.findByText(title)).toBeVisible()
  })

  it('draws a product with missing and malformed fields, without reviews, recommendations and ads', async () => {
    // Null pictures, a list holding only null, and no price at all. The page must replace each of
    // these without failing.
    sandbox.answer({
      method: 'GET',
      path,
      status: 200,
      body: {id: productId, name: 'Bare', images: null, specifications: [null]},
    })
    // The parts around the product fail too, and the page must still show it, with zero reviews.
    for (const part of ['reviews', 'recommendations']) sandbox.fail('GET', `${path}/${part}`, 404)
    sandbox.fail('POST', '/marketing-exp-svc/*', 404, 'None', {times: 2})
    await signIn()
    open()
    expect(await screen.findByText('Bare')).toBeVisible()
    expect(screen.getByText('Price Unavailable')).toBeVisible()
    expect(screen.getByText(/not available for in-app purchases/)).toBeVisible()
    await press('KXTwoTopTabs:Tab2')
    expect(screen.getByTestId('Pdp:Specifications')).toBeVisible()
    expect(screen.getByText('0 Reviews')).toBeVisible()
  })

  it('tells that a favourite was not saved', async () => {
    await signIn()
    open()
    await screen.findByTestId('ProductTile:Title')
    act(() => {
      // Dispatched straight into the store, so the page is tested on the stored failure alone. It
      // shows its own words, not the message "Refused".
      store.dispatch(favoriteAPIFailure({errorMessage: 'Refused', productId}))
    })
    expect(screen.getByText('Unable to Save')).toBeVisible()
  })

  it('reports the product once, and keeps its statistics under a filter while another is visited', async () => {
    open()
    await screen.findByText('22 reviews')
    // Computes the expected numbers from the same data the sandbox serves, in place of fixed ones.
    const ratings = reviews(new Date()).flatMap(review =>
      review.productId === productId ? review.rating : [],
    )
    // Counts run from five stars down to one: ratings of 5, 5 and 3 would give 2, 0, 1, 0, 0.
    expect(screen.getAllByTestId('RatingDistribution:Count').map(({props}) => props.children)).toEqual(
      [5, 4, 3, 2, 1].map(stars => ratings.filter(rating => rating === stars).length),
    )
    // Filters the list before the visit to the other product. The total of 22 must survive both
    // the filter and the other page's statistics.
    fireEvent.changeText(screen.getByTestId('ReviewSearchTestID'), 'the')
    act(() => navigationRef.dispatch(StackActions.push('ProductDetail', {productId: 'KX10001'})))
    const others = reviews(new Date()).filter(review => review.productId === 'KX10001')
    await screen.findByText(`${others.length} reviews`)
    act(() => navigationRef.goBack())
    // Returning loads the product a second time. The filter is needed because `sandbox.requests`
    // also returns paths below this one, such as the reviews.
    await waitFor(() =>
      expect(sandbox.requests(path).filter(request => request.path === path)).toHaveLength(2),
    )
    await waitUntilGone('Reviews:Loader')
    expect(screen.getByText('22 reviews')).toBeVisible()
    // Two events for two products: the second loading of the first product must not report it
    // again.
    expect(eventsNamed('view_item')).toMatchObject([
      {data: {currency: 'USD', items: [{item_id: productId, item_category2: 'product'}]}},
      {data: {items: [{item_id: 'KX10001'}]}},
    ])
  })
})

describe('the layout', () => {
  // Read before any test changes it, so that `afterEach` can restore the real window.
  const window = Dimensions.get('window')
  const setWindow = (width: number, fontScale: number) =>
    act(() => Dimensions.set({window: {...window, width, fontScale}}))
  afterEach(() => act(() => Dimensions.set({window})))

  // Dividing width by text size shows why the rows differ: 320 / 1 = 320 and 390 / 1.3 = 300 stay
  // a row, 320 / 1.3 = 246 becomes a column. With the limit of 1.3, size 3 also counts as 300;
  // without it 390 / 3 = 130 would be narrower than the column case.
  it.each<[number, number, 'row' | 'column']>([
    [320, 1, 'row'],
    [390, 1.3, 'row'],
    // Texts grow to at most 1.3.
    [390, 3, 'row'],
    [320, 1.3, 'column'],
  ])(
    'in a window of %d points with the text size %d has title and rating in a %s',
    async (width, fontScale, flexDirection) => {
      // Set before opening, so the first layout already uses this window.
      setWindow(width, fontScale)
      open()
      expect(await screen.findByTestId('Pdp:TitleAndRatingView')).toHaveStyle({flexDirection})
    },
  )

  it.each([1, 1.3])('has room for thousands of ratings beside each bar with the text size %d', fontScale => {
    setWindow(390, fontScale)
    // All 2000 ratings have five stars, which puts the longest number beside a single bar.
    const ratings = {
      ...defaultReviewStatisticsValue,
      ratingDistribution: [{ratingValue: 5, count: 2000}],
      totalReviewCount: 2000,
    }
    render(<ReviewComponent reviews={ratings} onScrollToSection={jest.fn()} />)
    const widths = screen
      .getAllByTestId('RatingDistribution:Count')
      .map(({props}) => Number(StyleSheet.flatten(props.style).minWidth))
    // The smallest width is compared, so every count column must hold "2000". A missing `minWidth`
    // becomes NaN and fails the check. The width needed grows with the text size, by 1.3 in the
    // second case.
    expect(Math.min(...widths)).toBeGreaterThanOrEqual(widthOf('2000', {weight: 400}) * 14 * fontScale)
  })
})

describe('adding to the cart', () => {
  // In the second row the service answers with a cart, but the product is not in it, so this
  // counts as not added.
  it.each([
    ['a refusal', {status: 400, body: {errors: [{message: 'Refused'}]}}],
    ['a conflict that left it out', {status: 409, body: {cart: {items: [{productId: 'KX1', quantity: 1}]}}}],
  ])('confirms nothing after %s, whatever cart comes later', async (_, answer) => {
    await signIn()
    sandbox.answer({method: 'POST', path: '/cart-exp-svc/v1/cart', ...answer})
    open()
    await press('addToCart:Action')
    await waitFor(() => expect(adds()).toHaveLength(1))
    // The failed attempt has to be over before the later cart arrives; otherwise that cart could
    // pass for its answer.
    await waitFor(() => expect(screen.getByTestId('addToCart:Action')).not.toBeBusy())
    const cart = {cartId: '1', items: [{productId, quantity: 1}]} as CartRecord
    act(() => {
      // A cart that does hold the product reaches the store by another way. It must neither open
      // the confirmation nor report an addition.
      store.dispatch(cartSuccess({responseData: cart, errorMessage: ''}))
    })
    expect(screen.queryByText('Added to Cart')).toBeNull()
    expect(eventsNamed('add_to_cart')).toEqual([])
  })

  it('adds once by way of the re-login sheet, and then at once, to what the cart holds', async () => {
    // One piece is in the cart beforehand, so the totals below show that new pieces are added to
    // it and do not replace it.
    sandbox.state('carts', {'ann@example.com': {items: [{productId, quantity: 1}]}})
    await signIn()
    await updateEcommTokenInStorage('')
    // List and sale price differ so that the checks can tell which of them is used where.
    sandbox.state('products', {[productId]: {price: {listPrice: 2, salePrice: 1.5}}})
    open()
    // Raises the quantity from 1 to 2 before adding.
    await press('CountAction:AddButton')
    await press('addToCart:Action')
    await fill('KXSecureTextInput:InputText', 'Kovex2026!')
    await press('KXRefreshTokenLogin:LoginButton')
    expect(await screen.findByText('Added to Cart')).toBeVisible()
    // Two pieces at the sale price: 2 × 1.50 = 3.00. The cart then holds 1 + 2 = 3.
    expect(screen.getByTestId('PDPLoggedInUserModalTotalPrice:TestID')).toHaveTextContent('$3.00')
    expect(screen.getByTestId('PDPLoggedInUserModalListPrice:TestID')).toHaveTextContent('$1.50/each')
    expect(screen.getByText('View Cart (3)')).toBeVisible()
    // The sheet interrupts the addition, yet only one request changes the cart.
    expect(adds()).toHaveLength(1)
    expect(eventsNamed('view_item')).toMatchObject([{data: {items: [{price: 1.5}]}}])
    expect(device.tags.find(({name}) => name === 'product_view_details')?.data.product_unit_price).toBe(2)
    // The event counts with the list price: 2 × 2 = 4, while the sheet shows the sale price.
    expect(eventsNamed('add_to_cart')).toMatchObject([{data: {quantity: 2, price: 2, value: 4}}])
    await press('PDPAddToCartModal:Close')
    // This time no password is asked for. Another 2 pieces make 3 + 2 = 5.
    await press('addToCart:Action')
    expect(await screen.findByText('View Cart (5)')).toBeVisible()
    await press('PDPAddToCartModalAddToCartBtn:TestID')
    expect(shownRoute()?.name).toBe('TabCart')
  })

  it('warns in place of confirming when the line was cut', async () => {
    await signIn()
    // The product is in the returned cart, but its line carries a warning, and that decides which
    // message appears.
    const cart = {cartId: '1', items: [{productId, quantity: 6, warning: 'Cut'}]}
    sandbox.answer({method: 'POST', path: '/cart-exp-svc/v1/cart', status: 200, body: {cart}})
    open()
    await press('addToCart:Action')
    expect(await screen.findByText('Maximum Items Reached')).toBeVisible()
    expect(screen.queryByText('Added to Cart')).toBeNull()
  })
})

describe('the reviews', () => {
  // Choosing stars on the second page must also reset the offset. The exact list of queries rules
  // out both `offset=8&size=8&rating=5` and an extra request for the first page without stars.
  it('goes back to the first page with one request when the stars are chosen', async () => {
    open()
    await press('NextPage:TestID')
    await screen.findByText('9-16 of 22 reviews')
    await press('ratingDripDownTestID')
    await pressText('5 stars')
    fireEvent.press(screen.getByText('Show Results'))
    await waitFor(() =>
      expect(sandbox.requests(`${path}/reviews`).map(({query}) => query)).toEqual([
        'offset=0&size=8',
        'offset=8&size=8',
        'offset=0&size=8&rating=5',
      ]),
    )
  })

  it('returns to all stars when those of the chosen number fail', async () => {
    open()
    await screen.findByText('1-8 of 22 reviews')
    // Prepared after the first page has arrived, so the failure meets the request with the stars.
    sandbox.fail('GET', `${path}/reviews`, 400)
    await press('ratingDripDownTestID')
    await pressText('5 stars')
    fireEvent.press(screen.getByText('Show Results'))
    await waitFor(() => expect(sandbox.requests(`${path}/reviews`)).toHaveLength(2))
    expect(await screen.findByText('1-8 of 22 reviews')).toBeVisible()
    // The chosen number must disappear from the filter too, or it would not match the list that is
    // shown.
    expect(screen.queryByText('5 stars')).toBeNull()
  })

  it('returns to the page it came from when the next one fails, and can turn again', async () => {
    open()
    await screen.findByText('1-8 of 22 reviews')
    // Remembered by test id, to prove that the same reviews return and not just the same page
    // text.
    const first = screen.getAllByTestId(/^ProductReview:/).map(({props}) => props.testID)
    sandbox.fail('GET', `${path}/reviews`, 400)
    await press('NextPage:TestID')
    await waitFor(() => expect(sandbox.requests(`${path}/reviews`)).toHaveLength(2))
    expect(await screen.findByText('1-8 of 22 reviews')).toBeVisible()
    expect(screen.getAllByTestId(/^ProductReview:/).map(({props}) => props.testID)).toEqual(first)

    await press('NextPage:TestID')
    await screen.findByText('9-16 of 22 reviews')
    // Three requests in all: the first page, the failed turn and the repeated one. So returning to
    // the first page did not load it again.
    expect(sandbox.requests(`${path}/reviews`).map(({query}) => query)).toEqual([
      'offset=0&size=8',
      'offset=8&size=8',
      'offset=8&size=8',
    ])
  })

  it('remembers a vote that was accepted after the page had closed', async () => {
    // The delay leaves time to close the page before the vote is accepted.
    sandbox.answer({method: 'PUT', path: `${path}/reviews/*`, status: 204, delay: 300})
    open()
    await press('KX:FEEDBACK_APPROPRIATE')
    act(() => navigationRef.goBack())
    // The vote must be stored although its page is gone; otherwise it could be cast again on the
    // next visit.
    await waitFor(() => expect(LocalStorage.getItem(StorageKeys.PDP_REVIEW_FEEDBACK_IDS)).toHaveLength(1))
  })

  it('counts only the accepted vote, once, and offers a refused report again', async () => {
    const feedback = {totalPositiveFeedbackCount: 4, totalNegativeFeedbackCount: 0}
    const reviews = ['A', 'B'].map(id => ({id, sourceClient: 'kovex', feedback}))
    sandbox.answer({method: 'GET', path: `${path}/reviews`, status: 200, body: {reviews, totalResults: 2}})
    // Two failures, for the vote and for the report on review A. Review B accepts its vote.
    sandbox.fail('PUT', `${path}/reviews/A/*`, 400, 'Refused', {times: 2})
    sandbox.answer({method: 'PUT', path: `${path}/reviews/B/*`, status: 204})
    open()
    const [a, b] = (await screen.findAllByTestId(/^ProductReview:/)).map(row => within(row))
    // Waits until the row's loader is gone, so that the next press does not fall into a running
    // request.
    const vote = async (row: typeof a, text: string) => {
      fireEvent.press(row.getByText(text))
      await waitFor(() => expect(row.queryByLabelText('loading')).toBeNull())
    }

    await vote(a, '( 4 ) Yes')
    await vote(a, 'Report')
    await vote(b, '( 4 ) Yes')
    await b.findByText('( 5 ) Yes')
    // B already has its vote, so this press sends nothing.
    await vote(b, '( 0 ) No')
    // The refused vote leaves A at 4, and its report can still be pressed.
    expect(a.getByText('( 4 ) Yes')).toBeVisible()
    expect(a.getByText('Report')).toBeVisible()
    // Vote and report on A plus one vote on B make three; the second press on B would have been
    // the fourth.
    expect(sandbox.requests(`${path}/reviews/`)).toHaveLength(3)
  })
})

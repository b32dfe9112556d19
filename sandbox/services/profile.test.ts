/*
 * Tests the profile routes: login, sign-up with a texted code, the associate check, password
 * reset, the changes a signed-in shopper makes, and the renewal of cart tokens. Gina is a fixture
 * who signs up during the tests, while Ann and Cleo are accounts of the sandbox. Expected tokens
 * and ids are read from the sandbox's accounts, and codes from its state. Within a test the order
 * of the calls matters, because each may change the password, code or token that the next one
 * depends on.
 */
import {gina} from '@/test/fixtures'
import {sandbox} from '@/test/sandbox'
import {call, get, messageOf, post, put, remove} from '../testClient'

const users = '/profile-exp-svc/v1/users'
/**
 * Must be Ann's password in the sandbox's data, because login uses it by default.
 */
const password = 'Kovex2026!'
const login = (email: string, word = password) =>
  post('/profile-exp-svc/v3/users/login', {email, password: word})
/**
 * These are the header names that the handlers for updates and phone verification read. Other
 * routes take the same tokens from the body.
 */
const tokensOf = ({token = '', shopperToken = ''}) => ({
  'x-auth-token': token,
  'x-shopper-token': shopperToken,
})

describe('login', () => {
  it('gives the whole user record', async () => {
    // The spaces and capitals are deliberate: the account must be found all the same, and the
    // answer has the address as stored.
    const {status, body} = await login(' Ann@Example.com ')
    expect(status).toBe(200)
    expect(body).toMatchObject({email: 'ann@example.com', couponWallet: {clippedSummary: {}}})
    // Tells the full store record from the bare one, which has nothing but a storeId.
    expect(Object.keys(body.store).length).toBeGreaterThan(5)
    for (const token of ['token', 'storeLocatorToken', 'shopperToken', 'ecommToken'])
      expect(body[token]).toBeTruthy()
  })

  it('is refused with a wrong password', async () => {
    const reply = await login('ann@example.com', 'wrong')
    expect(reply.status).toBe(401)
    expect(messageOf(reply)).toContain('incorrect')
  })
})

it('takes a new shopper in after the texted code', async () => {
  // Answers 200 for a free address and 409 for a taken one.
  const isFree = async () => (await post(`${users}/email-verification`, {email: gina.email})).status
  const {body} = await post('/profile-exp-svc/v2/users', gina)
  // A sign-up without a confirmed phone number doesn't occupy the address yet, and the right
  // password is still refused with 403.
  expect(await isFree()).toBe(200)
  expect((await login(gina.email, gina.password)).status).toBe(403)

  // Signing up again with the same address gives a new identity id, and the verification must use
  // that newer one.
  const again = await post('/profile-exp-svc/v2/users', gina)
  expect(again.body.ciamId).not.toBe(body.ciamId)
  const verify = (smsCode: string) =>
    post(`/profile-exp-svc/v3/users/${again.body.ciamId}/phone-verify`, {...gina, smsCode})
  // A wrong code leaves the sign-up open, so the right one still works in the next step.
  expect((await verify('000000')).status).toBe(400)
  expect((await verify(sandbox.code(gina.phoneNumber) ?? '')).body.firstName).toBe('Gina')
  // From here on the account is verified, so the same address counts as taken and the login works.
  expect(await isFree()).toBe(409)
  expect((await login(gina.email, gina.password)).status).toBe(200)
})

// The second code is refused as taken although the name fits. In the third case the code is right
// and only the name is wrong, which gives the same 404 as an unknown code.
it.each([
  ['123456789', 'Smith', 200],
  ['987654321', 'Smith', 409],
  ['123456789', 'Jones', 404],
])('checks associate %s %s', async (iamAssociateCode, lastName, status) => {
  const reply = await post('/profile-exp-svc/v1/employees/verify', {lastName, iamAssociateCode})
  expect(reply.status).toBe(status)
})

it('resets a forgotten password by the code of the mail', async () => {
  expect((await post(`${users}/password-recovery`, {email: 'nobody@example.com'})).status).toBe(404)
  await post(`${users}/password-recovery`, {email: 'ann@example.com'})
  // A wrong token must not end the recovery, since the next call uses the right one.
  expect((await post(`${users}/password-reset`, {token: 'OLD', newPassword: 'New12345!'})).status).toBe(400)
  expect((await post(`${users}/password-reset`, {token: 'RESET1', newPassword: 'New12345!'})).status).toBe(
    200,
  )
  expect((await login('ann@example.com')).status).toBe(401)
  expect((await login('ann@example.com', 'New12345!')).status).toBe(200)
})

describe('a signed-in shopper', () => {
  // A function, not a constant, so that each use sees the account as it is then, with its current
  // tokens.
  const ann = () => sandbox.user('ann@example.com')
  // The ids and tokens that the app sends in the body of its requests. Fields in `change` below
  // replace them, which is how the tests send a new address.
  const ids = () => {
    const {cid, ciamId, token, shopperToken, email} = ann()
    return {cid, ciamId, token, shopperToken, email}
  }
  const update = (change: object, headers = tokensOf(ann())) =>
    put(`/profile-exp-svc/v2/users/${ann().cid}`, {...ids(), ...change}, headers)

  it('changes the profile, and later answers show it', async () => {
    expect((await update({firstName: 'Anna', lastName: 'Bell'})).body.firstName).toBe('Anna')
    const {body} = await post(`${users}/${ann().cid}`, ids())
    expect(body).toMatchObject({firstName: 'Anna', lastName: 'Bell', token: ann().token})
  })

  it('keeps the orders under a new email address', async () => {
    // Taken before the address changes: the same cart token must still open the orders, which are
    // now asked for under the new address.
    const {ecommToken = ''} = ann()
    await update({email: 'anna@example.com'})
    const orders = '/order-exp-svc/v2/orders?email=anna@example.com'
    expect((await get(orders, {token: ecommToken})).body.orders.length).toBeGreaterThan(10)
  })

  it('is refused with another token', async () => {
    // Wrong tokens are tried both ways, in the headers for the update and in the body for reading
    // the profile.
    const reply = await update({firstName: 'Eve'}, {'x-auth-token': 'other', 'x-shopper-token': 'other'})
    expect(reply.status).toBe(401)
    expect((await post(`${users}/${ann().cid}`, {...ids(), token: 'other'})).status).toBe(401)
  })

  it('moves to a new phone number with the newest code only', async () => {
    // The body has no token field, which makes this a request for a code and not a change of the
    // profile.
    const ask = async () =>
      (await put(`/profile-exp-svc/v2/users/${ann().cid}`, {phoneNumber: '7575550188'}, tokensOf(ann()))).body
        .ciamuuid
    // The second request replaces the first. The code is 123456 both times, so the refusal below
    // can only come from the outdated id.
    const old = await ask()
    const id = await ask()
    const verify = (verificationId: string) =>
      post(
        `/profile-exp-svc/v3/users/${verificationId}/phone-verify`,
        {phoneNumber: '7575550188', smsCode: '123456', cid: ann().cid, termsApproved: true},
        tokensOf(ann()),
      )
    expect((await verify(old)).status).toBe(400)
    expect((await verify(id)).body.phoneNumber).toBe('7575550188')
  })

  it('changes the password', async () => {
    const change = (word: string) =>
      post(`${users}/${ann().cid}/password-change`, {...ids(), password: word, newPassword: 'New12345!'})
    // A wrong current password is a 400, not a 401, because the tokens of the request are fine.
    expect((await change('wrong')).status).toBe(400)
    expect((await change(password)).body.message).toBeTruthy()
    expect((await login('ann@example.com', 'New12345!')).status).toBe(200)
  })

  it('makes a store the own one, by id or number', async () => {
    const {body} = await post('/store-exp-svc/v2/stores/search', {searchValue: '23320', searchRadius: '500'})
    // Another store than the current one, or the last check would pass without any change.
    const store = body.stores.find((other: {storeId: string}) => other.storeId !== ann().store?.storeId)
    const choose = (storeid: string, storeLocatortoken = ann().storeLocatorToken) =>
      put(`${users}/${ann().cid}/stores/${storeid}`, {...ids(), storeLocatortoken, storeid})
    expect((await choose(store.storeNumber, 'other')).status).toBe(401)
    // The store is chosen by its number, yet the account must end up with its id.
    expect((await choose(store.storeNumber)).body.message).toBeTruthy()
    expect(ann().store?.storeId).toBe(store.storeId)
  })

  it('is gone after the deletion', async () => {
    const {cid, ciamId} = ann()
    // Read before the deletion, because there is no account to take the tokens from afterwards.
    const body = ids()
    expect((await remove(`/profile-exp-svc/v2/users/${ciamId}`)).status).toBe(204)
    expect((await post(`${users}/${cid}`, body)).status).toBe(401)
    expect((await login('ann@example.com')).status).toBe(401)
  })
})

it('gives no customer id twice', async () => {
  const register = async (email: string) =>
    (await post('/profile-exp-svc/v2/users', {...gina, email})).body.cid
  // One account is added and another removed, so an id made from the number of accounts would
  // repeat here.
  const first = await register('one@example.com')
  await remove(`/profile-exp-svc/v2/users/${sandbox.user().ciamId}`)
  expect(await register('two@example.com')).not.toBe(first)
})

it('serves a shopper without a customer id by the identity id', async () => {
  const {ciamId, token, shopperToken} = sandbox.user('cleo@example.com')
  const body = {ciamId, token, shopperToken}
  // The flag tells the server to compare the path with the identity id. Without it the customer id
  // is expected there, and the same request is refused.
  expect((await post(`${users}/${ciamId}`, {...body, nonTavloCouponUser: true})).body.ciamId).toBe(ciamId)
  expect((await post(`${users}/${ciamId}`, body)).status).toBe(400)
})

it('renews a cart token that has not run out', async () => {
  const refresh = (ecommToken = '') =>
    call('PUT', '/profile-exp-svc/v3/users/refresh-token', {}, {ecommToken})
  const {ecommToken} = sandbox.user('ann@example.com')
  const renewed = await refresh(ecommToken)
  expect(renewed.body.ecommToken).not.toBe(ecommToken)

  // With this setting the token of the first login has already run out and can't be renewed, while
  // the next login gives a good one. The cart must refuse the first token too.
  sandbox.state('users', {'ann@example.com': {withExpiredEcommToken: true}})
  const first = (await login('ann@example.com')).body.ecommToken
  expect((await refresh(first)).status).toBe(401)
  const second = (await login('ann@example.com')).body.ecommToken
  expect((await refresh(second)).status).toBe(200)
  expect((await get('/cart-exp-svc/v2/cart', {token: first})).status).toBe(401)
})

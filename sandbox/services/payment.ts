/*
 * Plays the part of a wallet provider: it starts a payment for a cart and serves the web pages on
 * which the shopper approves or cancels it. The app opens the redirect address and can tell the
 * outcome from the address it ends on. Approval isn't recorded in the state; its proof is the
 * payer's id in the approved address.
 */
import {randomUUID} from 'node:crypto'
import {cartOwner} from '../accounts'
import {SERVER} from '../data/picture'
import {type Handler, ok, Refusal, type Route} from '../router'
import {linesOf, totalsOf} from './cart'
import {htmlPage} from './webPages'

const folder = '/web/wallet-payment'

const startPayment: Handler = (call, state) => {
  const account = cartOwner(call, state.accounts)
  const lines = linesOf(state, account)
  if (call.params.cartId !== account.cart.cartId || lines.length === 0) {
    throw new Refusal(404, 'We could not find this cart')
  }
  const paymentId = `PAY-${randomUUID()}`
  // The total is fixed at this moment. If the cart changes afterwards, placing the order with this
  // payment is refused.
  const payment = {cartId: account.cart.cartId, payerId: `P${account.ciamId}`, total: totalsOf(lines).total}
  state.payments.set(paymentId, payment)
  return ok({
    redirectURL: `${SERVER}${folder}/approval?payment=${paymentId}`,
    returnURL: `${SERVER}${folder}/approved`,
    cancelURL: `${SERVER}${folder}/cancelled`,
    paymentId,
    total: payment.total,
    currency: 'USD',
    invoiceNumber: `INV-${state.payments.size}`,
    createTime: new Date().toISOString(),
    state: 'created',
  })
}

const approvalPage: Handler = ({query}, state) => {
  const paymentId = query.get('payment') ?? ''
  const payment = state.payments.get(paymentId)
  if (!payment)
    return htmlPage('Payment not found', '<p>This payment has ended. Please start again.</p>', 404)
  // The token is the payment id with EC- in place of PAY-, whose four characters are cut off.
  // PayerID has to match the stored one when the order is placed.
  const approved = new URLSearchParams({token: `EC-${paymentId.slice(4)}`, PayerID: payment.payerId})
  return htmlPage(
    'Approve your payment',
    `<p>Pay <strong>$${payment.total.toFixed(2)}</strong> to Kovex?</p>
<p><a class="button" id="approve" href="${folder}/approved?${approved}">Approve</a></p>
<p><a id="cancel" href="${folder}/cancelled">Cancel and return</a></p>`,
  )
}

export const paymentRoutes: Route[] = [
  ['POST', '/payment-exp-svc/v1|v2/payment/:cartId', startPayment],
  ['GET', `${folder}/approval`, approvalPage],
  ['GET', `${folder}/approved`, () => htmlPage('Thank you', '<p>Your payment is approved.</p>')],
  ['GET', `${folder}/cancelled`, () => htmlPage('Cancelled', '<p>You have not paid.</p>')],
]

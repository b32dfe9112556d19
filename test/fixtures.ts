import {products} from '@/sandbox/data/products'

/** The sandbox's shopper with data for every feature. */
export const ann = {email: 'ann@example.com', password: 'Kovex2026!'}

/** A registration that the sandbox accepts. */
export const gina = {
  email: 'gina@example.com',
  password: 'Secret123!',
  phoneNumber: '7575550177',
  firstName: 'Gina',
  lastName: 'Hart',
  termsApproved: true,
  emailOptin: true,
  smsOptin: true,
  zipcode: '23320',
}

/** The message for a failure without a specific reason. */
export const genericText = 'An error occurred. Please try again later.'

/** The sandbox's record of a product. */
export const productOf = (productId: string) => {
  const product = products().find(({id}) => id === productId)
  if (!product) throw new Error(`There is no product ${productId}`)
  return product
}

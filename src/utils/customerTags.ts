import type {UserRecord} from '../types/user'

const unknown = 'Unknown'

/** What the tag manager learns of the shopper. */
export const customerTags = (user: UserRecord | null) => ({
  currency: 'USD',
  customer_city: user?.city || unknown,
  customer_state: user?.state || unknown,
  customer_zip: user?.zipcode || unknown,
  customer_email: user?.email || 'unknown@example.com',
  customer_id: user?.cid || 'guest',
})

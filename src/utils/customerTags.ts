import type {UserRecord} from '@/types/user'

const unknown = 'Unknown'

/** The shopper's data for the tag manager. */
export const customerTags = (user: UserRecord | null) => ({
  currency: 'USD',
  customer_city: user?.city || unknown,
  customer_state: user?.state || unknown,
  customer_zip: user?.zipcode || unknown,
  customer_email: user?.email || 'unknown@example.com',
  customer_id: user?.cid || 'guest',
})

/** The same without default values. The stored profile has no city or state. */
export const profileTags = (user: UserRecord | null) => ({
  currency: 'USD',
  customer_city: '',
  customer_state: '',
  customer_zip: user?.zipcode,
  customer_email: user?.email,
  customer_id: user?.cid,
})

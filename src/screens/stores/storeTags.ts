/*
 * Names the store directory's events and builds customer tags from the stored profile, with or
 * without defaults for missing data.
 */
import {readProfile} from '@/localStorage/profile'
import type {UserRecord} from '@/types/user'
import {customerTags} from '@/utils/customerTags'

export const storeTags = {
  browseStart: 'store_directory_browse_start',
  searchResult: 'store_directory_search_result',
  detailsOpen: 'store_directory_details_open',
}

/** With default values for missing data. */
export const readCustomerTags = () => {
  // Takes `currency` out by destructuring, so that the other tags pass through unchanged.
  const {currency: _, ...tags} = customerTags(readProfile())
  return tags
}

/** Without default values: missing data is undefined. */
export const readPlainCustomerTags = () => {
  // Without a profile, `{}` makes all five values undefined instead of throwing.
  const {city, state, zipcode, email, cid}: UserRecord = readProfile() ?? {}
  return {
    customer_city: city,
    customer_state: state,
    customer_zip: zipcode,
    customer_email: email,
    customer_id: cid,
  }
}

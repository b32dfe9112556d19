/*
 * Answers one address path in three ways, chosen by the first query parameter present: search
 * suggests, address verifies, and id looks up. All three read the addresses in the shared state
 * and change nothing.
 */
import type {AddressData} from '../data/types'
import {type Handler, ok, Refusal, type Route} from '../router'
import type {State} from '../state'

const MOST_SUGGESTIONS = 10

const details = ({addressLine1, addressLine2, city, state, zipCode}: AddressData) => ({
  addressLine1,
  ...(addressLine2 && {addressLine2}),
  city,
  state,
  zipCode,
})

const oneLine = ({addressLine1, addressLine2, city, state, zipCode}: AddressData) =>
  `${[addressLine1, addressLine2].filter(Boolean).join(' ')}, ${city} ${state} ${zipCode.slice(0, 5)}`

/**
 * Makes spellings comparable: "12 Oak St., Apt. 4" becomes "12 oak st apt 4".
 */
const plain = (text: string) =>
  text
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, ' ')
    .trim()

const suggest = (state: State, text: string) => {
  const addresses = state.addresses.all().map(address => ({id: address.id, suggestion: oneLine(address)}))
  // An empty search is contained in every line, so it yields the first ten addresses.
  const found = addresses.filter(({suggestion}) => plain(suggestion).includes(plain(text)))
  return ok({addresses: found.slice(0, MOST_SUGGESTIONS)})
}

/** Whether both addresses are the same house, even if the spelling or the town differs. */
const isSameHouse = (one: string, other: string) => {
  // Only the first two words count, so "12 Oak St" and "12 Oak Avenue" are the same house.
  const [number, street] = plain(one).split(' ')
  const [otherNumber, otherStreet] = plain(other).split(' ')
  return number === otherNumber && street === otherStreet
}

const verify = (state: State, text: string) => {
  // "12 Oak St, Apt 4, Norfolk VA 23510" splits at the last comma: the line keeps "Apt 4",
  // followed by the city, state and ZIP code. Without a match every part is empty and the address
  // is refused.
  const [, line = '', city = '', region = '', zipCode = ''] =
    /^(.*), *([^,]*?) +(\w{2}) +(\d{5}(?:-\d{4})?)$/.exec(text.trim()) ?? []
  if (!line) throw new Refusal(400, 'The address is not complete')
  const entered = {addressLine1: line.trim(), city, state: region, zipCode}
  const near = state.addresses
    .all()
    .filter(address => isSameHouse(address.addressLine1, entered.addressLine1))
  const isKnown = near.some(
    address =>
      plain(`${address.addressLine1} ${address.city} ${address.state}`) ===
        plain(`${line} ${city} ${region}`) && address.zipCode.slice(0, 5) === zipCode.slice(0, 5),
  )
  // An address with no similar house on record is returned as entered, without a suggestion.
  return ok({
    addressDetails: entered,
    ...(!isKnown && near.length > 0 && {suggestedAddress: near.map(details)}),
  })
}

const getAddress: Handler = ({query}, state) => {
  const search = query.get('search')
  if (search !== null) return suggest(state, search)
  const address = query.get('address')
  if (address !== null) return verify(state, address)
  const known = state.addresses.get(query.get('id') ?? '')
  if (!known) throw new Refusal(404, 'We could not find this address')
  return ok({addressDetails: details(known)})
}

export const addressRoutes: Route[] = [['GET', '/address-exp-svc/v1/address', getAddress]]

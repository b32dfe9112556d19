/*
 * Holds the card form and turns its text into card details. Typing passes through the filters into
 * the field state and adjusts the marks. Validation checks all fields together and returns the
 * card only if none is at fault.
 */
import {type FilterModes, filterText} from '@/components/inputs/cardInputFilters'
import type {CardDetails} from '@/types/payment'
import {isValidCardCVV, isValidCardExpiry, isValidCardNumber} from '@/utils/cards'
import {isEmpty} from '@/utils/validators'
import type {CardField, FieldMoves} from './fieldMoves'
import {useFormFields} from './useFormFields'

export const cardFilters: Record<CardField, FilterModes> = {
  name: {disableSpecialCharNumbers: true},
  number: {disableSpecialCharAlphabets: true},
  expiry: {disableCharsForExpiry: true},
  securityCode: {disableSpecialCharAlphabets: true},
}

/**
 * The rules stand in screen order, and the filter keeps it, so the first fault is the one to
 * scroll to. The security code is checked together with the card number.
 */
const findFaults = ({name, number, expiry, securityCode}: Record<CardField, string>) => {
  const rules: [CardField, boolean][] = [
    ['name', !isEmpty(name)],
    ['number', isValidCardNumber(number)],
    ['expiry', isValidCardExpiry(expiry)],
    ['securityCode', isValidCardCVV(securityCode, number)],
  ]
  return rules.filter(([, isKept]) => !isKept).map(([field]) => field)
}

/** The card form's values. They are stored nowhere else, and are gone once the sheet unmounts. */
export const useCardDetailsComponent = (moves: FieldMoves, nameOnCard = '') => {
  const {values, marked, setMarked, change} = useFormFields<CardField>({
    name: nameOnCard,
    number: '',
    expiry: '',
    securityCode: '',
  })

  // `typed` may contain characters that the field filters out.
  const onChange = (field: CardField, typed: string) => {
    const text = filterText(typed, values[field], cardFilters[field])
    // Typing never newly marks a number; it only removes the mark once the number is valid. An
    // expiry is marked while it is invalid, and the other fields lose their mark on any change.
    if (field === 'number') change(field, text, marked.includes(field) && !isValidCardNumber(text))
    else change(field, text, field === 'expiry' && !isValidCardExpiry(text))
  }

  /** Returns the card, or marks the invalid fields, scrolls to the first and returns undefined. */
  const validate = (): CardDetails | undefined => {
    const faults = findFaults(values)
    setMarked(faults)
    if (faults.length > 0) {
      // A filled but invalid number or expiry is not focused. With a wrong number and an empty
      // security code, the code gets the focus while the form scrolls to the number.
      const focused = faults.find(field => isEmpty(values[field]) || field === 'securityCode')
      if (focused) moves.focus(focused)
      moves.scrollTo(faults[0])
      return undefined
    }
    const {name, number, expiry, securityCode} = values
    // An expiry of 04/29 gives the month 04 and the year 29.
    const [expirationMonth, expirationYear] = expiry.split('/')
    return {name: name.trim(), number, expirationMonth, expirationYear, securityCode}
  }

  return {values, marked, onChange, validate}
}

export type CardForm = ReturnType<typeof useCardDetailsComponent>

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

const findFaults = ({name, number, expiry, securityCode}: Record<CardField, string>) => {
  const rules: [CardField, boolean][] = [
    ['name', !isEmpty(name)],
    ['number', isValidCardNumber(number)],
    ['expiry', isValidCardExpiry(expiry)],
    ['securityCode', isValidCardCVV(securityCode, number)],
  ]
  return rules.filter(([, isKept]) => !isKept).map(([field]) => field)
}

/** The card's entries. They live here only, and end with the sheet. */
export const useCardDetailsComponent = (moves: FieldMoves, nameOnCard = '') => {
  const {values, marked, setMarked, change} = useFormFields<CardField>({
    name: nameOnCard,
    number: '',
    expiry: '',
    securityCode: '',
  })

  // A field reports what was typed, also what it doesn't show.
  const onChange = (field: CardField, typed: string) => {
    const text = filterText(typed, values[field], cardFilters[field])
    if (field === 'number') change(field, text, marked.includes(field) && !isValidCardNumber(text))
    else change(field, text, field === 'expiry' && !isValidCardExpiry(text))
  }

  /** The card, or nothing after marking what is wrong and moving there. */
  const validate = (): CardDetails | undefined => {
    const faults = findFaults(values)
    setMarked(faults)
    if (faults.length > 0) {
      const focused = faults.find(field => isEmpty(values[field]) || field === 'securityCode')
      if (focused) moves.focus(focused)
      moves.scrollTo(faults[0])
      return undefined
    }
    const {name, number, expiry, securityCode} = values
    const [expirationMonth, expirationYear] = expiry.split('/')
    return {name: name.trim(), number, expirationMonth, expirationYear, securityCode}
  }

  return {values, marked, onChange, validate}
}

export type CardForm = ReturnType<typeof useCardDetailsComponent>

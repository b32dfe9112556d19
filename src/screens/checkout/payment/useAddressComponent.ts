/*
 * Holds the billing address form and turns its values into the address for the gateway. Text
 * arrives from three sides: the address added before, the shopper's typing, and a completed
 * suggestion from the store. All of it lands in the same field state, which also tracks the marks
 * for invalid fields. Validation reads that state and either returns the address or marks the
 * faults.
 */
import {useEffect, useEffectEvent} from 'react'
import {type FilterModes, filterText} from '@/components/inputs/cardInputFilters'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {useAppSelector} from '@/slices/hooks'
import type {AddressDetails} from '@/types/address'
import type {BillingAddressDetails, PaymentInstrumentsCBS} from '@/types/payment'
import {findAddressFaults, shortZip} from './billingAddress'
import type {AddressField, FieldMoves} from './fieldMoves'
import {useAddressTypeahead} from './useAddressTypeahead'
import {useFormFields} from './useFormFields'

/**
 * Fields without an entry here are filtered with empty options.
 */
export const addressFilters: Partial<Record<AddressField, FilterModes>> = {
  firstName: {disableSpecialCharNumbers: true},
  lastName: {disableSpecialCharNumbers: true},
  phone: {disableSpecialCharAlphabets: true, isPhone: true},
}

/** The billing address form, prefilled with the address of the card added before. */
export const useAddressComponent = (moves: FieldMoves, billAddress: PaymentInstrumentsCBS['billAddress']) => {
  // These are starting values only; a later change of the address doesn't reset the form. The
  // second line starts empty because the saved record has no field for it.
  const {values, marked, setMarked, change} = useFormFields<AddressField>({
    firstName: billAddress?.firstName ?? '',
    lastName: billAddress?.lastName ?? '',
    addressLine1: billAddress?.address1 ?? '',
    addressLine2: '',
    city: billAddress?.locality ?? '',
    state: billAddress?.administrativeArea ?? '',
    zipCode: shortZip(billAddress?.postalCode),
    phone: billAddress?.phoneNumber ?? '',
  })
  const {completeAddData, completeAddLoading} = useAppSelector(state => state.completeAddressReducer)

  // Replaces all four fields, blanking those that the completion lacks, so that parts of two
  // addresses never mix. A blanked field keeps its mark if it had one, a filled one loses it.
  const fillIn = ({addressLine1, city, state, zipCode}: AddressDetails = {}) => {
    const completed: [AddressField, string | undefined][] = [
      ['addressLine1', addressLine1],
      ['city', city],
      ['state', state],
      ['zipCode', shortZip(zipCode)],
    ]
    for (const [field, text] of completed) change(field, text ?? '', !text && marked.includes(field))
  }
  // Reads the current marks without making them a dependency. Otherwise a change of marks would
  // run the effect again and overwrite the shopper's edits.
  const onCompleted = useEffectEvent(fillIn)
  useEffect(() => {
    // A failed completion leaves an empty record or list.
    if (completeAddData && Object.keys(completeAddData).length > 0) onCompleted(completeAddData)
  }, [completeAddData])
  // Choosing the same suggestion again leaves the store unchanged, so the effect above wouldn't
  // run and the fields are filled directly.
  const typeahead = useAddressTypeahead(values.addressLine1, () => fillIn(completeAddData))

  // `typed` may contain characters that the field filters out.
  const onChange = (field: AddressField, typed: string) => {
    // A pasted 12345-6789 is cut to 12345 before filtering.
    const text = field === 'zipCode' ? shortZip(typed) : typed
    change(field, filterText(text, values[field], addressFilters[field] ?? {}))
    if (field === 'addressLine1') typeahead.setHideResults(false)
  }

  /** Returns the address, or marks the invalid fields and returns undefined. */
  const validate = ({movesToFault}: {movesToFault: boolean}): BillingAddressDetails | undefined => {
    // The faults are in screen order, so the first one is the topmost.
    const faults = findAddressFaults(values)
    setMarked(faults)
    if (faults.length > 0) {
      if (movesToFault) {
        moves.focus(faults[0])
        moves.scrollTo(faults[0])
      }
      return undefined
    }
    // The field hides a known ZIP+4 extension. It is sent as long as the field's five digits match.
    const knownZipCodes = [completeAddData?.zipCode, billAddress?.postalCode]
    // With a completed 12345-6789, the field value 12345 is sent as 12345-6789, but an edited
    // 54321 goes out as typed. The completed address is checked before the saved one.
    return {
      firstName: values.firstName.trim(),
      lastName: values.lastName.trim(),
      address1: values.addressLine1,
      address2: values.addressLine2,
      city: values.city,
      state: values.state,
      zipCode: knownZipCodes.find(known => shortZip(known) === values.zipCode) ?? values.zipCode,
      phoneNumber: values.phone,
      email: LocalStorage.getItem<string>(StorageKeys.USER_EMAIL) ?? null,
    }
  }

  return {values, marked, onChange, validate, typeahead, isCompleting: completeAddLoading}
}

export type AddressForm = ReturnType<typeof useAddressComponent>

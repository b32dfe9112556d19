import {useEffect, useEffectEvent, useState} from 'react'
import {Keyboard} from 'react-native'
import {useRequest} from '@/hooks/useRequest'
import {ADDRESS_TYPEAHEAD_ACTION, COMPLETE_ADDRESS_BY_ID_ACTION} from '@/requests/actions'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import type {AddressSuggestion} from '@/types/address'
import {findAddressData} from './billingAddress'

/**
 * Two characters search nothing and show nothing; three do.
 */
const SHORTEST_SEARCH = 3

/**
 * Suggestions for address line 1. The full address of the chosen one is loaded into `completeAddressReducer`.
 * `onChosenAgain` is called instead if it is there already.
 */
export const useAddressTypeahead = (addressLine1: string, onChosenAgain: () => void) => {
  const dispatch = useAppDispatch()
  const [addressList, setAddressList] = useState<AddressSuggestion[]>([])
  const [hideResults, setHideResults] = useState(true)
  const [chosenId, setChosenId] = useState('')
  const isCompleted = useAppSelector(state => Boolean(state.completeAddressReducer.completeAddData?.city))
  const isLongEnough = addressLine1.length >= SHORTEST_SEARCH

  const {send} = useRequest(ADDRESS_TYPEAHEAD_ACTION, {
    select: state => state.addressTypeAheadReducer.addressData,
    onAnswer: list => {
      // An empty answer keeps the previous list, whose entries can still match the text.
      if (Array.isArray(list) && list.length > 0) setAddressList(list)
    },
  })
  const search = useEffectEvent((searchText: string) => send({searchText}))
  // A prefilled or completed line also triggers a search, but the results stay hidden until the
  // shopper types.
  useEffect(() => {
    if (isLongEnough) search(addressLine1)
  }, [isLongEnough, addressLine1])

  const choose = ({id: addressId = ''}: AddressSuggestion) => {
    setHideResults(true)
    setChosenId(addressId)
    Keyboard.dismiss()
    // Here chosenId is still the previous choice, because the update above applies from the next
    // render. A suggestion without an ID only closes the list.
    if (addressId && addressId === chosenId && isCompleted) onChosenAgain()
    else if (addressId) dispatch(COMPLETE_ADDRESS_BY_ID_ACTION({addressId}))
  }

  return {
    suggestions: isLongEnough && !hideResults ? findAddressData(addressList, addressLine1) : [],
    setHideResults,
    choose,
  }
}

import {useState} from 'react'
import type {StoreSearchRequest} from '@/api/stores'
import {showApiErrorAlert} from '@/components/toasts/KXErrorView'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import type {StoreRecord} from '@/types/store'
import {useStoreSearch} from '../useStoreSearch'

type Options = {
  /** Whether the search is for a typed text. */
  isTyped: boolean
  onFailed: () => void
}

/** The results of the finder's searches. If a search finds nothing, the previous stores stay. */
export const useFoundStores = ({isTyped, onFailed}: Options) => {
  const [storesList, setStoresList] = useState<StoreRecord[]>([])
  const [searchManuallyDone, setSearchManuallyDone] = useState(false)
  const [errorCode, setErrorCode] = useState<number>()
  const [isNoStoreAlertOpen, setIsNoStoreAlertOpen] = useState(false)

  const {search, isSearching} = useStoreSearch({
    onFound: stores => {
      if (stores.length > 0) {
        setStoresList(stores)
        if (isTyped) setSearchManuallyDone(true)
      } else if (isAppZV()) setIsNoStoreAlertOpen(true)
      else showApiErrorAlert(getLocalizedString('store.noStoreError'))
    },
    onFailed: ({statusCode = 0, isAlerted}) => {
      onFailed()
      if (statusCode === 404 || statusCode >= 500) setErrorCode(statusCode)
      // Without an alert the previous stores would look like the result.
      else if (!isAlerted) showApiErrorAlert(getLocalizedString('error.message'))
    },
  })

  return {
    search: (request: StoreSearchRequest) => {
      setErrorCode(undefined)
      search(request)
    },
    isSearching,
    storesList,
    searchManuallyDone,
    errorCode,
    isNoStoreAlertOpen,
    closeNoStoreAlert: () => setIsNoStoreAlertOpen(false),
  }
}

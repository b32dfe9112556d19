import {NavigationRouteContext} from '@react-navigation/native'
import {use, useEffect, useEffectEvent, useState} from 'react'
import {useIsFocused} from '@/hooks/useFocus'
import {useOnForeground} from '@/hooks/useOnForeground'
import {useRequest} from '@/hooks/useRequest'
import {usePreferredStore} from '@/hooks/useStored'
import {PUBLICATIONS_SCREEN} from '@/normalize/weeklyAd'
import {GET_ADDS_AND_BOOKS} from '@/requests/actions'
import {resetError} from '@/slices/error'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import {getErrorSelector} from '@/slices/selectors'
import type {ScreenProps} from '@/types/routes'
import type {PublicationRecord} from '@/types/weeklyAd'

type Answer = {
  storeNumber: string
  publicationList: PublicationRecord[]
  errorCode?: number
  hasFailed: boolean
}

/** The route params of the list screen. Empty on the home screen. */
export const useAdsBooksParams = (): NonNullable<ScreenProps<'AdsBooks'>['route']['params']> =>
  use(NavigationRouteContext)?.params ?? {}

/**
 * The publications of the current store, reloaded whenever the screen gains focus, the app returns to the foreground or
 * the store changes.
 */
export const useAdsAndBooks = () => {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const params = useAdsBooksParams()
  const preferredStore = usePreferredStore()
  const errorScreen = useAppSelector(state => getErrorSelector(state).screenName)
  const [answer, setAnswer] = useState<Answer>()
  // A request for the app's return to the foreground. It shows no loader, and its failure keeps the shown list.
  const [isForReturn, setIsForReturn] = useState(false)

  const storeNumber = (params.isComingFromStoreDetail && params.storeId) || preferredStore?.storeNumber
  const own = answer?.storeNumber === storeNumber ? answer : undefined

  const {send, isBusy} = useRequest(GET_ADDS_AND_BOOKS, {
    select: state => ({...state.adsAndBooksReducer, error: getErrorSelector(state)}),
    onAnswer: ({publicationList, dataError, error}, {storeId}) => {
      // After an empty or failed response, the last publications of the same store stay.
      const lastList = answer?.storeNumber === storeId ? answer.publicationList : []
      if (dataError && isForReturn && lastList.length > 0) return
      setAnswer({
        storeNumber: storeId,
        publicationList: publicationList.length > 0 ? publicationList : lastList,
        errorCode: error.screenName === PUBLICATIONS_SCREEN ? error.errorCode : undefined,
        hasFailed: Boolean(dataError),
      })
    },
  })

  const request = (storeId: string, isReturn = false) => {
    setIsForReturn(isReturn)
    if (errorScreen === PUBLICATIONS_SCREEN) dispatch(resetError())
    send({storeId})
  }
  const load = useEffectEvent(request)
  useEffect(() => {
    if (isFocused && storeNumber) load(storeNumber)
  }, [isFocused, storeNumber])
  useOnForeground(() => {
    if (storeNumber) request(storeNumber, true)
  })

  const publicationList = own?.publicationList ?? []
  return {
    /** True until there is something to show. During a reload the current list stays. */
    isLoading: Boolean(storeNumber) && (!own || (isBusy && !isForReturn && publicationList.length === 0)),
    publicationList,
    /** The status code, if this screen's latest request has failed. */
    errorCode: own?.errorCode,
    /** True if there was no response and there is no earlier list. */
    isUnanswered: own?.hasFailed && !own.errorCode && publicationList.length === 0,
    retry: () => storeNumber && request(storeNumber),
    showBackIcon: Boolean(params.isNotComingFromBottomTab || params.isComingFromDeepLink),
    isComingFromStoreDetail: params.isComingFromStoreDetail ?? false,
    storeAddress: params.storeAddress,
  }
}

/*
 * Requests the content of an occasion and keeps the answer in local state, apart from the shared
 * slices it arrives through. An effect sends the request for the given name, and the returned load
 * sends it again for a retry.
 */
import {useEffect, useEffectEvent, useState} from 'react'
import {useRequest} from '@/hooks/useRequest'
import {GET_OCCASION_CONTENT_API} from '@/requests/actions'
import {resetError} from '@/slices/error'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import {getErrorSelector} from '@/slices/selectors'
import type {HomeContentBlock} from '@/types/content'
import {HomeBlockType, OccasionTileType} from '@/types/homeBlocks'
import {readBlocks} from '../feed/blockFields'

const headRows: HomeContentBlock[] = [
  {type: HomeBlockType.DEFAULT_COMPONENT},
  {type: OccasionTileType.SEARCH_COMPONENT},
]

/** The `screenName` of a failed request in the error slice. */
const errorSlotName = 'Product'

/** Loads the occasion once. Ignores an earlier page's document and other screens' errors. */
export const useLandingOccasion = (occasionName: string) => {
  const dispatch = useAppDispatch()
  // The error slice is shared, so an error left under this slot name is cleared before sending;
  // otherwise it could pass for this request's own.
  const holdsOldError = useAppSelector(state => getErrorSelector(state).screenName === errorSlotName)
  const [answer, setAnswer] = useState<{blocks: HomeContentBlock[]; errorCode?: number}>()

  const {send, isBusy} = useRequest(GET_OCCASION_CONTENT_API, {
    select: state => ({...state.occasionReducer, error: getErrorSelector(state)}),
    onAnswer: ({occasionContentSuccess, occasionContentData, error}) => {
      const hasOwnError = !occasionContentSuccess && error.screenName === errorSlotName
      setAnswer({
        blocks: readBlocks(occasionContentData),
        errorCode: hasOwnError ? error.errorCode : undefined,
      })
    },
  })

  const load = (name = occasionName) => {
    if (holdsOldError) dispatch(resetError())
    send({occasionName: name})
  }
  // The effect event reads the current holdsOldError without making it a dependency, so clearing
  // the error doesn't send the request again.
  const read = useEffectEvent(load)
  useEffect(() => read(occasionName), [occasionName])

  // The two head rows are there before any answer, so five loaded blocks give seven rows. Until
  // then isEmpty is false, since undefined isn't 0.
  return {
    contentResponse: [...headRows, ...(answer?.blocks ?? [])],
    isLoading: isBusy,
    errorCode: answer?.errorCode,
    isEmpty: answer?.blocks.length === 0,
    load,
  }
}

/*
 * Turns the home content in the store into the rows of the feed. It starts the requests, then
 * converts each new slice during rendering and remembers the last usable result. Until there is
 * one, the head rows stand in.
 */
import {useEffect, useState} from 'react'
import {useAppSelector} from '@/slices/hooks'
import type {StoreState} from '@/slices/reducers'
import {displayGenericErrorIfRequired} from '@/utils/alerts'
import {getHeadRows, getHomeRows} from './homeRows'
import {useHomeRequests} from './useHomeRequests'

type HomeSlice = StoreState['homeReducer']

/**
 * Text counts as empty if it is blank or an empty array, so " [ ] " matches and "[{}]" does not. A
 * null or undefined document is not empty here, as its length is undefined.
 */
const isEmptyDocument = (document: unknown) =>
  typeof document === 'string' ? /^\s*(\[\s*\])?\s*$/.test(document) : (document as unknown[])?.length === 0

const isEmptyAnswer = ({homeContentSuccess, homeContentData}: HomeSlice) =>
  homeContentSuccess && isEmptyDocument(homeContentData)

/** Returns undefined if the rows should stay as they are. */
const onSuccessFetchHomeContent = (slice: HomeSlice) => {
  // Checked first, so a failure gives the rows without a document even if the slice still holds
  // data.
  if (slice.isErrorInHomeContent) return getHomeRows()
  return slice.homeContentSuccess && !isEmptyAnswer(slice) ? getHomeRows(slice.homeContentData) : undefined
}

/** The feed's rows. The old ones stay while a new document loads. */
export const useHomeComponent = (refreshCount = 0) => {
  useHomeRequests(refreshCount)
  const slice = useAppSelector(state => state.homeReducer)
  const [last, setLast] = useState(() => ({slice, rows: onSuccessFetchHomeContent(slice)}))
  // Setting state while rendering makes React render again at once, before the old rows reach the
  // screen. Storing the slice ends the loop, and `??` keeps the old rows when the new slice yields
  // none.
  if (last.slice !== slice) setLast({slice, rows: onSuccessFetchHomeContent(slice) ?? last.rows})

  const isEmpty = isEmptyAnswer(slice)
  // Depends on the boolean, so further renders with the same empty answer do not repeat the alert.
  useEffect(() => {
    if (isEmpty) displayGenericErrorIfRequired()
  }, [isEmpty])

  return {
    contentResponse: last.rows ?? getHeadRows(),
    hasAnswer: last.rows !== undefined,
    isLoading: slice.homeContentLoading,
    hasFailed: slice.isErrorInHomeContent,
  }
}

/*
 * Reduces the weekly ad's publications to the fields listed in two shapes. `responseData` is a
 * list even after a failure, so `errorMessage` tells the cases apart: it is empty after a success
 * and undefined otherwise.
 */
import type {ApiCallResult} from '@/network/AppRepository'
import type {PublicationRecord, PublicationsResponse} from '@/types/weeklyAd'
import {keepShape, type Shape} from '@/utils/contentDocument'
import {isSuccess} from './result'

/** The weekly ad's `screenName` in the error slice. */
export const PUBLICATIONS_SCREEN = 'WeeklyAds'

export type PublicationsResult = {
  responseData: PublicationRecord[]
  errorMessage?: string
  statusCode?: number
  screenName: string
}

/**
 * Nested into `publications` below. A product field that isn't listed here isn't part of the shape
 * that `keepShape` gets.
 */
const product: Shape = {
  name: 'text',
  description: 'text',
  appCTAUrl: 'text',
  badges: ['text'],
  categories: ['text'],
  coupons: [{}],
}
const publications: Shape = [{name: 'text', categories: [{name: 'text', pages: [{products: [product]}]}]}]

/** No alert: the weekly ad shows its own error view. */
export const normalizeAdsAndBooksResponse = (
  answer: ApiCallResult<PublicationsResponse>,
): PublicationsResult => ({
  responseData:
    (isSuccess(answer) && keepShape<PublicationRecord[]>(answer.data.publicationList, publications)) || [],
  errorMessage: isSuccess(answer) ? '' : undefined,
  statusCode: answer?.status,
  screenName: PUBLICATIONS_SCREEN,
})

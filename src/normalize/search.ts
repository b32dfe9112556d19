/*
 * Turns keyword answers into search suggestions. Both normalizers pass a successful body through
 * `readKeywords` and any other answer through `nothing`, which also raises the alert for server
 * failures.
 */
import {getLocalizedString} from '@/localization/localization'
import type {ApiCallResult} from '@/network/AppRepository'
import {keepShape} from '@/utils/contentDocument'
import {alertServerFailure, isSuccess, type ListResult} from './result'

export type SuggestionSection = {title: string; data: string[]}
export type Keywords = {keywords?: string[]}

/** Keeps only the strings, because keywords are rendered and searched for as text. */
const readKeywords = (body: Keywords): Keywords => keepShape(body, {keywords: ['text']}) ?? {}

/** `undefined` keeps the current suggestions. */
const nothing = (answer: ApiCallResult): ListResult<undefined> => ({
  responseData: undefined,
  errorMessage: alertServerFailure(answer) ? '' : undefined,
})

/**
 * A successful body without keywords gives a titled section with an empty list. That differs from
 * a failure, whose undefined data leaves the current section in place.
 */
export const normalizeTrendingAPIResponse = (
  answer: ApiCallResult<Keywords>,
): ListResult<SuggestionSection | undefined> =>
  isSuccess(answer)
    ? {
        responseData: {
          data: readKeywords(answer.data).keywords ?? [],
          title: getLocalizedString('searchProduct.trendingSearches'),
        },
      }
    : nothing(answer)

/**
 * A successful body without usable keywords gives an empty object, not undefined.
 */
export const normalizeTypeaheadAPIResponse = (
  answer: ApiCallResult<Keywords>,
): ListResult<Keywords | undefined> =>
  isSuccess(answer) ? {responseData: readKeywords(answer.data)} : nothing(answer)

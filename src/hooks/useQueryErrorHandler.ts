import {useEffect, useState} from 'react'
import {STATUS_CODE} from '@/network/statusCodes'
import {displayGenericErrorIfRequired} from '@/utils/alerts'

/** The HTTP client's error code for a request without a response. */
export const NetworkError = 'ERR_NETWORK'

type QueryResult = {status?: unknown; code?: unknown; response?: {status?: unknown} | null}

type QueryErrorOptions = {
  /** The query's data; null or undefined if there is no response. */
  data: object | null | undefined
  error: unknown
}

/** Whether the latest result of a query is an error, and its HTTP status if it has one. */
export const useQueryErrorHandler = ({data, error}: QueryErrorOptions) => {
  const [isError, setIsError] = useState(false)
  const [statusCode, setStatusCode] = useState<number | undefined>(0)

  useEffect(() => {
    const result = data as QueryResult | null | undefined
    const status = Number(result?.response?.status ?? result?.status) || undefined
    setStatusCode(status)
    if (status === STATUS_CODE.SUCCESS && !error && result?.code !== NetworkError) setIsError(false)
    else if (status || error || result?.code === NetworkError) {
      setIsError(true)
      if (status && status >= STATUS_CODE.SERVER_ERROR) displayGenericErrorIfRequired()
    }
  }, [data, error])

  return {isError, statusCode}
}

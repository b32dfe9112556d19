import {type UseQueryOptions, useQuery} from '@tanstack/react-query'
import {useOnRefocus} from './useFocus'

/** A query that is read again whenever the shopper comes back to the screen. The old data shows meanwhile. */
export const useFocusQuery = <Data>(options: UseQueryOptions<Data> & {enabled?: boolean}) => {
  const query = useQuery(options)
  useOnRefocus(() => {
    // `refetch` would also send a query that is turned off.
    if (options.enabled !== false) query.refetch({cancelRefetch: false})
  })
  return query
}

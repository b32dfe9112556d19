import {type UseQueryOptions, useQuery} from '@tanstack/react-query'
import {useOnRefocus} from './useFocus'

/** A query that refetches when the screen gains focus again, and keeps showing the old data until then. */
export const useFocusQuery = <Data>(options: UseQueryOptions<Data> & {enabled?: boolean}) => {
  const query = useQuery(options)
  useOnRefocus(() => {
    // `refetch` ignores `enabled`.
    if (options.enabled !== false) query.refetch({cancelRefetch: false})
  })
  return query
}

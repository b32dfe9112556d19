import {type UseQueryOptions, useQuery} from '@tanstack/react-query'
import {useOnRefocus} from './useFocus'
import {useAudience} from './useOnNewAudience'

/** A query for the current shopper and store that refetches when the screen gains focus again. */
export const useFocusQuery = <Data>(options: UseQueryOptions<Data> & {enabled?: boolean}) => {
  const query = useQuery({...options, queryKey: [...options.queryKey, useAudience()]})
  useOnRefocus(() => {
    // `refetch` ignores `enabled`. For a new audience the query is loading already.
    if (options.enabled !== false) query.refetch({cancelRefetch: false})
  })
  return query
}

import {QueryClient} from '@tanstack/react-query'

/** Queries have no retries, and also run while offline, so that they always end with data or an error. */
export const createQueryClient = () =>
  new QueryClient({
    defaultOptions: {
      queries: {retry: 0, refetchOnWindowFocus: false, refetchOnReconnect: false, networkMode: 'always'},
    },
  })

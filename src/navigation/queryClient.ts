import {QueryClient} from '@tanstack/react-query'

/** For the features' one-off reads: each is sent once, and also while offline, so that it answers in any case. */
export const createQueryClient = () =>
  new QueryClient({
    defaultOptions: {
      queries: {retry: 0, refetchOnWindowFocus: false, refetchOnReconnect: false, networkMode: 'always'},
    },
  })

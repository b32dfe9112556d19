import {createContext} from 'react'

/** Renews the shopper's e-commerce token. `AppHelperComponent` provides the function. */
export const TokenRefresh = createContext<() => Promise<void>>(async () => undefined)

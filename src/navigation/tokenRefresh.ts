import {createContext} from 'react'

/** Renews the shopper's e-commerce token. The start-up controller keeps the one instance that does it. */
export const TokenRefresh = createContext<() => Promise<void>>(async () => undefined)

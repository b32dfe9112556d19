import {createContext, use} from 'react'

/** The notices above all screens. They stay until the shopper or the caller closes them. */
export type UIElements = {
  /** The notice that the shopper has the maximum number of favourite lists. */
  showCustomAlert: (isShown: boolean) => void
  /** The toast for a coupon that couldn't be clipped. The status code selects its texts. */
  showCustomError: (isShown: boolean, statusCode?: number) => void
  /** The toast for an expired session. */
  showAuthError?: (isShown: boolean, statusCode?: number) => void
}

export const UIElementsContext = createContext<UIElements>({
  showCustomAlert: () => undefined,
  showCustomError: () => undefined,
})

export const useUIElements = () => use(UIElementsContext)

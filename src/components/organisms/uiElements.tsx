import {createContext, use} from 'react'

/** The notices that lie over every screen. They stay until the shopper or the caller closes them. */
export type UIElements = {
  /** The notice that the shopper has as many favourite lists as there can be. */
  showCustomAlert: (isShown: boolean) => void
  /** The toast for a coupon that could not be clipped; the status chooses its texts. */
  showCustomError: (isShown: boolean, statusCode?: number) => void
  /** The toast that the shopper is not logged in any more. */
  showAuthError?: (isShown: boolean, statusCode?: number) => void
}

export const UIElementsContext = createContext<UIElements>({
  showCustomAlert: () => undefined,
  showCustomError: () => undefined,
})

export const useUIElements = () => use(UIElementsContext)

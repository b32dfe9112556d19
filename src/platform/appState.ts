import {AppState} from 'react-native'

export type AppStateName = 'active' | 'inactive' | 'background'

const toName = (state: string | null): AppStateName =>
  state === 'background' || state === 'inactive' ? state : 'active'

/** In a browser the app is active while its tab is shown. */
export const getAppState = (): AppStateName => toName(AppState.currentState)

export const onAppStateChange = (listener: (state: AppStateName) => void): (() => void) => {
  const subscription = AppState.addEventListener('change', state => listener(toName(state)))
  return () => subscription.remove()
}

let openPrompts = 0

/** Wraps a system prompt, which makes the app inactive. Until it closes, `isPromptOpen` returns true. */
export const whilePromptOpen = async <Answer>(answer: Promise<Answer>): Promise<Answer> => {
  openPrompts += 1
  try {
    return await answer
  } finally {
    openPrompts -= 1
  }
}

export const isPromptOpen = (): boolean => openPrompts > 0

/*
 * Takes the app state from `device` but counts the open prompts in this module, so `resetDevice`
 * doesn't reset that count.
 */
import {device, listenTo} from './device'

export const getAppState = () => device.appState
export const onAppStateChange = listenTo.appState

let openPrompts = 0

export const whilePromptOpen = async <Answer>(answer: Promise<Answer>): Promise<Answer> => {
  openPrompts += 1
  try {
    return await answer
  } finally {
    openPrompts -= 1
  }
}

export const isPromptOpen = () => openPrompts > 0

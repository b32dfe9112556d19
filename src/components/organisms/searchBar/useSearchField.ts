import {useEffect, useRef, useState} from 'react'
import {Keyboard, type TextInput as TextInputHandle} from 'react-native'
import {useIsFocused} from '@/hooks/useFocus'

export type SearchFieldOptions = {
  /** Replaces the bar's text whenever it changes. */
  selectedText?: string
  /** Activates the bar and focuses its input. Cancel then keeps the text. */
  isFocused?: boolean
  /** Makes the bar active at mount. */
  hideScan?: boolean
  onSearch?: (text: string) => void
  onClicked?: (isActive: boolean) => void
  onCancel?: (wasActive: boolean) => void
  SearchSubmitHandler?: (text: string) => void
  onSelectedSuggestion?: (text: string) => void
  /** Toggled by every submit, so that the parent can react to the same text twice. */
  isSuggestionClick?: boolean
  setIsSuggestionClick?: (value: boolean) => void
}

/** The search bar's state and the handlers of its controls. */
export const useSearchField = ({
  selectedText = '',
  isFocused = false,
  hideScan = false,
  onSearch,
  onClicked,
  onCancel,
  SearchSubmitHandler,
  onSelectedSuggestion,
  isSuggestionClick = false,
  setIsSuggestionClick,
}: SearchFieldOptions) => {
  const [text, setText] = useState(selectedText)
  const [isActive, setIsActive] = useState(hideScan || isFocused)
  const [seen, setSeen] = useState({selectedText, isFocused})

  if (seen.selectedText !== selectedText || seen.isFocused !== isFocused) {
    setSeen({selectedText, isFocused})
    if (seen.selectedText !== selectedText) setText(selectedText)
    if (isFocused && !seen.isFocused) setIsActive(true)
  }

  const input = useRef<TextInputHandle>(null)
  const isScreenShown = useIsFocused()
  useEffect(() => {
    if (isFocused && isScreenShown) input.current?.focus()
  }, [isFocused, isScreenShown])

  const type = (typed: string) => {
    setText(typed)
    onSearch?.(typed)
  }

  const activate = () => {
    setIsActive(true)
    onClicked?.(true)
  }

  const submit = () => {
    if (!text) return
    SearchSubmitHandler?.(text)
    onSelectedSuggestion?.(text)
    setIsSuggestionClick?.(!isSuggestionClick)
  }

  const cancel = () => {
    setIsActive(false)
    onClicked?.(false)
    if (isFocused) {
      onCancel?.(true)
      onSearch?.(text)
      return
    }
    Keyboard.dismiss()
    type('')
    onCancel?.(true)
  }

  return {input, text, isActive, type, activate, submit, cancel}
}

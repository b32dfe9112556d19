import {useState} from 'react'
import {isBarcodeNumber} from './codes'

/** The field for a barcode's number: whether it is visible, its text and its error. */
export const useCodeEntry = () => {
  const [isShown, setIsShown] = useState(false)
  const [typedText, setTypedText] = useState('')
  const [isBarcodeInputError, setIsBarcodeInputError] = useState(false)

  return {
    isShown,
    field: {typedText, setManualEnteredBarCode: setTypedText, isBarcodeInputError, setIsBarcodeInputError},
    hide: () => setIsShown(false),
    clearText: () => setTypedText(''),
    reset: (next: {isShown: boolean}) => {
      setIsShown(next.isShown)
      setTypedText('')
      setIsBarcodeInputError(false)
    },
    /** Returns whether the text is a barcode's number, and marks the field if it isn't. */
    validate: () => {
      const isValid = isBarcodeNumber(typedText)
      setIsBarcodeInputError(!isValid)
      return isValid
    },
  }
}

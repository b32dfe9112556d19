import {useState} from 'react'
import {isBarcodeNumber} from './codes'

/** The field for a barcode's number: whether it shows, its text and its error. */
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
    /** Marks a text that is no barcode's number. */
    validate: () => {
      const isValid = isBarcodeNumber(typedText)
      setIsBarcodeInputError(!isValid)
      return isValid
    },
  }
}

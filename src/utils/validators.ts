/*
 * Validates form input, treating undefined as an empty text. The password check joins four
 * separately exported rules, and the employee id check also depends on a configuration switch.
 */
import {isAssociateOffersEnabled} from '@/config/switches'
import {trimPhoneNumber} from './formats'

export const validCharLength = (password?: string) => (password ?? '').length >= 8

export const alphabetCheck = (password?: string) => /[A-Z]/.test(password ?? '')

export const validDigit = (password?: string) => /[0-9]/.test(password ?? '')

export const validSpecialChar = (password?: string) => /[-!$%^&*()_+|=`[\]:/;<>?,.@'"]/.test(password ?? '')

export const isValidPassWord = (password?: string) =>
  validCharLength(password) && alphabetCheck(password) && validDigit(password) && validSpecialChar(password)

/**
 * Lacks the hyphen that validSpecialChar accepts, so "a-b" has no special character here.
 */
export const containsSpecialChar = (text?: string) => /[!$%^&*()_+|=`[\]:/;<>?,.@'"]/.test(text ?? '')

/**
 * Blanks at the ends are ignored for the check alone; the caller's text still has them.
 */
export const isEmailValid = (email?: string) =>
  /^[A-Za-z0-9._%+-]+@[A-Za-z0-9.-]+\.[A-Za-z]{2,}$/.test((email ?? '').trim())

/**
 * Ten digits must remain after trimming: "+1" and ten digits pass, "+44" and ten don't.
 */
export const isValidPhoneNumber = (phone?: string) => /^[0-9]{10}$/.test(trimPhoneNumber(phone) ?? '')

export const isValidZipCode = (zipCode?: string) => /^[0-9]{5}$/.test(zipCode ?? '')

export const isValidEmployeeID = (id?: string) => {
  if (!id || !/^[0-9]+$/.test(id)) return false
  return isAssociateOffersEnabled() ? id.length >= 7 && id.length <= 10 : id.length === 9
}

export const isEmpty = (text?: string) => (text ?? '').trim() === ''

export const isFieldEmpty = (text?: string) => (text ?? '').length === 0

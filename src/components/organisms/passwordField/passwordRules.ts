/*
 * Pairs each password check with its label and test ID, in the order in which the marks are drawn.
 */
import type {LocalizationKey} from '@/localization/localization'
import {alphabetCheck, validCharLength, validDigit, validSpecialChar} from '@/utils/validators'

/**
 * The label must be unique, as it also serves as the React key. The isMet check gets the whole
 * text, including spaces.
 */
type PasswordRule = {isMet: (password: string) => boolean; label: LocalizationKey; testID: string}

// biome-ignore format: one line per rule
export const passwordRules: PasswordRule[] = [
  {isMet: validCharLength,  label: 'signUP.passCharLength',          testID: 'KXSignUp:PassCharacterCheck'},
  {isMet: alphabetCheck,    label: 'signUP.passAlbhabetCharacter',   testID: 'KXSignUp:PassAlphabetCheck'},
  {isMet: validDigit,       label: 'signUP.passNumberValidation',    testID: 'KXSignUp:PassNumberCheck'},
  {isMet: validSpecialChar, label: 'signUP.passCharacterValidation', testID: 'KXSignUp:PassSpecialCharacterCheck'},
]

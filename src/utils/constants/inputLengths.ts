// Lengths of inputs
export const MAX_INPUT_LENGTH = 100
export const MAX_ZIP_CODE_LENGTH = 5
export const MAX_PHONE_NUMBER_LENGTH = 12
export const MAX_CARD_LENGTH = 16
export const MAX_CARD_EXPIRY_LENGTH = 5
/**
 * Larger than MAX_PHONE_NUMBER_LENGTH, 20 against 12, so the two aren't interchangeable.
 */
export const MAX_PHONE_NUMBER_LENGTH_CARD = 20

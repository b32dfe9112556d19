// Icon names
export const EMAIL = 'email-outline'
export const CLOSE_BLACK_SHARP = 'close-sharp'

/** Names in the reports. */
export const passwordScreenNames = {
  RESET_PSWD: 'resetPassword',
  CHANGE_PSWD: 'changePassword',
  CHANGE_PSWD_CONFIRM: 'changePasswordConfirmation',
} as const

/**
 * Kept outside `passwordScreenNames`, so a type derived from that map's values does not include
 * it.
 */
export const RESET_PSWD_COMPLETE = 'reset_password_complete'

/**
 * Holds the wording for resetting and changing a password. The reset form asks for an email
 * address, so its invalidPassword and passwordRequiredErrorMessage texts speak of the email, not
 * of a password. The text after sending says "If your email address is registered", which keeps it
 * true whether or not an account exists.
 */
export const passwords = {
  resetPassword: {
    title: 'Reset Your Password',
    subTitle: 'Please enter your email address.',
    emailLabel: 'Email',
    rememberYourPassword: 'Remember your password?',
    logIn: ' Log In',
    buttonTitle: 'Send Me a Recovery Link',
    invalidPassword: 'Please enter a valid email address, including @ and a domain',
    passwordRequiredErrorMessage: 'Please enter your email address',
    accessibilityLabel: {
      email: 'Enter your email',
    },
  },
  changePassword: {
    changePasswordHeading: 'Change Password',
    passwordChangedSuccess: 'Your password has been changed successfully.',
    passwordDescription:
      'Almost there! For security purposes, please change your password to something you have not used before.',
    changePasswordButton: 'Change Password',
  },
  recoveryLinkSent: {
    heading: 'Thank You!',
    subheading:
      'If your email address is registered to an account, you will receive a confirmation link to reset your password.',
    buttonTitle: 'Return To Sign In',
    heading1: 'Thank You !',
  },
}

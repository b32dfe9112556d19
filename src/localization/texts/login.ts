/**
 * Holds the wording for signing in, both from the login form and after a session has expired. An
 * empty field and a malformed entry have separate messages, for the email address as for the
 * password. The sentence about the expired session is stored twice, in shopperTokenNotAvailable
 * and refreshTokenLogin, so a new wording has to go into both to stay the same.
 */
export const login = {
  loginScreen: {
    signInToYourKovex: 'Sign In to Your Kovex Account',
  },
  accountLoginSection: {
    heading: 'Hello!',
    description: 'Sign in to get started on clipping coupons, then watch your savings soar.',
    DontHaveAccountCreateOne: "Don't have an account? Create one",
  },
  loginComponent: {
    emailRequiredErrorMessage: 'Please enter your email address',
    invalidEmail: 'Please enter a valid email address, including @ and a domain',
    passwordRequiredErrorMessage: 'Please enter your password',
    invalidPassword: 'Please enter a valid password',
    accessibilityLabel: {
      password: 'Enter your password',
      email: 'Enter your email',
    },
  },
  shopperTokenNotAvailable: {
    message: 'Your session has expired. Please log in to continue.',
    btnTitle: 'Log In',
  },
  refreshTokenLogin: {
    header: 'Login Required',
    title: 'Your session has expired. Please log in to continue.',
  },
}

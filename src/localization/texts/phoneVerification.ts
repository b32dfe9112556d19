/**
 * Holds the wording for entering, verifying and editing a phone number. Two kinds of marks await a
 * value: %@ for the number and %otptimeout for the minutes, so a timeout of 5 gives "Code will
 * expire after 5 minutes." A rewording must keep these marks exactly. The consent sentence is
 * stored in pieces instead, so that the names of the legal texts can stand apart from the plain
 * text: otpInfo ends in "View our ", otpInfo2 is " and ", and otpInfo3 is the closing full stop.
 * The spaces in these pieces separate the names from the words around them.
 */
export const phoneVerification = {
  phoneVerification: {
    heading: 'Enter Your Verification Code',
    subHeading: 'Enter the confirmation code sent to %@. Code will expire after %otptimeout minutes.',
    sendAgain: 'Send Again',
    alreadyHaveAccount: 'Already have an account?',
    logIn: 'Sign in.',
    resendCodeSuccess: 'New verification code has been sent.',
  },
  PhoneVerificationBanner: {
    success: 'Your phone number has been verified!',
  },
  phoneNumberEdit: {
    phoneNumberEditTitle: 'Enter Your Phone Number',
    phoneNumberEditSubTitle: 'You will enter your phone number at the register to redeem your coupons.',
    otpInfo:
      'By continuing, you agree to receive a verification code by text message. Message and data rates may apply. View our ',
    otpInfo2: ' and ',
    otpInfo3: '.',
    privacyPolicy: 'Privacy Policy',
    term: 'Terms & Conditions',
    phoneNumber: 'Phone Number',
    cancel: 'Cancel',
    done: 'Done',
    next: 'Next',
    otpVerifyInfo: 'Enter the confirmation code sent to',
    otpVerifySubInfo: '. Code will expire after %otptimeout minutes. ',
    updatedSuccessfully: 'Updated successfully',
    inValidPhoneNumberError: 'Please enter a valid phone number',
    alreadyUsedPhoneNumber: 'This phone number is already associated with this user',
    disclaimerMsg:
      'We will send a one-time verification code to your mobile phone at this number. Message and data rates apply.',
  },
  phoneNumber: {
    title: 'Your Phone Number',
    message:
      'This phone number is associated with your profile. You will be able to edit this phone number after your order is placed.',
    message2:
      'You will receive text notifications to this phone number and enter this number at the register to redeem your coupons.',
    add: 'Add',
    edit: 'Edit',
    noNumber: 'No Number Available',
    consentError: 'Please tick the check box to provide consent and proceed further.',
  },
}

/**
 * Holds the wording of the first-run steps: notifications, biometric login, location and the
 * welcome. In the biometric group, %@ marks the place of the method's name, so "Turn on %@" with
 * the FaceID text becomes "Turn on Face ID". A reworded title or button must keep that mark, or
 * the name has nowhere to go. Notifications, biometrics and location each have a text to accept
 * and one to decline, and declining location has a further alert text that explains the
 * consequence.
 */
export const onboarding = {
  enableNotification: {
    title: 'Keep Up to Date',
    bodyOne: 'Enable push notifications to receive the latest deals and coupons!',
    bodyTwo: 'Notifications can be turned off through the Settings app on your phone.',
    primaryButtonTitle: 'Enable Notifications',
    secondaryButtonTitle: 'Not Now',
  },
  biometric: {
    title: 'Would you like to sign in faster using %@ ?',
    body: 'You can turn this feature on or off at any time in the App Settings of your account.',
    primaryButtonTitle: 'Turn on %@',
    secondaryButtonTitle: 'Not Now',
    FaceID: 'Face ID',
    TouchID: 'Touch ID',
    biometricHeading: 'Enable Biometric Login',
  },
  enableMyLocation: {
    skipText: 'Skip',
    title: 'Enable My Location',
    bodyText: 'Share your location so we can find the stores near you.',
    bodyText2: 'We use your location only while you use the app, to highlight local savings.',
    bodyText3: 'You can change this setting at any time.',
    primaryButtonTitle: 'Continue',
    secondaryButtonTitle: 'Not Now',
  },
  locationSkipAlert: {
    title: 'Are you sure?',
    subtitle: 'Without your location we cannot show the stores and savings near you.',
    okBtnTitle: 'Enable Location',
    cancelBtnTitle: 'Skip for Now',
  },
  welcomeScreen: {
    primaryButtonTitle: 'Get Started',
    title: 'Welcome to Kovex!',
    subTitle1: 'Your account is ready.',
    subTitle2: 'Start clipping coupons and watch your savings grow.',
  },
  loginBiometricsText: {
    enable: 'Enable',
    androidLabel: 'Biometrics',
  },
}

/** Does nothing: the browser's back button leaves the app. */
export const onBackButton =
  (_listener: () => void): (() => void) =>
  () => {}

/** The browser's own back button leaves the app. */
export const onBackButton =
  (_listener: () => void): (() => void) =>
  () => {}

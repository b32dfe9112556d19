/** Resolves at once on a phone. In a browser, it waits until the browser is idle. */
export const whenIdle = async (_longestWait?: number): Promise<void> => undefined

/** Resolves at once on a phone. In a browser, it waits until the current render is painted. */
export const afterPaint = whenIdle

/** Resolves at once on a phone. In a browser, it waits until the app has started. */
export const afterStart: Promise<void> = whenIdle()

/** Resolves when the browser is idle. */
export const whenIdle = (longestWait = 3000): Promise<void> =>
  new Promise(resolve => {
    // Not every browser supports it.
    if ('requestIdleCallback' in window) window.requestIdleCallback(() => resolve(), {timeout: longestWait})
    else setTimeout(resolve, 300)
  })

/** Resolves when the current render has been painted. */
export const afterPaint = (): Promise<void> =>
  new Promise(resolve => requestAnimationFrame(() => setTimeout(resolve)))

/** Resolves when the app has started and the browser is idle. */
export const afterStart: Promise<void> = whenIdle()

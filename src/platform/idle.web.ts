/** Fulfilled when there is time for what nobody waits for. */
export const whenIdle = (longestWait = 3000): Promise<void> =>
  new Promise(resolve => {
    // Not every browser tells.
    if ('requestIdleCallback' in window) window.requestIdleCallback(() => resolve(), {timeout: longestWait})
    else setTimeout(resolve, 300)
  })

/** Fulfilled when what is being rendered has been painted. */
export const afterPaint = (): Promise<void> =>
  new Promise(resolve => requestAnimationFrame(() => setTimeout(resolve)))

/** Fulfilled when the first screen stands. */
export const afterStart: Promise<void> = whenIdle()

/** Fulfilled when there is time for what nobody waits for. A phone takes it for granted. */
export const whenIdle = async (_longestWait?: number): Promise<void> => undefined

/** Fulfilled when what is being rendered has been painted. */
export const afterPaint = whenIdle

/** Fulfilled when the first screen stands. */
export const afterStart: Promise<void> = whenIdle()

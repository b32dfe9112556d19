/** Loads code that was not needed before. A phone has all of it at hand. */
export const loadCode = <Module>(load: () => Promise<Module>): Promise<Module> => load()

/** Loads code that the shopper will probably need next. */
export const loadAhead = (_loads: (() => Promise<unknown>)[]): void => undefined

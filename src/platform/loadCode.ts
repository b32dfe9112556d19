/** Loads code on demand. On a phone, all code is already in the app. */
export const loadCode = <Module>(load: () => Promise<Module>): Promise<Module> => load()

/** Preloads code in a browser. A phone doesn't need it. */
export const loadAhead = (_loads: (() => Promise<unknown>)[]): void => undefined

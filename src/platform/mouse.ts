/** On a phone a finger drags everything that scrolls. */
export const dragRowsByMouse = (): void => undefined

/** Does nothing: on a phone, everything scrolls by touch. */
export const dragRowsByMouse = (): void => undefined

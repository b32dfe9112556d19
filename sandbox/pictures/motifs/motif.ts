/** A small drawing in a square of 100 by 100. Only some of them use the colour. */
export type Motif = (tint: string) => string

/** A small drawing in a square of 100 by 100; some take on a colour. */
export type Motif = (tint: string) => string

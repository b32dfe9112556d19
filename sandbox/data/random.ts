/** A random number generator (from 0 to below 1) that returns the same sequence for the same text. */
export const seeded = (text: string) => {
  let state = 2_166_136_261
  for (const sign of text) state = Math.imul(state ^ sign.charCodeAt(0), 16_777_619)
  return () => {
    state = Math.imul(state ^ (state >>> 15), 2_246_822_519) + 0x9e3779b9
    return ((state ^ (state >>> 13)) >>> 0) / 4_294_967_296
  }
}

export const pick = <T>(list: readonly T[], random: () => number) => list[Math.floor(random() * list.length)]

/** Picks random entries, and each one once before any is repeated. */
export const deckOf = <T>(list: readonly T[], random: () => number) => {
  let left: T[] = []
  return () => {
    if (left.length === 0) left = [...list]
    return left.splice(Math.floor(random() * left.length), 1)[0]
  }
}

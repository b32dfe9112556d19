/*
 * Gathers the motif tables into one lookup and draws a motif by its name, scaled from its own 100
 * units to the wanted size.
 */
import {tints} from './colors'
import {careMotifs} from './motifs/care'
import {familyMotifs} from './motifs/family'
import {foodMotifs} from './motifs/food'
import {homeMotifs} from './motifs/home'
import type {Motif} from './motifs/motif'
import {occasionMotifs} from './motifs/occasions'
import {shopMotifs} from './motifs/shop'
import {snackMotifs} from './motifs/snacks'
import {thingMotifs} from './motifs/things'
import {place} from './svg'

/**
 * If two tables share a name, the later one wins.
 */
const motifs: Record<string, Motif> = {
  ...foodMotifs,
  ...snackMotifs,
  ...careMotifs,
  ...homeMotifs,
  ...familyMotifs,
  ...occasionMotifs,
  ...thingMotifs,
  ...shopMotifs,
}

export const motifNames = Object.keys(motifs)

/** Draws the motif in a square around the point. `tint` is a colour or a colour name. */
export const motif = (name: string, x: number, y: number, size: number, tint = 'blue') => {
  // A tint that is no key of `tints` is passed on unchanged, which is how hex colours work.
  const draw = motifs[name]
  if (!draw) throw new Error(`There is no motif ${name}`)
  return place(draw(tints[tint] ?? tint), x - size / 2, y - size / 2, size / 100)
}

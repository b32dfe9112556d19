/*
 * Serves two font files and builds the CSS that loads them, both from one list of weights and
 * files, so that each rule in the CSS has its route.
 */
import {readFileSync} from 'node:fs'
import path from 'node:path'
import {SERVER} from '../data/picture'
import type {Route} from '../router'

const faces = Object.entries({400: 'Figtree-Regular.ttf', 700: 'Figtree-Bold.ttf'})

/** The CSS that gives a web page the app's font. */
export const appFont = `${faces
  .map(
    ([weight, file]) =>
      `@font-face {font-family: App; font-weight: ${weight}; font-display: swap; src: url(${SERVER}/web/fonts/${file})}`,
  )
  .join('\n')}
html {font-family: App, system-ui, sans-serif}`

/**
 * The file is read from the app's assets at each request, not at start.
 */
export const fontRoutes = faces.map(
  ([, file]): Route => [
    'GET',
    `/web/fonts/${file}`,
    () => ({
      status: 200,
      headers: {'content-type': 'font/ttf', 'cache-control': 'max-age=86400'},
      body: readFileSync(path.join(__dirname, '../../src/assets/fonts', file)),
    }),
  ],
)

/*
 * Serves map tiles as pictures, drawn on request from the zoom level, column and row in the path.
 */
import {pictureAnswer} from '../pictureAnswer'
import {drawTile} from '../pictures/town'
import {type Handler, Refusal, type Route} from '../router'

const getTile: Handler = call => {
  const {params} = call
  // The row may carry a file extension, so "5.png" becomes 5. Text that is no number becomes NaN
  // and ends in the 404 below.
  const [zoom, x, y] = [params.zoom, params.x, params.y.replace(/\.\w+$/, '')].map(Number)
  const isTile = [zoom, x, y].every(Number.isInteger) && zoom >= 0 && zoom <= 19
  // A zoom level has 2 ** zoom tiles in each direction: at zoom 2 columns and rows run from 0 to
  // 3.
  if (!isTile || x < 0 || y < 0 || x >= 2 ** zoom || y >= 2 ** zoom)
    throw new Refusal(404, 'There is no such tile')
  return pictureAnswer(call, drawTile(zoom, x, y))
}

export const mapRoutes: Route[] = [['GET', '/__vendor/map/:zoom/:x/:y', getTile]]

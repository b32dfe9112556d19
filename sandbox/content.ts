import type {IncomingHttpHeaders} from 'node:http'
import path from 'node:path'
import {type Handler, Refusal, type Route} from './router'
import type {State} from './state'
import {createFiles} from './webApp'

export const picturesFolder = path.join(__dirname, 'pictures')
const pictures = createFiles(picturesFolder)
const DAY_LONG = 'public, max-age=86400'

const findPicture = async (name: string, headers: IncomingHttpHeaders) => {
  if (!path.extname(name)) return undefined
  const answer = await pictures.find('GET', `/${name}`, headers)
  return answer && {...answer, headers: {...answer.headers, 'cache-control': DAY_LONG}}
}

/** Zolvane's home has the Kovex one's blocks unless it has a document of its own. */
const findDocument = (state: State, name: string) =>
  state.content.get(name) ??
  (name === 'ZV/mapp/screens/home/home.json'
    ? state.content.get('KX/mapp/screens/home/homeV3.json')
    : undefined)

/** A document is one path segment, whose answer is a JSON text that holds the document's JSON text. */
const getContent: Handler = async ({params, headers}, state) => {
  const document = findDocument(state, params.rest)
  if (document) return {status: 200, body: JSON.stringify({content: document.content})}
  const picture = await findPicture(params.rest, headers)
  if (picture) return picture
  throw new Refusal(404, 'Not found', {error: 'We could not find this content'})
}

const getPicture: Handler = async ({params, headers}) => {
  const picture = await findPicture(params.rest, headers)
  if (picture) return picture
  throw new Refusal(404, 'There is no such picture')
}

export const contentRoutes: Route[] = [
  ['GET', '/content-exp-svc/v1/content/*', getContent],
  ['GET', '/pictures/*', getPicture],
]

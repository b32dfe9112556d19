import {pictureAnswer} from '../pictureAnswer'
import {drawPicture} from '../pictures/drawPicture'
import {type Answer, type Call, type Handler, Refusal, type Route} from '../router'
import type {State} from '../state'

const types: Record<string, string> = {svg: 'image/svg+xml', pdf: 'application/pdf'}

const findPicture = (call: Call): Answer | undefined => {
  const [kind, file = ''] = call.params.rest.split('/')
  const drawing = drawPicture(kind, file)
  return drawing ? pictureAnswer(call, drawing, types[file.slice(-3)]) : undefined
}

/** If Zolvane's Home has no document of its own, it uses that of Kovex. */
const findDocument = (state: State, name: string) =>
  state.content.get(name) ??
  (name === 'ZV/mapp/screens/home/home.json'
    ? state.content.get('KX/mapp/screens/home/homeV3.json')
    : undefined)

/** The document's path is one encoded segment. The response is a JSON string that contains the document as JSON. */
const getContent: Handler = (call, state) => {
  const document = findDocument(state, call.params.rest)
  if (document) return {status: 200, body: JSON.stringify({content: document.content})}
  const picture = findPicture(call)
  if (picture) return picture
  throw new Refusal(404, 'Not found', {error: 'We could not find this content'})
}

const getPicture: Handler = call => {
  const picture = findPicture(call)
  if (picture) return picture
  throw new Refusal(404, 'There is no such picture')
}

export const contentRoutes: Route[] = [
  ['GET', '/content-exp-svc/v1/content/*', getContent],
  ['GET', '/pictures/*', getPicture],
]

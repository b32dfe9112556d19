import type {IncomingHttpHeaders} from 'node:http'

/** A public host name isn't safe, because its owner can point it at this computer (DNS rebinding). */
const isLocalName = (host: string) => /^(\[[\da-f:]+\]|[\d.]+|[\w-]+(\.local)?)(:\d+)?$/i.test(host)

/** Whether a browser sent the request from a page that wasn't served by this server. */
export const isForeignPage = ({host = '', origin, 'sec-fetch-site': site}: IncomingHttpHeaders) =>
  !isLocalName(host) ||
  (origin !== undefined && origin !== `http://${host}`) ||
  (site !== undefined && site !== 'same-origin' && site !== 'none')

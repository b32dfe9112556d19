import type {IncomingHttpHeaders} from 'node:http'

/** A public name can be pointed at this computer by the page that it belongs to. */
const isLocalName = (host: string) => /^(\[[\da-f:]+\]|[\d.]+|[\w-]+(\.local)?)(:\d+)?$/i.test(host)

/** Whether a browser asks on behalf of a page that this server didn't give out. */
export const isForeignPage = ({host = '', origin, 'sec-fetch-site': site}: IncomingHttpHeaders) =>
  !isLocalName(host) ||
  (origin !== undefined && origin !== `http://${host}`) ||
  (site !== undefined && site !== 'same-origin' && site !== 'none')

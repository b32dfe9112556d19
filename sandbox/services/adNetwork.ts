/*
 * One handler serves both paths: it accepts a JSON-RPC 2.0 call of syncEvent with an id and
 * params.dtm_event, refuses others with 400, and stores nothing.
 */
import {type Handler, noContent, Refusal, type Route} from '../router'

const takeEvent: Handler = ({body, headers}) => {
  const isEvent = body.jsonrpc === '2.0' && body.method === 'syncEvent' && body.id && body.params?.dtm_event
  if (!isEvent) throw new Refusal(400, 'Not an event of the ad network')
  if (headers['x-api-key']) throw new Refusal(400, "The chain's key does not belong here")
  return noContent
}

export const adNetworkRoutes: Route[] = [
  ['POST', '/__vendor/ad-network', takeEvent],
  ['POST', '/ad-network/events', takeEvent],
]

import {type GatewayRequest, sendToGateway} from './gatewayRequest'
import {vendorUrl} from './vendor'

// A browser sets these headers itself.
const otherNames: Record<string, string> = {host: 'x-gateway-host', date: 'x-gateway-date'}

/** Asks the payment gateway with these headers only. */
export const askGateway = (request: GatewayRequest) => {
  const sent = Object.entries(request.headers).map(([name, value]) => [
    otherNames[name.toLowerCase()] ?? name,
    value,
  ])
  const headers = Object.fromEntries(sent)
  return sendToGateway(vendorUrl(`payment-gateway${request.path}`), {...request, headers})
}

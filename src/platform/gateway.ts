import {buildSettings} from './buildSettings'
import {type GatewayRequest, relayToGateway, sendToGateway} from './gatewayRequest'

/** Sends a request to the payment gateway with only these headers. */
export const askGateway = (request: GatewayRequest) =>
  buildSettings.isSandbox
    ? relayToGateway(request)
    : sendToGateway(`https://${request.host}${request.path}`, request)

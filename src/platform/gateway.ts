import {buildSettings} from './buildSettings'
import {type GatewayRequest, relayToGateway, sendToGateway} from './gatewayRequest'

/** Asks the payment gateway with these headers only. */
export const askGateway = (request: GatewayRequest) =>
  buildSettings.isSandbox
    ? relayToGateway(request)
    : sendToGateway(`https://${request.host}${request.path}`, request)

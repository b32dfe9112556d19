import {type GatewayRequest, sendToGateway} from './gatewayRequest'

/** Asks the payment gateway with these headers only. */
export const askGateway = (request: GatewayRequest) =>
  sendToGateway(`https://${request.host}${request.path}`, request)

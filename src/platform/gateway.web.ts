import {relayToGateway} from './gatewayRequest'

/** Sends a request to the payment gateway with only these headers. */
export const askGateway = relayToGateway

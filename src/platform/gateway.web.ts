import {relayToGateway} from './gatewayRequest'

/** Asks the payment gateway with these headers only. */
export const askGateway = relayToGateway

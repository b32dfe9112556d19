// In the app's tests, as in a browser, the sandbox server replaces the gateway.
export {askGateway} from '../gateway.web'

// The sandbox plays the gateway in the app's tests, as it does for the browser.
export {askGateway} from '../gateway.web'

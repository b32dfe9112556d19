/*
 * Joins the configured user agent value and the app version with "_".
 */
import {getUserAgentValue} from './configuration'
import {VersionNumber} from './device'

export const getUserAgent = () => `${getUserAgentValue()}_${VersionNumber.appVersion}`

/*
 * Runs the shared suites for screens and actions, screens first.
 */
import {describeActions, describeScreens} from './table'

describeScreens()
describeActions()

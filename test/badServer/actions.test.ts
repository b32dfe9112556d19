/*
 * Registers the tests that describeActions defines for the table of actions.
 */
import {describeActions} from './table'

describeActions()

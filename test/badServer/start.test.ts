/*
 * Passes only the `start` entry of `rows` to `describeUnderBadServer`.
 */
import {rows} from './rows'
import {describeUnderBadServer} from './table'

describeUnderBadServer(rows.start)

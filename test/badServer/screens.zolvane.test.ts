/*
 * Merges the values of `rows` into one object for `describeUnderBadServer`.
 */
import {rows} from './rows'
import {describeUnderBadServer} from './table'

describeUnderBadServer(Object.assign({}, ...Object.values(rows)))

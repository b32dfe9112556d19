/*
 * Checks that the console gets an error as its name and message only, and an object with its
 * secret-looking fields hidden.
 */
import {log} from './log'

it('writes neither secret fields nor the request that an error carries', () => {
  const written = jest.spyOn(console, 'log').mockImplementation()
  const error = Object.assign(new Error('Refused'), {config: {data: 'hunter2'}})
  // The same error goes in directly and nested, because nested values pass through the JSON
  // replacer instead.
  log('Failed:', error, {user: {cid: '7', accessToken: 'abc', usr_pswd: 'hunter2'}, error})
  expect(written).toHaveBeenCalledWith('Failed:', 'Error: Refused', {
    user: {cid: '7', accessToken: '(hidden)', usr_pswd: '(hidden)'},
    error: 'Error: Refused',
  })
})

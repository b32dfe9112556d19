import {device} from '@/platform/__mocks__/device'

// An error boundary catches what a screen throws, so the test would pass. A test that expects an error removes it from
// the list.
afterEach(() => {
  const [error] = device.crashLog.errors.splice(0)
  if (error) throw error
})

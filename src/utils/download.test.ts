/*
 * Runs `downloadFile` against a fake device whose files are a map from path to content. The fake
 * stores the URL as the content of a downloaded file, which is how the first test recognises the
 * replacement. The other tests cover the time limit and the refused paths.
 */
import {device, resetDevice} from '@/platform/__mocks__/device'
import {downloadFile} from './download'

beforeEach(resetDevice)
afterEach(() => jest.restoreAllMocks())

describe('downloadFile', () => {
  const url = 'https://shop.example/ad.pdf'

  beforeEach(() => {
    device.files
      .set('/documents/Weekly Ad.pdf', 'old')
      .set('/documents/other.pdf', 'old')
      .set('/secret', 'old')
  })

  it('replaces the file at the path and touches no other', async () => {
    jest.spyOn(global, 'fetch').mockResolvedValue(new Response('pdf'))
    await downloadFile('/documents', '/documents/Weekly Ad.pdf', url)
    expect(Object.fromEntries(device.files)).toEqual({
      '/documents/Weekly Ad.pdf': url,
      '/documents/other.pdf': 'old',
      '/secret': 'old',
    })
  })

  it('gives up on an address that never answers', async () => {
    jest.useFakeTimers()
    jest.spyOn(global, 'fetch').mockReturnValue(new Promise(() => undefined))
    // The expectation is attached before the clock moves, so the rejection already has a handler
    // when it comes.
    const outcome = expect(downloadFile('/documents', '/documents/Weekly Ad.pdf', url)).rejects.toThrow(
      'takes too long',
    )
    // The async variant lets the awaited removal finish first, because the time limit's timer
    // starts only after it.
    await jest.advanceTimersByTimeAsync(120_000)
    await outcome
    jest.useRealTimers()
  })

  it.each([
    '/documents/../secret',
    '/documents/3/5.pdf',
    '/documents/..',
    '/documents/',
    '/documents2/a.pdf',
    '/secret',
  ])('refuses %s and leaves everything as it was', async path => {
    const fetching = jest.spyOn(global, 'fetch')
    await expect(downloadFile('/documents', path, url)).rejects.toThrow('outside the download folder')
    // Three files are left, so the refusal came before the deletion.
    expect(device.files.size).toBe(3)
    expect(fetching).not.toHaveBeenCalled()
  })
})

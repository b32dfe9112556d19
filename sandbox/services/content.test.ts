/*
 * Checks the content and picture routes: documents arrive as doubly encoded JSON, replaced
 * documents show at once, and pictures follow the brand of the calling page.
 */
import {sandbox} from '@/test/sandbox'
import {chains} from '../chains'
import {documents} from '../data/documents'
import {get} from '../testClient'

/**
 * Encoding the slashes keeps the whole name in one path segment.
 */
const address = (name: string) => `/content-exp-svc/v1/content/${name.replaceAll('/', '%2F')}`

it('gives each document as a JSON text that holds its JSON text', async () => {
  for (const name of Object.keys(documents())) {
    const {status, body} = await get(address(name))
    // The name is compared too, so that a failure tells which document it was.
    expect([name, status, typeof body]).toEqual([name, 200, 'string'])
    // The response has already been parsed once; the string it held has to be parsed again.
    expect(JSON.parse(body)).toHaveProperty('content')
  }
})

it('shows a document that was replaced', async () => {
  const name = 'KX/mapp/screens/occasions/fall.json'
  expect((await get(address(name))).body).toEqual({error: expect.any(String)})
  sandbox.state('content', {[name]: [{type: 'Ad'}]})
  expect(JSON.parse((await get(address(name))).body)).toEqual({content: [{type: 'Ad'}]})
})

it('gives its pictures for the key only', async () => {
  // Takes the first kind/file.svg path that occurs in the documents.
  const [picture] = JSON.stringify(documents()).match(/[\w-]+\/[\w-]+\.svg/) ?? []
  const reply = await get(`/content-exp-svc/v1/content/${picture}`)
  expect([reply.status, reply.headers['content-type']]).toEqual([200, 'image/svg+xml'])
  // The content route refuses a wrong key, while /pictures serves the same drawing without one.
  expect((await get(`/content-exp-svc/v1/content/${picture}`, {'x-api-key': 'other'})).status).toBe(403)
  expect((await get(`/pictures/${picture}`, {'x-api-key': ''})).text).toBe(reply.text)
  expect((await get('/pictures/products/none.svg')).status).toBe(404)
})

it('gives a page of Zolvane its own name and pictures', async () => {
  // The referer carries the brand, so a KX document name still yields Zolvane's logo.
  const page = {referer: `${sandbox.url}/?brand=ZV`}
  const welcome = await get(
    address('KX/mapp/screens/onboardingConfirmation/onboardingConfirmation.json'),
    page,
  )
  const {imageURL, imageTitle} = JSON.parse(welcome.body).content
  expect(imageTitle).toBe('/pictures/logos/zolvane-white.svg')
  const {text} = await get(imageURL)
  expect([text.includes(chains.ZV.color), text.includes(chains.KX.color)]).toEqual([true, false])
  // Only Kovex's app has a list of the orders.
  expect((await get('/web/faq-general', page)).text).not.toMatch(/Kovex|Your Orders/)
  expect((await get('/web/faq-general')).text).toMatch(/Your Orders/)
})

it('compresses pictures', async () => {
  const {headers} = await get('/pictures/weekly-ad/7001-1.svg', {'accept-encoding': 'gzip'})
  expect(headers['content-encoding']).toBe('gzip')
  expect(Number(headers['content-length'])).toBeLessThan(50_000)
})

/*
 * Checks how `VelkorService` turns links into requests to the back end of paths, and that a failed
 * request resolves with the reply instead of rejecting.
 */
import { startPhone } from '../../../testing/phone'
import { VelkorService } from './slugs'

/**
 * Each entry pairs a path with its search source, separated by "|".
 */
const remoteConfigs = { features: { hotsite: { extras: { vesmerPathSources: ['/lojas|seller', '/x|y'] } } } }

test('a link of the web store is resolved by its path, without following redirects', async () => {
  const phone = startPhone()
  const link = 'https://www.pilostra.com.br/categoria/celulares'
  expect(await new VelkorService('hotsite').fetchSlug(link)).toMatchObject({
    type: 'category',
    id: 'celulares',
  })
  const [request] = await phone.requests()
  // The link's host and leading slash are gone; the brand's name stands before the path.
  expect(request?.path).toBe('/slugs/slug/pilostra/url/categoria/celulares')
  expect(request?.query.options).toBe('{"skipRedirect": true}')
})

test('a path with a search source of its own names it; an unknown one gives the reply', async () => {
  const phone = startPhone({ remoteConfigs })
  expect(await new VelkorService('hotsite').fetchSlug('/lojas/xyz', false)).toMatchObject({ status: 404 })
  const [request] = await phone.requests()
  expect(request?.path).toBe('/slugs/slug/pilostra/url/lojas/xyz')
  expect(request?.query.source).toBe('seller')
  // Passing false for `skipRedirect` leaves the option out altogether.
  expect(request?.query).not.toHaveProperty('options')
})

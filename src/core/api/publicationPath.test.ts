/*
 * Checks which content path setupEndpoint gives for category, landing page, brand and search
 * paths.
 */
import { setupEndpoint } from './publicationPath'

/**
 * The `&` in the content shows that the term is encoded when it joins the query.
 */
const search = { type: 'search', content: 'tv & som', seo: { canonical: '/busca/tv-som' } }

// In the last row `$&` must come out literally, not as the text that the replacement matched.
test.each([
  ['a category under its type', '/categoria/celulares', 'department', {}, 'department/celulares'],
  ['a landing page under its type', '/landingpage/casa', 'special', {}, 'special/casa'],
  ['a brand whatever its type', '/marca/abc', 'department', {}, 'brand/abc'],
  [
    'a typed search',
    '/busca?s_term=tv&sourcetype=search',
    'search',
    {},
    'search?s_term=tv&sourcetype=search',
  ],
  ['another query below /busca', '/busca?conteudo=tv', 'search', {}, 'busca?conteudo=tv'],
  ['the canonical path of a search', '/busca/tv-som', 'search', search, 'search?s_term=tv%20%26%20som'],
  ['a path that holds replacement signs', '/categoria/x', '$&', {}, '$&/x'],
])('finds the content of %s', (_case, sitePath, categoryType, slug, expected) => {
  expect(setupEndpoint(sitePath, categoryType, slug)).toBe(expected)
})

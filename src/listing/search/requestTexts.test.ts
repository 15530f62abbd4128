/*
 * Checks how an existing request is changed: completed from an option's link, moved to another
 * page, sorted or rid of one filter. It also checks how the filters in a link are counted.
 * Requests are compared as whole texts, which fixes the order of their parameters too.
 */
import { readQuery } from '../../platform/address'
import type { HotsiteConfigs } from '../settings'
import {
  removeFilteredOptionsRequestPath,
  setupFilteredProductsRequestEndpoint,
  setupFilterRequestEndpoint,
  sortFilteredProductsRequestPath,
} from './requestTexts'
import { countFilterParams } from './siteLink'

const configs: HotsiteConfigs = {
  module_name: 'Hotsite',
  brand: 'pilo',
  quessal_endpoint: 'https://busca.example/search',
  productListLimit: 20,
}
/**
 * The `&` inside the value would split the filter if a request were rewritten without encoding it
 * again.
 */
const colour = 'filter=%7B%22id%22:%22cor%22,%22value%22:%22A%20%26%20B%22%7D'
const size = 'filter=%7B%22id%22:%22tamanho%22,%22value%22:%22M%22%7D'
const disabled = 'aggregation=%7B%22disable%22:true%7D'

test('an option’s link asks for the filters as well', () => {
  const request = setupFilterRequestEndpoint(configs, `/search?content=100%25&${colour}&${disabled}`)
  expect(request).toBe(`https://busca.example/search?content=100%25&${colour}`)
  expect(setupFilterRequestEndpoint(configs, '')).toBeUndefined()
})

// A parameter that is already there changes its value in place, and a missing one is appended:
// `offset=20` at the front becomes `offset=40` at the front.
test.each([
  ['first page, with filters', `a?${colour}&limit=5&${disabled}`, 0, `a?${colour}&limit=20&offset=0`],
  ['later page, without them', `a?${colour}`, 40, `a?${colour}&limit=20&offset=40&${disabled}`],
  ['place given before', `a?offset=20&${colour}`, 40, `a?offset=40&${colour}&limit=20&${disabled}`],
])('a filtered listing goes on: %s', (_case, request, offset, next) => {
  expect(setupFilteredProductsRequestEndpoint(configs, request, offset)).toBe(next)
})

test('sorts a request and clears one of its filters', () => {
  const request = `https://busca.example/search?${colour}&${size}&sortBy=rating`
  // The host is gone from the result, which is a path like that of an option's link.
  expect(sortFilteredProductsRequestPath(request, 'lowerPrice')).toBe(
    `/search?${colour}&${size}&sortBy=lowerPrice`,
  )
  expect(removeFilteredOptionsRequestPath(request, { id: 'cor' })).toBe(`/search?${size}&sortBy=rating`)
  expect(removeFilteredOptionsRequestPath(undefined, { id: 'cor' })).toBeUndefined()
  expect(readQuery(request)).toHaveLength(3)
})

// Only the list itself counts: the `"id"` in the later parameter `a` adds nothing, and a `]`
// inside a text doesn't end the list early.
test.each([
  ['/lojista/ipe', 0],
  ['/x?filtro=[{"id":"dovrik[MEDIDA]","value":"1"},{"id":"cor","value":"]"}]&a=["id"]', 2],
  ['/x?filtro=%5B%7B%22id%22:%22cor%22%7D%5D', 1],
  [undefined, 0],
])('counts the filters of %s', (link, count) => {
  expect(countFilterParams(link)).toBe(count)
})

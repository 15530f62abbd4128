import { BrandManager } from '../brand'
import { addParametersToRemoveHeaderAndFooter, containsBrandDomain, extractHotsiteURL } from './webStore'

beforeAll(() => BrandManager.init('pilo'))

test.each([
  ['https://www.pilostra.com.br/categoria/x', 'categoria/x'],
  ['http://pilostra.com/categoria/x', 'categoria/x'],
  ['/https://www.pilostra.com.br/categoria/x', '/categoria/x'],
  ['/categoria/x', '/categoria/x'],
  ['https://blog.pilostra.com.br/x', 'blog.pilostra.com.br/x'],
  [undefined, ''],
])('the site path of %s is %s', (url, path) => expect(extractHotsiteURL(url)).toBe(path))

test.each([
  ['https://www.pilostra.com.br', true],
  ['pilostra.com.br/oferta?x=1', true],
  ['https://www.pilostra.com.br.outro.example/', false],
  ['https://www.pilostra.com.br@outro.example/', false],
  ['https://outro.example/www.pilostra.com.br/', false],
  [null, false],
])('%s leads to the web store: %s', (url, result) =>
  expect(containsBrandDomain(url, 'pilostra')).toBe(result),
)

test('switches header and footer off in the web store only', () => {
  const page = 'https://www.pilostra.com.br/ajuda'
  expect(addParametersToRemoveHeaderAndFooter(page, 'pilostra')).toBe(`${page}?header=false&footer=false`)
  expect(addParametersToRemoveHeaderAndFooter(`${page}?a=1`, 'pilostra')).toBe(
    `${page}?a=1&header=false&footer=false`,
  )
  expect(addParametersToRemoveHeaderAndFooter(page, 'ovrana')).toBe(page)
})

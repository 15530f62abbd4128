import { startPhone } from '../../../testing/phone'
import { playIPhone } from '../../../testing/playIPhone'
import {
  extraParams,
  getContextQueryParams,
  getProductIdFromLink,
  leaveBreadcrumb,
  openDeeplink,
  openNavigationDeeplink,
  openProductPage,
  openStoreReviewLink,
  urlIsRestricted,
} from '.'

test.each([
  [['chave=abc', 'opn=x'], 'pilo://produto/123?chave=abc&opn=x'],
  [['title=Pão de queijo', 'epar=a%20b'], 'pilo://produto/123?title=P%C3%A3o%20de%20queijo&epar=a%20b'],
  [[], 'pilo://produto/123'],
  [undefined, 'pilo://produto/123'],
])('opens a product with %p', async (parameters, link) => {
  const { shell } = startPhone()
  await openProductPage('pilo', 123, parameters)
  expect(shell.links).toEqual([link])
})

const finance = { finance_form_url: 'forms.example', restricted_domains: 'banco.example, forms.example,' }

test.each([
  ['a site path', {}, 'categoria/celulares', 'pilo://navigation/categoria/celulares'],
  ['a deep link as it is', {}, 'pilo://orders', 'pilo://orders'],
  [
    "a finance form in the shell's web view",
    { finance_form_url: 'forms.example' },
    'https://forms.example/a',
    'pilo://webview/https://forms.example/a',
  ],
  ['with the brand of the screen', { brand: 'teka' as const }, 'busca', 'teka://navigation/busca'],
  ['an unrestricted page without login', finance, 'categoria/tv', 'pilo://navigation/categoria/tv'],
])('opens %s', async (_case, settings, link, opened) => {
  const { shell } = startPhone()
  await openNavigationDeeplink(settings, link)
  expect(shell.links).toEqual([opened])
})

test.each([
  ['of a hotsite among its pages', { module_name: 'Hotsite' }, 'busca', 'pilo://navigation/busca'],
  [
    'of a hotsite by its path',
    { module_name: 'Hotsite', deeplinkPath: 'Hotsite' },
    'tv',
    'pilo://navigation/tv',
  ],
  ['of another path by itself', { module_name: 'Hotsite', deeplinkPath: 'lista' }, 'tv', 'pilo://default/tv'],
  ['of another screen by itself', { module_name: 'Menu' }, 'busca', 'pilo://default/busca'],
  [
    "of a finance form in the shell's web view",
    { module_name: 'Menu', finance_form_url: 'forms.example' },
    'https://forms.example/a',
    'pilo://webview/https://forms.example/a',
  ],
])('on iOS opens a page %s', async (_case, settings, link, opened) => {
  const { shell } = startPhone()
  playIPhone()
  await openNavigationDeeplink(settings, link)
  expect(shell.links).toEqual([opened])
})
afterEach(() => jest.restoreAllMocks())

test('opens a restricted page only for a logged-in customer', async () => {
  const visitor = startPhone()
  visitor.shell.modules.Navigation = { requestLogin: async () => ({ logged: false }) }
  await openNavigationDeeplink(finance, 'https://forms.example/a')
  expect(visitor.shell.links).toEqual([])

  const customer = startPhone({ customer: 'ana' })
  await openNavigationDeeplink(finance, 'https://forms.example/a')
  expect(customer.shell.links).toEqual(['pilo://webview/https://forms.example/a'])
})

test('notes steps for crash reports without what was searched', () => {
  startPhone()
  const note = jest.spyOn(globalThis.bugsnag!, 'leaveBreadcrumb')
  leaveBreadcrumb('clearFilters', { type: 'log', path: '/search?content=fralda&c_qarvUid=1' })
  expect(note).toHaveBeenCalledWith('clearFilters', { type: 'log', path: '/search' })
})

test('reads restricted domains from a text or a list, past empty entries', () => {
  expect(urlIsRestricted('https://b.example/x', 'a.example, b.example')).toBe(true)
  expect(urlIsRestricted('https://b.example/x', ['a.example', ''])).toBe(false)
  expect(urlIsRestricted('https://b.example/x', '')).toBe(false)
})

test('opens a plain link with parameters, and never throws', async () => {
  const { shell } = startPhone()
  await openDeeplink('pilo://busca?chave=a&x=1', ['chave=b'])
  await openDeeplink('javascript:alert(1)')
  await openStoreReviewLink()
  expect(shell.links).toEqual(['pilo://busca?x=1&chave=b', 'https://lojas.example/app'])
})

test("writes the shell's context as query text", async () => {
  const { shell } = startPhone()
  const context = { c_prime: false, preferredFreightOptionId: 5, c_qarvChave: 'a&b=c' }
  shell.modules.ShellEventManager = { getQarvContext: async () => context }
  expect(await getContextQueryParams()).toBe('&c_prime=false&c_qarvChave=a%26b%3Dc')
  shell.modules.ShellEventManager = {}
  expect(await getContextQueryParams()).toBe('')
})

test('takes the attribution from an item', () => {
  expect(extraParams({ crmkey: 'k1', chave: 'k2', title: 'x' })).toEqual({ chave: 'k2' })
  expect(extraParams({ crmKey: 'k0', crmkey: 'k1', epar: 'e' })).toEqual({ chave: 'k1', epar: 'e' })
  expect(extraParams({ title: 'x' })).toBeUndefined()
})

test('finds the product id of a web link', () => {
  expect(getProductIdFromLink('https://site.example/produto/123/nome')).toBe('123')
  expect(getProductIdFromLink('https://site.example/produto/123?chave=abc')).toBe('123')
  expect(getProductIdFromLink('pilo://produto/123')).toBeUndefined()
})

import { startPhone } from '../../../testing/phone'
import { productConfigurationOf } from '../config/productConfiguration'
import {
  formatBookAuthorKey,
  getBookAuthorPublications,
  normalizeBookAuthorPublications,
} from '../book_author/authorPublications'
import { getTessikPublications, getTessikURL, normalizePublications } from './fetchPublication'
import { getVideoDimensions, getYoutubeVideoId } from './publishedSizes'

const productConfiguration = productConfigurationOf('pilo')

const tessik = 'http://back.ends/worlds/test/publications/tessik-api'
const configuration = {
  ...productConfiguration,
  endpoints: { ...productConfiguration.endpoints, tessik },
  storeInStore: { logo: '', sellers: [{ id: '10', name: 'Loja Aurora' }] },
}
const breadcrumb = [
  { id: '2', name: 'Notebooks' },
  { id: '1', name: 'Informática' },
]
const product = {
  id: '123',
  category: { breadcrumb },
  attributes: [{ properties: [{ name: 'Autor(a)', values: ['J. R. Prado', 'Ana Sá'] }] }],
}
const cookies = { qarvcrmts: 'a%3D1%2Cb', c_finance: 'hasCard' }
const page = `${tessik}/publication/app/contenttop1/pilostra/produto`

test.each([
  [
    'below its categories',
    { hasSegment: true },
    '/informatica/notebooks?s_term=123&segment=a%3D1%2Cb&c_finance=hasCard',
  ],
  [
    'about an author',
    { authorName: 'Ana Sá & Cia' },
    '/informatica/notebooks?s_term=Ana%20S%C3%A1%20%26%20Cia&segment=&c_finance=hasCard',
  ],
  [
    'of a store in the store',
    { location: { query: { sellerId: '10' } }, cookies: {} },
    '/loja-aurora?s_term=123&segment=&c_finance=',
  ],
])('builds the address of a publication %s', (_case, more, expected) => {
  const request = { configuration, product, cookies, position: 'contenttop1', ...more }
  expect(getTessikURL(request)).toBe(page + expected)
})

test('a position that fails to load is empty, and the others keep their publications', async () => {
  const phone = startPhone()
  const published = { position: 'contenttop1', component: { type: 'zemba-banner' } }
  await phone.breakBackEnd({ match: '/contenttop1/', status: 200, body: published })
  await phone.breakBackEnd({ match: '/contenttop2/', status: 500 })
  const request = { configuration, product, positions: ['contenttop2', 'contenttop1'] }
  expect(await Promise.all(getTessikPublications(request))).toEqual([{}, published])
})

test('requests what is published about each author, and stores it by the author’s name', async () => {
  const phone = startPhone()
  const about = (bannerTitle: string) => ({ position: 'contenttop1', component: { bannerTitle } })
  await phone.breakBackEnd({ match: 's_term=J', status: 200, body: about('J. R. Prado') })
  await phone.breakBackEnd({ match: 's_term=Ana', status: 200, body: about('Ana Sá') })
  const answers = await Promise.all(getBookAuthorPublications({ configuration, product }))
  expect(normalizePublications(normalizeBookAuthorPublications(answers))).toEqual({
    'contenttop1.j-r-prado': { bannerTitle: 'J. R. Prado', position: 'contenttop1.j-r-prado' },
    'contenttop1.ana-sa': { bannerTitle: 'Ana Sá', position: 'contenttop1.ana-sa' },
  })
  expect(getBookAuthorPublications({ configuration, product: { id: '1' } })).toEqual([])
  expect(formatBookAuthorKey('contenttop1')).toBe('contenttop1')
})

test('a later publication at the same position replaces an earlier one', () => {
  const [first, second, nowhere] = [{ position: 'a' }, { position: 'a', component: {} }, { component: {} }]
  expect(normalizePublications([first, second, nowhere])).toEqual({ a: second })
})

test.each([
  ['https://videos.example/watch?v=a-b_C1&t=10', 'a-b_C1'],
  ['https://videos.example/embed/x', null],
])('the video id of %s is %p', (url, id) => {
  expect(getYoutubeVideoId(url)).toBe(id)
})

test('knows the player’s sizes', () => {
  expect(getVideoDimensions('MEDIUM')).toEqual({ width: 853, height: 505 })
  expect(getVideoDimensions('constructor')).toBeUndefined()
})

/*
 * Runs TessikService against the simulated phone of startPhone, whose requests and shell calls are
 * read afterwards. breakBackEnd replaces the answer or status of matching requests, so it has to
 * come before the call that it concerns. The cases cover the order of slots, the segments and
 * region sent along, the report to the event collector, the menu, the first-launch coupon, and
 * what callers get when a back end fails.
 */
import { waitFor } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import { TessikService } from './publications'
import { publishedIn } from './publishedContent'

const home = '/publications/tessik-api/publications/app/pilostra/home'

async function asked(phone: ReturnType<typeof startPhone>, path: string) {
  return (await phone.requests()).find((request) => request.path === path)
}

test('the home comes in the order of the configured slots, for the visitor’s segments and region', async () => {
  const phone = startPhone({ customer: 'ana' })
  // The slots stand in another order than in the result, and `elsewhere` isn't a configured slot,
  // so both the sorting and the leaving out show below.
  const slots = ['contentbottom1', 'elsewhere', 'contentmiddle2', 'contenttop1']
  const body = Object.fromEntries(slots.map((position) => [position, { position }]))
  await phone.breakBackEnd({ match: 'pilostra/home', body })
  const publications = await new TessikService('home').fetchHomePublications()
  expect(publications.map(({ position }) => position)).toEqual([
    'contenttop1',
    'contentmiddle2',
    'contentbottom1',
  ])
  // fetchHomePublications passes the segments and the region itself; `c_prime` is added further
  // down, on the way to the back end.
  const request = await asked(phone, home)
  expect(request?.query).toMatchObject({ segment: 's-casa,s-eletro', c_customRegion: 'SP', c_prime: 'true' })
  expect(phone.shell.calls).toContainEqual({
    module: 'ShellEventManager',
    operation: 'setUserSegments',
    args: [{ segments: 's-casa,s-eletro' }],
  })
})

test('the home comes without segments when their back end fails, and throws when its own does', async () => {
  const phone = startPhone()
  await phone.breakBackEnd({ match: '/segment/', status: 500 })
  await new TessikService('home').fetchHomePublications()
  // A falsy segment becomes undefined, which leaves the parameter out of the query instead of
  // sending it empty.
  expect((await asked(phone, home))?.query).not.toHaveProperty('segment')

  await phone.breakBackEnd({ match: '/home', status: 503 })
  // The home has no empty fallback, unlike the other pages: its caller must handle this error.
  await expect(new TessikService('home').fetchHomePublications()).rejects.toThrow(Error)
})

test('slots that are not configured stay out', () => {
  // The configured "Rodape" finds the key "rodape" because slot names are lower-cased before the
  // lookup; "lateral" isn't configured and is dropped.
  startPhone({ remoteConfigs: { features: { home: { extras: { indexedPublicationKeys: ['Rodape'] } } } } })
  const service = new TessikService('home')
  const footer = { _id: 'f' }
  expect(service.sortPublications({ rodape: footer, lateral: { _id: 'l' } })).toEqual([footer])
  expect(service.sortPublications(null)).toEqual([])
})

test('a page is reported to the event collector when the configuration asks for it', async () => {
  const sharedFeatures = { tessikService: { extras: { sendTessikLogToStreams: true } } }
  const phone = startPhone({ customer: 'ana', remoteConfigs: { sharedFeatures } })
  await new TessikService('hotsite').fetchHotsitePublications('/categoria/celulares', 'department')
  // The fetch doesn't await the report, so the page may come back before this request is sent;
  // hence the wait.
  await waitFor(async () => expect(await asked(phone, '/events/app/tessik-log')).toBeDefined())

  const page = '/publications/tessik-api/publications/app/pilostra/department/celulares'
  expect((await asked(phone, page))?.query).toMatchObject({ segment: 's-casa,s-eletro' })
  expect((await asked(phone, '/events/app/tessik-log'))?.body).toMatchObject({
    data: {
      sitepage: 'department/celulares',
      tessikLog: [{ position: 'contenttop1' }, { parent_position: 'contenttop1' }],
    },
  })
})

test('the menu gives its groups, each entry with its group’s title; a failure gives the reply', async () => {
  const phone = startPhone()
  const { menuItems = [] } = (await new TessikService('hotsite').fetchMenuPublication()) ?? {}
  expect(menuItems.map(({ key, title }) => [key, title])).toEqual([
    ['menu-destaques', 'Destaques'],
    ['menu-departamento', 'Departamento'],
    ['menu-bottom', 'Bottom'],
  ])
  expect(menuItems[1]?.data[0]).toMatchObject({ title: 'Celulares e Smartphones', type: 'Departamento' })

  await phone.breakBackEnd({ match: 'menu/sorvin', status: 500 })
  expect(await new TessikService('hotsite').fetchMenuPublication()).toMatchObject({ status: 500 })
})

test('entries of the menu without a title stay out, on each level', async () => {
  const phone = startPhone()
  const books = { title: 'Livros', children: [{ title: null }, { title: 'Romances' }] }
  // The second group has no title and goes altogether, the untitled entry goes from the first
  // group, and the untitled child goes from the books.
  const children = [
    { title: 'Departamento', children: [books, { title: null, link: 'x' }] },
    { children: [{}] },
  ]
  await phone.breakBackEnd({ match: 'menu/sorvin', body: { component: { children } } })
  const { menuItems = [] } = (await new TessikService('hotsite').fetchMenuPublication()) ?? {}
  expect(menuItems).toEqual([
    expect.objectContaining({
      data: [{ title: 'Livros', type: 'Departamento', children: [{ title: 'Romances' }] }],
    }),
  ])
})

test('the first-launch coupon is asked for on a first launch only', async () => {
  const phone = startPhone()
  const service = new TessikService('hotsite')
  expect(await service.fetchFirstLaunchCoupon()).toBeNull()
  // No request at all: the launch is checked before the coupon is fetched.
  expect(await phone.requests()).toEqual([])

  phone.shell.firstLaunch = true
  expect(await service.fetchFirstLaunchCoupon()).toMatchObject({ component: { coupon: 'BEMVINDO15' } })
  // This answer is a coupon whose `isFirstLaunch` is "sim", which doesn't qualify as a
  // first-launch coupon, so the result is null even on a first launch.
  await phone.breakBackEnd({
    match: 'cupomtop',
    body: { component: { type: 'cupom', isFirstLaunch: 'sim' } },
  })
  expect(await service.fetchFirstLaunchCoupon()).toBeNull()
})

test('failed pages and publications give empty values', async () => {
  const phone = startPhone()
  // A text where publications are expected makes these reads fail; lists then come as [] and
  // single publications or pages as null.
  await phone.breakBackEnd({ match: 'tessik-api', body: '<html>' })
  const service = new TessikService('hotsite')
  expect(await service.fetchPublications('offer')).toEqual([])
  expect(await service.fetchTvOfferPublications()).toEqual([])
  expect(await service.fetchPublication('kelm-offer/app')).toBeNull()
  expect(await service.fetchPage('/categoria/livros', 'department')).toBeNull()
  expect(await service.fetchHotsitePublications(undefined, 'department')).toBeNull()
})

test('null values in published content are left out, in lists and in fields', async () => {
  const phone = startPhone()
  // The nulls sit in the list of children, in fields on two levels, and in a nested list; each
  // must vanish without leaving a gap.
  const children = [null, { type: 'zemba-grid', title: null, children: [{ title: 'TVs', link: null }, null] }]
  await phone.breakBackEnd({ match: '/oferta', body: { contenttop1: { component: { children } } } })
  const page = await new TessikService('home').fetchPublications('oferta')
  expect(publishedIn(page, 'contenttop1')?.component?.children).toEqual([
    { type: 'zemba-grid', children: [{ title: 'TVs' }] },
  ])
})

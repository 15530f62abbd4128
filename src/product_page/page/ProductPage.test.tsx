import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { Text } from 'react-native'
import { screenProperties } from '../../../preview/shell'
import { startPhone, type PhoneOptions } from '../../../testing/phone'
import { ShellScreen } from '../../core/shell'
import { emitter } from '../analytics/emitter'
import { navigate, type RouteParams } from '../store/navigation'
import { usePageDispatch } from '../store/usePageState'
import { productStore } from './pageStore'
import { PageRoot } from './ProductPage'

const loaded: string[] = []
type Screen = { params: RouteParams }
const Product = Object.assign(
  ({ params: { id } }: Screen) => {
    const dispatch = usePageDispatch()
    const openReviews = () => dispatch(navigate('avaliacoes', { id, title: 'Avaliações' }))
    return <Text onPress={openReviews}>Produto {id}</Text>
  },
  { fetch: [() => loaded.push('fetch')], defer: [() => loaded.push('defer')] },
)
const Reviews = ({ params }: Screen) => <Text>Avaliações de {params.id}</Text>
const routes = { produto: () => Product, avaliacoes: () => Reviews }

type Phone = ReturnType<typeof startPhone>
/** Opens a product's page on top of those that are open. */
function open(phone: Phone, id: string, props?: object) {
  const opening = { brand: 'pilo', screen: 'ProductPage', backEnds: 'http://back.ends/worlds/test' } as const
  const properties = screenProperties({ ...opening, props: { id, ...props } })
  return phone.draw(
    <ShellScreen id={`ProductPage-${id}`}>
      <PageRoot properties={properties} routes={routes} />
    </ShellScreen>,
  )
}
const start = (options?: PhoneOptions) => {
  loaded.length = 0
  return startPhone(options)
}
const asked = ({ shell }: Phone, wanted: string) =>
  shell.calls.filter(({ operation }) => operation === wanted).map(({ args }) => args)
const cookies = () => productStore().getState().session.cookies

test('loads the device’s cookies and the customer before its screen shows', async () => {
  const phone = start({ customer: 'ana' })
  phone.shell.storage['@cookie:qarvOpn'] = 'VELHO'
  phone.shell.storage['@cookie:persistentCep'] = '01310100'
  phone.shell.storage['@cookie:qarvRegion'] = 'SP-CAPITAL'
  open(phone, '1', { context: { c_qarvOpn: 'GOOGLEXML', c_qarvRegion: 'SP' } })
  expect(screen.queryByText('Produto 1')).toBeNull()
  await screen.findByText('Produto 1')
  expect(cookies()).toMatchObject({
    'QARV-PID': 'aparelho-1',
    'customer.id': '7001',
    'customer.api.token': phone.shell.credentials().token,
    c_prime: 'true',
    piloNick: 'Ana',
    qarvOpn: 'GOOGLEXML',
    qarvRegion: 'SP-CAPITAL',
  })
  expect(phone.shell.storage).toMatchObject({ '@cookie:c_prime': 'true', '@cookie:piloNick': 'Ana' })
  expect(JSON.stringify(phone.shell.storage)).not.toContain(phone.shell.credentials().token)
  expect(loaded).toEqual(['fetch', 'defer'])

  phone.shell.renewToken()
  const { token } = phone.shell.credentials()
  act(() => phone.shell.emit('refreshToken', { token }))
  await waitFor(() => expect(cookies()['customer.api.token']).toBe(token))
})

test('a page that comes back keeps the subscription if the shell fails, and the renewed token if it is slow', async () => {
  const phone = start({ customer: 'ana' })
  open(phone, '1')
  await screen.findByText('Produto 1')
  const shellModule = phone.shell.modules.ShellEventManager!
  const { getUser } = shellModule
  const comeBack = () => act(async () => phone.shell.emit('screenDidAppear', { screen_id: 'ProductPage-1' }))

  for (const fail of [() => Promise.reject(new Error('sem cliente')), () => Promise.resolve(null)]) {
    shellModule.getUser = fail
    await comeBack()
    await act(phone.settled)
    expect(cookies()).toMatchObject({ c_prime: 'true', piloNick: 'Ana' })
  }

  let answer = () => {}
  const late = new Promise<void>((resolve) => (answer = resolve))
  shellModule.getUser = () => late.then(() => getUser!())
  await comeBack()
  shellModule.getUser = getUser
  phone.shell.renewToken()
  const { token } = phone.shell.credentials()
  await act(async () => phone.shell.emit('refreshToken', { token }))
  await waitFor(() => expect(cookies()['customer.api.token']).toBe(token))
  answer()
  await act(phone.settled)
  expect(cookies()['customer.api.token']).toBe(token)
})

test('the stored region is replaced when the shell’s location has changed', async () => {
  const phone = start()
  phone.shell.storage['@cookie:persistentCep'] = '50030230'
  phone.shell.storage['@cookie:qarvRegion'] = 'PE'
  phone.shell.location = { cep: '01310-100' }
  open(phone, '1', { context: { c_qarvRegion: 'SP' } })
  await screen.findByText('Produto 1')
  expect(cookies().qarvRegion).toBe('SP')
})

test('clears the previous customer’s cookies when nobody is logged in', async () => {
  const phone = start()
  const before = { 'customer.id': '7001', c_prime: 'true', piloNick: 'Ana' }
  for (const [name, text] of Object.entries(before)) phone.shell.storage[`@cookie:${name}`] = text
  open(phone, '1')
  await screen.findByText('Produto 1')
  expect(cookies()).toMatchObject({ 'customer.id': '', c_prime: 'false', piloNick: undefined })
  expect(phone.shell.storage).not.toHaveProperty(['@cookie:piloNick'])
})

test('a customer’s cookies are deleted at the logout, even while no page is open', async () => {
  const phone = start({ customer: 'ana' })
  const page = open(phone, '1')
  await screen.findByText('Produto 1')
  page.unmount()
  phone.shell.logout()
  phone.shell.login('bruno')
  const theirs = ['customer.id', 'c_prime', 'piloNick'].map((name) => `@cookie:${name}`)
  await waitFor(() => expect(theirs.filter((key) => key in phone.shell.storage)).toEqual([]))
})

test('shows without running its loaders when the shell fails', async () => {
  const phone = start()
  phone.shell.modules.ShellEventManager!.getUniqueDeviceIdentifier = () => Promise.reject(new Error('sem id'))
  open(phone, '1')
  await screen.findByText('Produto 1')
  expect(loaded).toEqual([])
})

test('a link names the screen to open; unknown names open the product', async () => {
  const phone = start()
  open(phone, '1', { deepLink: { queryParams: { routeName: 'avaliacoes' } } })
  expect(await screen.findByText('Avaliações de 1')).toBeTruthy()
  open(phone, '2', { deepLink: { queryParams: { routeName: 'constructor' } } })
  expect(await screen.findByText('Produto 2')).toBeTruthy()
})

test('back closes screen after screen, then the page; each page has its own screens', async () => {
  const phone = start()
  const back = () => act(() => phone.shell.emit('NavigationEvent'))
  let reports = 0
  emitter.on('page:load', () => reports++)

  const first = open(phone, '1', { title: 'Tênis' })
  fireEvent.press(await first.findByText('Produto 1'))
  first.getByText('Avaliações de 1')
  const second = open(phone, '2')
  await second.findByText('Produto 2')
  back()
  expect(asked(phone, 'closeShellContainer')).toHaveLength(1)
  second.unmount()

  first.getByText('Avaliações de 1')
  expect(reports).toBe(0)
  back()
  first.getByText('Produto 1')
  expect(first.queryByText('Avaliações de 1')).toBeNull()
  expect(reports).toBe(1)
  expect(asked(phone, 'sendNotification')).toEqual(
    ['Tênis', 'Avaliações', '', 'Tênis'].map((title) => ['NavigationEvent', { title }]),
  )
  first.unmount()
  back()
  expect(asked(phone, 'closeShellContainer')).toHaveLength(1)
})

describe('a screen that crashes', () => {
  let isBroken = true
  const Fragile = ({ params: { id } }: Screen) => {
    if (isBroken) throw new Error('sem seções')
    return <Text>Produto {id}</Text>
  }
  function openFragile(feature?: object) {
    isBroken = true
    for (const level of ['error', 'warn'] as const) jest.spyOn(console, level).mockImplementation()
    const opening = {
      brand: 'pilo',
      screen: 'ProductPage',
      backEnds: 'http://back.ends/worlds/test',
    } as const
    const properties = screenProperties({ ...opening, props: { id: '1', configs: { feature } } })
    start().draw(<PageRoot properties={properties} routes={{ produto: () => Fragile }} />)
  }
  afterEach(() => jest.restoreAllMocks())

  test('is rendered again when the customer retries', async () => {
    openFragile()
    await screen.findByText('Aconteceu um problema ao carregar a página.')
    isBroken = false
    fireEvent.press(screen.getByText('tentar de novo'))
    expect(await screen.findByText('Produto 1')).toBeTruthy()
  })

  test('shows the error to developers', async () => {
    openFragile({ showStackError: 'true' })
    expect(await screen.findByText('errorMessage: sem seções')).toBeTruthy()
  })
})

test('a product that fails to load can be retried', async () => {
  const phone = start()
  await phone.breakBackEnd({ match: 'product-and-offers-bff', status: 500, times: 1 })
  phone.open('ProductPage', { id: '1291000' })
  fireEvent.press(await screen.findByText('TENTAR NOVAMENTE'))
  await waitFor(() => expect(screen.queryByText('TENTAR NOVAMENTE')).not.toBeOnTheScreen())
  await waitFor(async () =>
    expect((await phone.requests()).filter(({ path }) => path.includes('product-and-offers'))).toHaveLength(
      2,
    ),
  )
})

test('a login reloads the offers, and the cached ones show meanwhile', async () => {
  const phone = start()
  phone.open('ProductPage', { id: '1292003' })
  const price = (await screen.findAllByText(/^R\$ [\d.]+,\d\d$/))[0]!
  const release = phone.holdBackEnd('product-and-offers')
  act(() => phone.shell.login('ana'))
  const asked = async () =>
    (await phone.requests()).flatMap(({ path, query }) =>
      path.includes('product-and-offers') ? query.c_prime : [],
    )
  await waitFor(async () => expect(await asked()).toEqual(['false', 'true']))
  expect(price).toBeOnTheScreen()
  release()
})

/*
 * Runs the offer screens whole on a simulated phone: a test prepares answers of the back end,
 * opens a screen, and checks the texts, stored marks and logged events that follow. startPage sets
 * up the customer and the storage for the page of all offers. breakBackEnd comes before the
 * request it is meant for. holdBackEnd keeps requests waiting until the function it returns is
 * called, which lets a test act in the middle of a load.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { startPhone } from '../../../../testing/phone'

/**
 * The extra fields come last, so a test can replace any of the others, also with a value of the
 * wrong type.
 */
const offer = (code: string, more?: object) => ({
  code,
  description: `Oferta ${code}`,
  image: 'https://fotos.example/1.png',
  totalDiscount: '30%',
  priceTo: 19.999,
  ...more,
})
const answer = {
  featuredOffer: offer('f', { limitMessage: 'Limite de 1 POR CPF' }),
  aggregation: [
    { name: 'cozinha', products: [offer('a', { priceFrom: 30 }), offer('b')] },
    { name: 'vazia', products: [] },
    { name: 'mercado', products: [offer('c')] },
  ],
}

/** The page of all offers, for somebody who knows how they work. */
function startPage({ isNew = false, isVisitor = false } = {}) {
  // Storage and login are set before the page opens, since they decide what its first load shows.
  const phone = startPhone({ brand: 'ovra' })
  if (!isVisitor) phone.shell.login('ana')
  if (!isNew) phone.shell.storage.ONBOARDING_VIEWED = '1'
  // Set for a new customer too: isNew leaves out only ONBOARDING_VIEWED.
  phone.shell.storage.tutorial_viewed = 'true'
  // Acts as the page coming to the front again, which makes it load its offers once more.
  const appear = () => act(() => phone.shell.emit('viewDidAppear', { module_name: 'KELMOffers' }))
  // Compares the whole path, so requests for a single offer or for the helper don't count.
  const loads = async () =>
    (await phone.requests()).filter(({ path }) => path === '/offers/kelm-offer').length
  return { ...phone, appear, loads, open: () => phone.open('KELMOffers') }
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation())
afterEach(() => jest.restoreAllMocks())

test('shows what there is of its parts, and tells how many offers were seen', async () => {
  const phone = startPage()
  await phone.breakBackEnd({ match: '/kelm-offer', body: answer })
  phone.open()
  expect(await screen.findByText('aqui tem desconto')).toBeTruthy()
  expect(screen.getByText('limite de 1 por cpf')).toBeTruthy()
  // 19.999 is 20 reais, not 19 and 999 cents.
  expect([screen.getByText('20'), screen.getByText(',00')]).toHaveLength(2)
  // A category without products still shows its name.
  expect(await screen.findByText('vazia')).toBeTruthy()
  expect(screen.getByText('R$ 30,00')).toBeTruthy()
  // The same name is also sent without a second argument, so asking for args[1] finds the event
  // that holds the count.
  const seen = phone.shell.calls.find(({ args }) => args[0] === 'KELM_DISCOUNT_VIEW' && args[1])
  // Two offers in "cozinha", none in "vazia" and one in "mercado" make 3. The featured offer isn't
  // among them.
  expect(seen?.args[1]).toEqual({ offers_quantity: 3 })
})

test('what can’t be read falls away alone, and what can is shown, whatever it came as', async () => {
  const phone = startPage()
  // A number as the limit message shows as the text "2", and the text "12.5" is read as a price,
  // R$ 12,50. The description, an object, must not break the card.
  const featuredOffer = offer('f', { limitMessage: 2, priceTo: '12.5', description: {} })
  // The first offer shows despite its unreadable discount; the second has no code and must not
  // appear.
  const products = [offer('a', { totalDiscount: {} }), { description: 'sem código' }, 'b']
  // The name 2026 shows as text. Neither the null category nor the one whose products are no list
  // may take the readable one down with it.
  const body = { featuredOffer, tessik: 3, aggregation: [{ name: 2026, products }, null, { products: {} }] }
  await phone.breakBackEnd({ match: '/offers/kelm-offer', body })
  phone.open()
  expect(await screen.findByLabelText('R$ 12,50')).toBeTruthy()
  expect([screen.getByText('2'), screen.getByText('2026'), screen.getByText('Oferta a')]).toHaveLength(3)
  expect(screen.queryByText('sem código')).toBeNull()
})

test('what explains the offers is asked for while they are on their way', async () => {
  const phone = startPage({ isNew: true })
  // With the offers held, the other two requests can only arrive if they don't wait for them;
  // asked one after the other, they would let waitFor run out of time.
  const release = phone.holdBackEnd('/offers/kelm-offer')
  phone.open()
  await waitFor(async () => {
    const paths = (await phone.requests()).map(({ path }) => path).join()
    expect(paths).toMatch(/kelm\/onboarding/)
    expect(paths).toMatch(/kelm-offer-helper-kelm/)
  })
  release()
  expect(await screen.findByText('aqui tem desconto')).toBeTruthy()
})

test('the offers show though nothing explains them; that comes on the next visit', async () => {
  const phone = startPage({ isNew: true })
  await phone.breakBackEnd({ match: '/kelm/onboarding', status: 503 })
  phone.open()
  expect(await screen.findByText('aqui tem desconto')).toBeTruthy()
  expect(screen.queryByText('pular')).toBeNull()
  // The mark is written on finishing or skipping, and neither could happen here.
  expect(phone.shell.storage.ONBOARDING_VIEWED).toBeUndefined()
})

test('a page without categories is no failure; one that fails loads again on retry', async () => {
  const phone = startPage({ isNew: true })
  await phone.breakBackEnd({ match: '/offers/kelm-offer', body: { featuredOffer: offer('f') } })
  // Set up last but used first, and only once: the first load fails, and the retry gets the answer
  // from the line above.
  await phone.breakBackEnd({ match: '/offers/kelm-offer', status: 503, times: 1 })
  phone.open()
  const retry = await screen.findByText('tentar novamente')
  // The customer is new, yet the introduction must not take the place of the failure and its
  // retry.
  expect(screen.queryByText('pular')).toBeNull()
  fireEvent.press(retry)
  expect(await screen.findByText('aqui tem desconto')).toBeTruthy()
})

test('a link to an offer that comes without its content can be tried again', async () => {
  const phone = startPhone({ brand: 'ovra', customer: 'ana' })
  // The empty body holds no offer, so it counts as a failure; the second request gets the usual
  // answer.
  await phone.breakBackEnd({ match: '/kelm-offer/', body: {}, times: 1 })
  phone.open('KELMOffer', { offerId: '25%-1295012' })
  fireEvent.press(await screen.findByText('tentar novamente'))
  expect(await screen.findByText('ativar desconto')).toBeTruthy()
})

test('an offer is activated though the page comes back from the login, and loads again, in the midst of it', async () => {
  const phone = startPage({ isVisitor: true })
  await phone.breakBackEnd({ match: '/offers/kelm-offer', body: answer })
  await phone.breakBackEnd({ match: '/activation', body: { status: 'ACTIVATED' } })
  phone.open()
  const button = (await screen.findAllByText('ativar desconto'))[0]!
  // Without this the activation could end before the page has loaded again, and the two would
  // never overlap.
  const release = phone.holdBackEnd('/activation')
  fireEvent.press(button)
  await screen.findByText('ativando...')
  phone.appear()
  // A second load has begun while the activation still waits, which is the case this test is
  // about.
  await waitFor(async () => expect(await phone.loads()).toBeGreaterThan(1))
  release()
  expect(await screen.findByLabelText('desconto ativado')).toBeTruthy()
})

test('comes back with new marks, behind the list that shows; should that fail, the list stays', async () => {
  const phone = startPage()
  await phone.breakBackEnd({ match: '/offers/kelm-offer', body: answer })
  phone.open()
  await screen.findByText('cozinha')
  // Held before the page reappears, so the next check sees the former list while the new one is
  // still on its way.
  const release = phone.holdBackEnd('/offers/kelm-offer')
  await phone.breakBackEnd({
    match: '/offers/kelm-offer',
    body: { ...answer, featuredOffer: { ...answer.featuredOffer, activated: true } },
  })
  phone.appear()
  expect(screen.getByText('cozinha')).toBeTruthy()
  release()
  expect(await screen.findByText('desconto ativado')).toBeTruthy()

  // Counted anew, as the page has already loaded more than once by now.
  const before = await phone.loads()
  await phone.breakBackEnd({ match: '/offers/kelm-offer', status: 503 })
  phone.appear()
  // The screen doesn't tell of a failed reload, so the number of requests is what shows that it
  // was tried.
  await waitFor(async () => expect(await phone.loads()).toBe(before + 1))
  expect(screen.getByText('desconto ativado')).toBeTruthy()
  // Whose marks these are has left.
  act(() => phone.shell.logout())
  // The back end still fails, and a list with another customer's marks may not stay, so the
  // failure shows this time.
  expect(await screen.findByText('tentar novamente')).toBeTruthy()
})

test('who is new is told how offers work, until it was read or skipped', async () => {
  const phone = startPage({ isNew: true })
  phone.open()
  expect(await screen.findByText('Ative no app')).toBeTruthy()
  // Seeing the pages isn't enough to set the mark; leaving them is.
  expect(phone.shell.storage.ONBOARDING_VIEWED).toBeUndefined()
  fireEvent.press(screen.getByText('pular'))
  await waitFor(() => expect(phone.shell.storage.ONBOARDING_VIEWED).toBe('1'))
  expect(screen.queryByText('pular')).toBeNull()
  expect(phone.shell.calls.find(({ args }) => args[0] === 'KELM_TUTORIAL')?.args[1]).toEqual({
    pages_tutorial: 1,
  })
})

/*
 * Activates discounts for stores as a visitor, as a customer and as a company, and checks where
 * each one then counts as active. The two locators at the top are shared by the tests and look at
 * the page anew at each use, so the order of the steps decides which offer they find. The tests
 * also cover the introduction, the request for a CPF and a first load that fails.
 */
import { expect, test, type Phone } from './phone'

/**
 * An active offer no longer has this button, so after an activation the same call finds the next
 * offer.
 */
const activate = (phone: Phone) => phone.front.getByRole('button', { name: 'ativar desconto' }).first()
const notice = (phone: Phone) => phone.page.getByRole('button', { name: 'desconto ativado' })

test('a visitor activates the home’s offer, finds it active among all, and one more on its own page', async ({
  phone,
}) => {
  await phone.open('Home', { brand: 'ovra' })
  await phone.scrollTo(activate(phone))
  await activate(phone).click()
  // The first such notice on a device stays until it is closed.
  await notice(phone).click()
  await expect(phone.front.getByText('desconto ativado')).toBeVisible()

  await phone.front.getByLabel('Como funcionam os descontos nas lojas').click()
  // A press during the transition doesn't turn to the next page.
  const done = phone.page.getByRole('button', { name: 'ok, entendi' })
  // Tries again until the last page is there. Each attempt presses at most once and then waits 300
  // ms, so a press that had no effect is simply repeated.
  await expect(async () => {
    // Counted anew at each attempt, because the last page may have come up after the previous one
    // gave up.
    if (!(await done.count()))
      await phone.page.getByRole('button', { name: 'próximo' }).click({ timeout: 500 })
    await expect(done).toBeVisible({ timeout: 300 })
  }).toPass()
  await done.click()
  await expect(done).toHaveCount(0)
  await expect(phone.front.getByText('desconto ativado').first()).toBeVisible()

  const card = phone.front.getByRole('button', { name: /^Fritadeira/ })
  await phone.scrollTo(card)
  await card.click()
  await expect(phone.front.getByText('Oferta na loja')).toBeVisible()
  await activate(phone).click()
  await expect(phone.front.getByText('desconto ativado')).toBeVisible()
  await expect(phone.front.getByText('veja mais ofertas')).toHaveCount(0)
  await expect(notice(phone)).toHaveCount(0)
  // Positions count from 0, so nth(1) below needs two active offers in the list.
  await phone.back()
  // The other one was activated before.
  await expect(phone.front.getByText('desconto ativado').nth(1)).toBeVisible()
})

test('a search shows one offer, which a customer activates with her CPF and which scrolls away with the list', async ({
  phone,
}) => {
  await phone.open('Hotsite', {
    brand: 'ovra',
    customer: 'karen',
    props: { slugURL: '/busca?s_term=cafeteira&sourcetype=search', searchString: 'cafeteira' },
  })
  await activate(phone).click()
  // Dots and a hyphen are typed although the field asks for digits only, and the number has to be
  // accepted all the same.
  await phone.page.getByPlaceholder('Digite seu CPF (só números)').fill('529.982.247-25')
  await phone.page.getByRole('button', { name: 'Confirmar' }).click()
  await notice(phone).click()
  await expect(phone.front.getByText('desconto ativado')).toHaveCount(1)
  const offer = phone.front.getByText('aqui tem desconto')
  // Ends when the offer has left the document or its top is above the screen, as with a y of -12.
  // The count comes first, because measuring a missing element would wait for it.
  await phone.scrollUntil(async () => (await offer.count()) === 0 || (await offer.boundingBox())!.y < 0)
  const asked = (await phone.requests()).filter(({ path }) => path.includes('search-kelm-offer'))
  // Covers the whole test: neither the activation nor the scrolling may ask for the offer again.
  expect(asked).toHaveLength(1)
})

test('the page of offers loads on retry, and a company can’t activate an offer', async ({ phone }) => {
  await phone.breakBackEnd({ match: '/offers/kelm-offer', status: 503, times: 1 })
  await phone.open('KELMOffers', { brand: 'ovra', customer: 'limeira' })
  await phone.front.getByRole('button', { name: 'tentar novamente' }).click()
  await phone.page.getByText('pular').click()
  await activate(phone).click()
  await expect(phone.page.getByText('As ofertas estão disponíveis apenas para pessoa física.')).toBeVisible()
  await phone.page.getByText('OK', { exact: true }).click()
  // After the refusal the offer must still be there to activate.
  await expect(activate(phone)).toBeVisible()
})

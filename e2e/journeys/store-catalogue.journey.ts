/*
 * Looks for stores near a postal code, opens them, and checks which one the app shows afterwards.
 * The title of the uppermost screen tells where the visitor is, so most steps end with a look at
 * it. The tests cover a list that fails while it loads further, a store kept from one visit to the
 * next, and a link that puts a store on top of the list.
 */
import { expect, test, type Phone } from './phone'

/**
 * Screens below stay in the document, so the last header is the one of the screen on top.
 */
const title = ({ page }: Phone) => page.locator('.screen header').last()

test('a visitor finds a store by postal code, among many, and is back in it on the next visit', async ({
  phone,
}) => {
  await phone.open('KELMStore', { brand: 'ovra' })
  const { front } = phone
  await front.getByText('Digite o CEP').click()
  await front.getByLabel('CEP').fill('01310-100')
  await front.getByText('Avenida Paulista').click()
  await expect(front.getByText('Loja Augusta')).toBeVisible()

  await front.getByText('pegue na loja').click()
  // Fails one further page of the list just once, so that the retry can succeed.
  await phone.breakBackEnd({ match: 'offset=24', status: 500, times: 1 })
  await phone.scrollTo(front.getByText('tentar novamente'), 1500)
  await front.getByText('tentar novamente').click()
  await phone.scrollTo(front.getByText('Mundo Eletro Penha'), 1500)
  await front.getByText('Mundo Eletro Penha').click()
  await expect(title(phone)).toHaveText('Mundo Eletro Penha')

  await phone.back()
  await expect(title(phone)).toHaveText('pegue ou receba hoje')
  await phone.scrollTo(front.getByText('Loja Tatuapé'), -200)
  await front.getByText('Loja Tatuapé').click()
  await expect(title(phone)).toHaveText('Loja Tatuapé')

  // Neither a postal code nor a store is given this time, so the store has to come from the visit
  // before: the one opened last, not the first.
  await phone.open('KELMStore', { brand: 'ovra' })
  await expect(title(phone)).toHaveText('Loja Tatuapé')
})

test('the basket shows the kind of delivery that was chosen for a store', async ({ phone }) => {
  await phone.open('KELMStore', { brand: 'ovra' })
  const { front } = phone
  await front.getByText('Digite o CEP').click()
  await front.getByLabel('CEP').fill('01310-100')
  await front.getByText('Avenida Paulista').click()
  await front.getByText('Loja Augusta').click()
  await front.getByText('adicionar').first().click()
  await front.getByText('ver cesta').click()
  await expect(front.getByText('receba em casa')).toBeVisible()
  await expect(front.getByText('até 2 horas')).toBeVisible()
})

test('a link opens its store, over the stores around it', async ({ phone }) => {
  await phone.open('Inbox', { brand: 'ovra', customer: 'ana' })
  await expect(title(phone)).toHaveText('Notificações')
  await phone.openLink('ovra://kelm-store?storeId=501&sellerId=52931048000173')
  await expect(title(phone)).toHaveText('Loja Paulista')
  await phone.back()
  // The list was never opened by hand: the link has to put it between the inbox and the store.
  await expect(phone.front.getByText('lojas perto de você')).toBeVisible()
  await phone.back()
  await expect(title(phone)).toHaveText('Notificações')
})

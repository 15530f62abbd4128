/*
 * Answers the survey on the home and a poll on a page of its own, and compares what the screens
 * show with the events that the back end received. All tests read those events through one helper,
 * which brings the different kinds into the same form of three values. The survey appears only
 * after some time, so its tests install a clock before the app is opened and move it forward by
 * hand.
 */
import { expect, test, type Phone } from './phone'

/** What the event collector got: the score of a survey with its text, or the answer to a poll. */
const told = async (phone: Phone) =>
  (await phone.requests()).flatMap(({ path, body }) => {
    // Other requests are dropped here, before their body is read, since it need not have any data.
    if (!/^\/events\/(app-net-promoter-score|app\/poll)/.test(path)) return []
    const { score, suggestion, customerReviewed, answer } = (body as { data: Record<string, unknown> }).data
    // The inner list survives the flattening as one entry, such as ['score-selection', 3, 'Mais
    // fotos dos produtos']. An empty text is kept too, because ?? passes over null and undefined
    // only.
    return [[path.split('/').at(-1), score ?? answer, suggestion ?? customerReviewed]]
  })

test.describe('the survey', () => {
  test.beforeEach(({ page }) => page.clock.install())

  test('comes late, takes a low score with its reason, and goes away for a month', async ({ phone }) => {
    const { front, page } = phone
    await phone.open('Home', { brand: 'ovra', customer: 'ana' })
    await phone.scrollTo(front.getByText('queremos saber!'))
    // Reaching the place isn't enough: the survey must stay hidden until its time has passed.
    await expect(front.getByText('queremos saber!')).toBeHidden()
    await page.clock.runFor(4500)
    await front.getByRole('button', { name: 'Nota 3', exact: true }).click()
    const reason = front.getByPlaceholder('por favor, escreva aqui...')
    await reason.fill('Mais fotos dos produtos')
    await reason.press('Enter')
    await expect(front.getByText('obrigado!')).toBeInViewport()
    // Polled, because the event may arrive after the thanks are on the screen.
    await expect.poll(() => told(phone)).toEqual([['score-selection', 3, 'Mais fotos dos produtos']])
    await page.clock.runFor(4500)
    await expect(front.getByText('obrigado!')).toHaveCount(0)
    const kept = await page.evaluate(() => window.shell.storage['NET_PROMOTER_SCORE_LIMIT_DATE_KEY:home'])
    // The value is stored as JSON, hence the quotes. The clock goes on during the test, so the
    // last digit of the minutes and the seconds are left open.
    expect(kept).toMatch(/^"17\/01\/2027 20:3\d:\d\d"$/)
  })

  test('has a high score confirmed, and leads to the store', async ({ phone }) => {
    const { front, page } = phone
    await phone.open('Home', { brand: 'teka', customer: 'ana' })
    await phone.scrollTo(front.getByText('A gente quer saber sua opinião!'))
    await page.clock.runFor(4500)
    await front.getByRole('radio', { name: 'Nota 10' }).click()
    await front.getByRole('button', { name: 'Confirmar' }).click()
    await front.getByRole('button', { name: 'AVALIAR' }).click()
    await expect(front.getByText('https://lojas.example/app')).toBeVisible()
    // The store's page now lies in front, so the thanks are looked for on the home below it.
    await expect(page.locator('[data-screen=Home]').getByText('Valeu!')).toBeInViewport()
    await expect
      .poll(() => told(phone))
      .toEqual([
        ['store-review', 10, 'SIM'],
        ['score-selection', 10, ''],
      ])
  })
})

test('a poll from the home is answered and does not show again, and an e-mail address is signed up', async ({
  phone,
}) => {
  const { front, page } = phone
  await phone.open('Home', { brand: 'pilo' })
  await phone.scrollTo(front.getByRole('button', { name: 'Oferta do dia' }))
  await front.getByRole('button', { name: 'Sua opinião' }).click()

  const join = front.getByRole('button', { name: 'participar' })
  await phone.scrollTo(join)
  await join.click()
  const dialog = page.getByRole('dialog')
  // Each answer is sent on its own, so three events are expected below, in the same order.
  for (const answer of ['Comparo preços', 'Entrega no mesmo dia', 'Lista de presentes']) {
    await dialog.getByRole('radio', { name: answer }).click()
    await dialog.getByRole('button', { name: 'enviar' }).click()
  }
  await dialog.getByRole('button', { name: 'concluir' }).click()
  await expect(dialog).toBeHidden()
  await expect(join).toHaveCount(0)
  expect((await told(phone)).map(([, answer]) => answer)).toEqual([
    'Comparo preços',
    'Entrega no mesmo dia',
    'Lista de presentes',
  ])

  const address = front.getByPlaceholder('E-mail', { exact: true })
  await phone.scrollTo(address)
  await address.fill('ana@exemplo.com')
  await front.getByRole('button', { name: 'cadastrar' }).click()
  await expect(front.getByText('Email cadastrado com sucesso!')).toBeVisible()

  await phone.back()
  await front.getByRole('button', { name: 'Sua opinião' }).click()
  // Shows that the page has loaded again. Without this wait, the count of 0 below could be met
  // before anything is there.
  await expect(front.getByPlaceholder('E-mail', { exact: true })).toBeVisible()
  await expect(join).toHaveCount(0)
})

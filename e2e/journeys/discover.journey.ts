import { expect, test } from './phone'

test('a customer who chooses interests sees matching products, more of them only at the end, and again on the next visit', async ({
  phone,
}) => {
  const { page, front } = phone
  await page.clock.install()
  const explorer = front.getByTestId('explorer')
  const save = explorer.getByRole('button', { name: 'Adicionar aos favoritos' })
  const offsets = async () =>
    (await phone.requests()).flatMap(({ query }) => (query.source === 'quodra' ? Number(query.offset) : []))

  await phone.open('Home', { brand: 'ovra', customer: 'ana' })
  await phone.scrollTo(explorer)
  await explorer.getByText('Queremos te conhecer!').click()
  await explorer.getByRole('button', { name: 'Leitura e café' }).click()
  await explorer.getByRole('button', { name: 'descobrir produtos' }).click()
  await expect(save.first()).toBeVisible()

  // Without scrolling, only as many products load as fit on the screen.
  await page.clock.runFor(5000)
  await expect(save.nth(5)).toBeVisible()
  await page.clock.runFor(5000)
  const first = await offsets()
  await page.clock.runFor(20_000)
  expect(await offsets()).toEqual(first)
  expect(first.length).toBeLessThan(4)
  await phone.scrollUntil(async () => (await offsets()).length > first.length)

  await save.first().click()
  await expect(explorer.getByRole('button', { name: 'Remover dos favoritos' })).toBeVisible()
  await phone.open('Home', { brand: 'ovra', customer: 'ana' })
  await phone.scrollTo(save)
  await explorer.getByRole('button', { name: 'Pressione para mudar configuração' }).click()
  await expect(explorer.getByRole('button', { name: 'descobrir produtos' })).toBeVisible()
})

test('the finder of shops lists those of a city', async ({ phone }) => {
  await phone.open('Hotsite', { brand: 'teka', props: { slugURL: '/hotsite/para-descobrir' } })
  const { page, front } = phone
  const choose = async (step: string, name: string) => {
    const row = front.getByRole('button', { name: step })
    await phone.scrollTo(row)
    await row.click()
    // A press too soon after another one is ignored as accidental.
    await expect(async () => {
      await page.getByRole('button', { name, exact: true }).click()
      await expect(row).toContainText(name, { timeout: 1000 })
    }).toPass()
  }
  await choose('Selecione o seu estado', 'São Paulo')
  await choose('Selecione a sua cidade', 'Campinas')
  await choose('Selecione a categoria', 'Mercado')
  await front.getByRole('button', { name: 'encontrar lojas' }).click()
  await expect(front.getByText(/Lojas na categoria Mercado em Campinas - SP/i)).toBeVisible()
  await front.getByRole('button', { name: 'Casa Ipê' }).click()
  await expect.poll(phone.links).toContain('teka://navigation/lojista/casa-ipe')
  await phone.back()
  await phone.back()
  await expect(front.getByText('Campinas')).toBeVisible()
})

import { sampleProducts } from '../../backends/catalogue/samples'
import { expect, test, type Phone } from './phone'

test('the next customer on the same phone sees nothing of the former one, on any open screen', async ({
  phone,
}) => {
  const { front, page } = phone
  await phone.open('Dorer', { customer: 'ana' })
  await expect(front.getByText('165 dias')).toBeVisible()
  for (const [link, ofAna] of [
    ['orders', 'Smartphone Zelmo Nova 12'],
    ['inbox', 'Seu pedido saiu para entrega'],
    ['favorites', 'Smartphone Zelmo Nova 12'],
  ] as const) {
    await phone.openLink(`pilo://${link}`)
    await expect(front.getByText(ofAna).first()).toBeVisible()
  }

  await phone.appeared()
  await phone.changeCustomer('bruno')
  await expect(front.getByText('Smartphone Zelmo Nova 12')).toBeHidden()
  await phone.back()
  await expect(front.getByText('Você ainda não tem mensagens!')).toBeVisible()
  await phone.back()
  await expect(front.getByText('Você ainda não fez pedidos')).toBeVisible()
  await phone.back()
  await expect.poll(async () => (await phone.links()).at(-1)).toBe('pilo://navigation/prime')
  await expect(page.getByText('165 dias')).toBeHidden()
})

type Step = (phone: Phone) => Promise<void>
/** Pages where a customer types or chooses something, with what a visitor and what Bruno should find there. */
const pages: { link: string; leaveTrace: Step; isVisitors: Step; isBrunos: Step }[] = [
  {
    link: `produto/${sampleProducts.plain}`,
    async leaveTrace(phone) {
      await phone.front.getByLabel('CEP').fill('04538133')
      await expect
        .poll(async () => (await phone.calls()).some(({ operation }) => operation === 'setStoreUserLocation'))
        .toBe(true)
    },
    isVisitors: ({ front }) => expect(front.getByLabel('CEP')).toHaveValue(''),
    isBrunos: ({ front }) => expect(front.getByLabel('CEP')).toHaveValue('50030-230'),
  },
  {
    link: 'kelm-store',
    async leaveTrace({ front }) {
      await front.getByText(/^Avenida Faria Lima/).click()
      await front
        .getByText(/^Loja /)
        .first()
        .click()
      await expect(front.getByText('adicionar').first()).toBeVisible()
    },
    isVisitors: ({ front }) => expect(front.getByText('Digite o CEP')).toBeVisible(),
    isBrunos: ({ front }) => expect(front.getByText(/^Rua do Bom Jesus/)).toBeVisible(),
  },
  {
    link: 'navigation/garagem',
    async leaveTrace({ front, page }) {
      await front.getByRole('combobox').click()
      await page.getByText('Mirante Ipê 1.0 Turbo 5p').last().click()
      await expect(front.getByRole('combobox')).toHaveAccessibleName('garagem: Mirante Ipê 1.0 Turbo 5p')
    },
    isVisitors: ({ front }) => expect(front.getByText('bem-vindo(a) à garagem')).toBeVisible(),
    isBrunos: ({ front }) => expect(front.getByText('bem-vindo(a) à garagem')).toBeVisible(),
  },
]

/** When the next customer logs in. */
const ways: Record<string, (phone: Phone, page: (typeof pages)[number]) => Promise<void>> = {
  async 'after a logout'(phone, { isVisitors }) {
    await phone.logOut()
    await isVisitors(phone)
    await phone.changeCustomer('bruno')
  },
  'in the same instant': (phone) => phone.changeCustomer('bruno'),
  async 'while the page is closed'(phone, { link }) {
    await phone.back()
    await phone.changeCustomer('bruno')
    await phone.openLink(`ovra://${link}`)
  },
}
for (const [way, change] of Object.entries(ways))
  test(`a customer who logs in ${way} finds nothing that the former one typed or chose`, async ({
    phone,
  }) => {
    await phone.open('Inbox', { brand: 'ovra', customer: 'ana' })
    await phone.appeared()
    for (const page of pages) {
      await phone.openLink(`ovra://${page.link}`)
      await page.leaveTrace(phone)
      await change(phone, page)
      await page.isBrunos(phone)
      await phone.back()
      await phone.changeCustomer('ana')
    }
  })

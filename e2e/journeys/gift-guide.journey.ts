import { expect, test } from './phone'

const guide = { slugURL: '/hotsite/guia-de-presentes' }

test('a published guide leads to departments and products, from tabs, pins and cards', async ({ phone }) => {
  await phone.open('Hotsite', { props: guide })
  const { page, front } = phone
  await front.getByText('Para ele', { exact: true }).click()
  await front.getByRole('button', { name: 'ver todos os departamentos' }).click()
  await expect(page.getByText('veja também:')).toBeVisible()
  await page.getByRole('button', { name: 'Livros' }).last().click()
  await expect.poll(phone.links).toEqual(['pilo://navigation/categoria/livros'])
  await expect(page.getByText('veja também:')).toBeHidden()
  await phone.back()

  const scrollTo = (text: string) => phone.scrollTo(front.getByText(text, { exact: true }).first())
  await scrollTo('quero dar um vale')
  await front.getByRole('button', { name: /^Sofá/ }).click()
  await page.getByText(/^R\$ /).last().click()
  await expect.poll(phone.links).toContainEqual(expect.stringMatching(/^pilo:\/\/produto\/\d+$/))
  await phone.back()

  await scrollTo('mostrar mais')
  await front.getByRole('button', { name: /mostrar mais/ }).click()
  await front.getByRole('link', { name: 'os mais vendidos' }).click()
  await expect.poll(phone.links).toContain('pilo://navigation/hotsite/smart-friday')
})

/*
 * Presses two products in the content of a campaign page and compares the links they open with the
 * campaign parameters that the shell receives.
 */
import { expect, test } from './phone'

const novelties = { slugURL: '/hotsite/vitrine-de-novidades' }

test('the content of a campaign page has links, and the shell is told of the campaign', async ({ phone }) => {
  await phone.open('Hotsite', { props: novelties })
  const { front } = phone
  const campaigns = async () =>
    (await phone.calls())
      .filter(({ operation }) => operation === 'setExternalParameters')
      .map(({ args }) => args[0])

  await front.getByRole('button', { name: /^lançamento smart/i }).click()
  await expect.poll(phone.links).toEqual([expect.stringMatching(/^pilo:\/\/produto\/\d+$/)])
  // Read once, without polling: the shell must know the campaign by the time the link is recorded.
  expect((await campaigns()).at(-1)).toEqual({ chave: 'lancamento-smartphones' })
  await phone.back()

  const perfume = front.getByRole('button', { name: /^Perfume/ }).first()
  await phone.scrollTo(perfume)
  await perfume.click()
  // Waits for the second link, so that the last campaign belongs to the perfume.
  await expect.poll(async () => (await phone.links()).length).toBe(2)
  expect((await campaigns()).at(-1)).toEqual({ chave: expect.stringMatching(/^beleza-\d+$/) })
})

import { expect, test } from './phone'

test('a device page has the time, the customer and the world that it is asked for', async ({
  phone: { page },
}, { testId }) => {
  const open = async (world: string) => {
    const now = '2026-12-17T20:30:00+00:00'
    await page.goto(`/device?brand=vrun&screen=Inbox&customer=bruno&world=${testId}-${world}&now=${now}`)
    await expect(page.getByText('Você ainda não tem mensagens!')).toBeVisible()
  }
  const storedNote = () => page.evaluate(() => window.shell.storage.note)
  await open('one')
  expect(await page.evaluate(() => new Date().toISOString())).toMatch(/^2026-12-17T20:3/)
  await page.evaluate(() => (window.shell.storage.note = 'guardada'))
  await open('two')
  expect(await storedNote()).toBeUndefined()
  await open('one')
  expect(await storedNote()).toBe('guardada')
})

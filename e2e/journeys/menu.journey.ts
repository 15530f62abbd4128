/*
 * Walks through the levels of the menu, out to a product listing and back. Levels change inside
 * the menu's own screen, whereas a listing opens as another screen on top. Presses during a
 * transition may be lost, so they are repeated until their effect shows.
 */
import { expect, test } from './phone'

test('walks from the menu to a category and back to where it was', async ({ phone }) => {
  await phone.open('Menu', { brand: 'vrun' })
  // The first screen stays the menu, while the one in front becomes the listing once that opens.
  const menu = phone.page.locator('.screen').first()
  const title = menu.locator('.bar span')
  await expect(title).toHaveText('compre por departamento')
  await menu.getByText('Informática').click()
  await expect(title).toHaveText('Informática')

  // The new level ignores presses until its transition has ended.
  await expect(async () => {
    await menu.getByText('Notebooks').click()
    expect(await phone.links()).toEqual(['vrun://navigation/categoria/informatica/notebooks?title=Notebooks'])
  }).toPass()
  const hotsite = phone.page.locator('[data-screen=Hotsite]')
  await expect(hotsite).toBeVisible()
  await phone.back()
  await expect(hotsite).toBeHidden()
  // Leaving the listing returns to the level of the department, not to the top of the menu.
  await expect(menu.getByText('Notebooks')).toBeVisible()

  await phone.appeared()
  // This button goes up one level within the menu, unlike the phone's back key above, which closed
  // the listing.
  await menu.getByRole('button', { name: 'Voltar' }).click()
  await expect(title).toHaveText('compre por departamento')
  await expect(menu.getByText('Notebooks')).toBeHidden()
})

test('all of a department leads to its products', async ({ phone }) => {
  await phone.open('Menu')
  await phone.front.getByText('Informática').click()
  // The level takes presses once it stands still.
  await expect(async () => {
    await phone.front.getByText('Ver tudo em Informática').click()
    // The short timeout lets a lost press be repeated after a second.
    await expect(phone.page.locator('[data-screen=Hotsite]')).toBeVisible({ timeout: 1000 })
  }).toPass()
  // The pattern rules out a count of 0.
  await expect(phone.front.getByText(/^[1-9]\d* resultados encontrados$/)).toBeVisible()
})

test('shows the failure of the menu and loads again on retry', async ({ phone }) => {
  await phone.breakBackEnd({ match: 'menu/sorvin', body: 'nada', times: 1 })
  await phone.open('Menu', { brand: 'ovra' })
  await phone.front.getByRole('button', { name: 'tentar novamente' }).click()
  await expect(phone.front.getByText('departamentos', { exact: true })).toBeVisible()
})

/*
 * Applies coupons outside the basket and checks that the basket, the page and the back end agree.
 * The first journey works through the coupons of one page in order, so each count depends on the
 * coupons applied before. The second applies one as a visitor, which takes a login on the way.
 */
import type { SimulatedShell } from '../../preview/shell'
import { expect, test } from './phone'

const coupons = { slugURL: '/hotsite/cupons-e-ofertas' }

test('a coupon applied on a page is in the basket; another one asks before it replaces that, an expired one says so, and a removed one can be applied again', async ({
  phone,
}) => {
  const { front, page } = phone
  const dialog = page.getByRole('dialog')
  await phone.open('Hotsite', { brand: 'ovra', customer: 'iara', props: coupons })
  await front.getByRole('button', { name: 'aplicar' }).first().click()
  await expect(front.getByText('aplicado')).toHaveCount(1)

  // The applied coupon has no `aplicar` button any more, so the first one left belongs to the next
  // coupon.
  await front.getByRole('button', { name: 'aplicar' }).first().click()
  await expect(dialog).toContainText('Você já tá com o cupom BEMVINDO5 ativado. Quer trocar pelo CASA10?')
  await dialog.getByRole('button', { name: 'Substituir' }).click()
  await expect(dialog).toBeHidden()
  // Still one applied coupon and two others: the new one has replaced the old one, whose button is
  // back.
  await expect(front.getByText('aplicado')).toHaveCount(1)
  await expect(front.getByRole('button', { name: 'aplicar' })).toHaveCount(2)

  // The last coupon has expired. That shows after the customer agrees to replace the current one,
  // so two dialogs follow each other.
  await front.getByRole('button', { name: 'aplicar' }).last().click()
  await dialog.getByRole('button', { name: 'Substituir' }).click()
  await expect(dialog).toContainText('Esse cupom já foi encerrado ):')
  await dialog.getByRole('button', { name: 'OK' }).click()

  await phone.openLink('ovra://cart')
  await front.getByLabel('Resumo do pedido').click()
  // The refused coupon must not have cost the customer the one applied before.
  await expect(front.getByText('cupom aplicado')).toBeVisible()
  await expect(front.getByText('- R$ 213,88')).toBeVisible()

  // After a coupon was removed from the basket, it can be applied on the page again.
  await front.getByText('editar').nth(1).click()
  const remove = front.getByText('remover', { exact: true })
  await remove.click()
  // Waits for the removal to finish before leaving, so that the page can show all three buttons
  // again.
  await expect(remove).toBeHidden()
  await phone.back()
  await phone.back()
  await expect(front.getByRole('button', { name: 'aplicar' })).toHaveCount(3)
})

test('a visitor logs in to apply the coupon on the home, even if the shell reports the login late', async ({
  phone,
}) => {
  const { front, page } = phone
  await phone.open('Home')
  const apply = front.getByRole('button', { name: 'APLICAR' })
  await phone.scrollTo(apply)
  // Makes the shell's news of the login come late. It has to be set before the click that starts
  // the login.
  await page.evaluate(() => ((window.shell as SimulatedShell).loginNewsDelay = 300))
  await apply.click()
  await expect(front.getByText('APLICADO')).toBeVisible()
  const asked = (await phone.requests()).filter(({ method }) => method === 'PUT')
  // Compares the whole list, so the coupon must be sent exactly once: neither lost in the login
  // nor repeated when the news arrives.
  expect(asked.map(({ path }) => path)).toEqual(['/cart/cart/carrinho-7001/coupon/VOLTE30'])
})

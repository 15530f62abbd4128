/*
 * Goes through the orders of a customer's account as a user would. The first journey searches for
 * an order and goes down to its delivery and back, the second starts at the delivery through a
 * link, and the third replaces the back end's answer to get many orders with a button each.
 */
import { expect, test } from './phone'

test('finds an order, looks where its delivery is, and comes back to the list', async ({ phone }) => {
  await phone.open('MyAccount', { brand: 'ovra', customer: 'ana' })
  const { front, page } = phone
  await front.getByRole('button', { name: 'copiar código do boleto' }).first().click()
  await expect(front.getByText('código copiado')).toBeVisible()
  await front.getByRole('button', { name: 'fechar aviso' }).click()
  await expect(front.getByText('código copiado')).toBeVisible()

  await front.getByPlaceholder('busque por produto ou pedido').fill('02-7718220')
  await page.keyboard.press('Enter')
  await expect(front.getByText('procurando por: 02-7718220')).toBeVisible()
  await front.getByRole('button', { name: 'mostrar mais' }).click()
  await front.getByRole('button', { name: 'ver pedido' }).click()
  await expect(front.getByText('forma de pagamento')).toBeVisible()
  await front.getByRole('button', { name: 'rastrear' }).last().click()
  await expect(front.getByText('detalhes do envio')).toBeVisible()
  // Each step back leaves one level: first the delivery, then the order. The list must still show
  // the search.
  await phone.back()
  await expect(front.getByText('detalhes do envio')).toBeHidden()
  await phone.back()
  await expect(front.getByText('procurando por: 02-7718220')).toBeVisible()
})

test('a link opens one delivery, and the back key leaves it', async ({ phone }) => {
  await phone.open('MyAccount', {
    customer: 'ana',
    props: {
      deepLink: {
        path: 'orders/02-7718220/delivery-tracking',
        pathSegments: ['02-7718220', 'delivery-tracking'],
        lastPathSegment: 'delivery-tracking',
        queryParams: { orderId: '02-7718220', deliveryId: '77182201' },
      },
    },
  })
  await expect(phone.front.getByText('detalhes do envio')).toBeVisible()
  await phone.back()
  // The link opened the delivery directly, so there is no screen below it and going back closes
  // the container. It polls because the call may come a moment after the key.
  await expect.poll(async () => (await phone.calls()).at(-1)?.operation).toBe('closeShellContainer')
})

test('a busy button of one order does not block those of the others', async ({ phone }) => {
  // Eighteen entries, each with its own order and its own address for the bank slip, so that their
  // requests differ.
  const data = Array.from({ length: 18 }, (_, place) => ({
    id: 'WARNING',
    orderId: `${place}`,
    name: `Produto ${place}`,
    mainAction: { id: 'BARCODE_RECOVER', name: 'copiar', resource: { href: `/${place}/bank-slip` } },
  }))
  await phone.breakBackEnd({ match: '/order?', body: { success: true, result: { orders: { data } } } })
  // Requests for a bank slip stay unanswered, which keeps each clicked button busy while the next
  // ones are tried. Both this and the replaced answer have to be in place before the screen opens
  // and loads.
  await phone.holdBackEnd('**/bank-slip*')
  await phone.open('MyAccount', { brand: 'pilo', customer: 'ana' })
  for (const { name } of data) {
    // The label is matched exactly because `Produto 1` is also part of `Produto 10`. The button's
    // name may differ in case, as it isn't matched exactly.
    const button = phone.front.getByLabel(name, { exact: true }).getByRole('button', { name: 'Copiar' })
    await phone.scrollTo(button, 150)
    await button.click()
    await expect(button).toHaveAttribute('aria-busy', 'true')
  }
})

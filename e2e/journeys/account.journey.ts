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
  await expect.poll(async () => (await phone.calls()).at(-1)?.operation).toBe('closeShellContainer')
})

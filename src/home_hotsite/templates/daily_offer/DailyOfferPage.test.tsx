import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { startPhone } from '../../../../testing/phone'

const page = { slugURL: '/hotsite/oferta-do-dia' }

test('a press opens the product, after the shell knows of the campaign in its link', async () => {
  const { shell, open } = startPhone()
  open('Hotsite', page)
  fireEvent.press(await screen.findByText(/^Fone de Ouvido.* - Azul/))
  await waitFor(() => expect(shell.links).toHaveLength(1))
  expect(shell.links[0]).toMatch(
    /^pilo:\/\/produto\/\d+\?pfm_carac=Tessik&pfm_index=2&pfm_page=Oferta%20do%20Dia&pfm_type=Vitrine&hl=lower&sellerId=\d+$/,
  )
  expect(shell.calls).toContainEqual({
    module: 'ShellEventManager',
    operation: 'setExternalParameters',
    args: [{ opn: 'OFERTADODIA', epar: 'app_of_dia' }, true],
  })
})

test('an offer that is gone shows neither price nor way to its product', async () => {
  startPhone({ brand: 'teka' }).open('Hotsite', page)
  expect(await screen.findByText('EM BREVE UMA NOVA OFERTA')).toBeOnTheScreen()
  expect(screen.getByRole('button', { name: /USB-C/ })).toBeOnTheScreen()
  expect(screen.queryByRole('button', { name: /Perfume/ })).toBeNull()
  expect(screen.queryByText('R$ 409,00')).toBeNull()
})

test.each([
  ['can’t be had', { status: 500 }],
  ['are none', { body: { products: [] } }],
  ['hold nothing to show', { body: { products: [{ type: 'Boleto', cell: { prodId: '1', name: 'Fone' } }] } }],
])('offers that %s load again on retry', async (_case, fault) => {
  const { breakBackEnd, open } = startPhone({ brand: 'ovra' })
  await breakBackEnd({ match: '/url-app/', times: 1, ...fault })
  open('Hotsite', page)
  fireEvent.press(await screen.findByText('tentar novamente'))
  expect(await screen.findByText('33% de desconto')).toBeOnTheScreen()
})

test('the wallet’s explanation says when it can’t be had', async () => {
  const { breakBackEnd, open } = startPhone()
  await breakBackEnd({ match: '/modal-ivu/', status: 500 })
  open('Hotsite', page)
  fireEvent.press(await screen.findByLabelText('Saiba mais sobre o cashback'))
  expect(await screen.findByText('Falha de conexão.')).toBeOnTheScreen()
})

import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { openProductStore } from '../../../testing/productPage'
import { startPhone } from '../../../testing/phone'
import { drawSection } from '../../../testing/productSection'
import { showModal } from '../store/page/modal'
import { ModalHost } from '../page/ModalHost'
import { ReportScreen } from './ReportScreen'

const send = () => fireEvent.press(screen.getByText('DENUNCIAR'))

test('an advertisement is reported with its offer, once the customer is logged in', async () => {
  const { id, shell, requests } = await drawSection('plain', (productId) => (
    <ReportScreen params={{ id: productId }} />
  ))
  send()
  expect(screen.getAllByText('Este campo é obrigatório')).toHaveLength(2)
  fireEvent.press(screen.getByText('Preço abusivo'))
  expect(screen.queryByText('Este campo é obrigatório')).toBeNull()
  send()
  const details = screen.getByPlaceholderText('Escreva aqui por favor')
  expect(screen.getAllByText('Este campo é obrigatório')).toHaveLength(1)
  fireEvent(details, 'focus')
  expect(screen.queryByText('Este campo é obrigatório')).toBeNull()
  fireEvent.changeText(details, 'x')

  const reports = async () => (await requests()).filter(({ path }) => path.startsWith('/reports'))
  shell.nextLogin = null
  send()
  await screen.findByText('DENUNCIAR')
  expect(await reports()).toEqual([])
  shell.nextLogin = 'ana'
  send()
  expect(await screen.findByText(/^Prontinho/)).toBeTruthy()
  expect((await reports()).map(({ body }) => body)).toMatchObject([
    {
      reportTypeId: '3736',
      text: 'x',
      productId: id,
      customerId: '7001',
      brand: 'pilo',
      sellerId: '41820937000152',
      price: expect.any(Number) as number,
    },
  ])
})

test.each([
  ['is accepted', {}, /^Recebemos sua mensagem/],
  ['is a duplicate', { Errors: [{ Message: 'duplicate submission' }] }, 'Abuso reportado.'],
  ['is rejected', { Errors: [{ Message: 'Texto vazio' }] }, /^Hmm, alguma coisa deu errado/],
])('the dialog tells whether a report of abuse %s', async (_case, body, text) => {
  const phone = startPhone({ customer: 'ana' })
  const page = openProductStore({ id: '9' })
  phone.draw(
    <Provider store={page}>
      <ModalHost />
    </Provider>,
  )
  const reported = { question: { question: 'Vem com pilhas?' }, answer: { _id: 'a1', answer: 'Bobagem' } }
  act(() => void page.dispatch(showModal('modal-report-abuse', reported)))
  await phone.breakBackEnd({ match: 'feedback', body })
  fireEvent.changeText(screen.getByPlaceholderText('Digite aqui'), 'Ofensivo')
  fireEvent.press(screen.getByText('ENVIAR'))
  expect(await screen.findByText(text)).toBeTruthy()
  await waitFor(async () =>
    expect((await phone.requests()).at(-1)?.body).toMatchObject({
      ContentId: 'a1',
      ContentType: 'answer',
      FeedbackType: 'inappropriate',
      ResponseText: 'Ofensivo',
    }),
  )
})

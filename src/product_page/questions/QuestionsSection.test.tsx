import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { ToastAndroid } from 'react-native'
import { drawSection } from '../../../testing/productSection'
import { keepCustomer } from '../customer/keepCustomer'
import { loadConfiguration } from '../store/configuration'
import { hasQuestions } from './hasQuestions'
import { QuestionsScreen } from './QuestionsScreen'
import { QuestionsSection } from './QuestionsSection'

test.each([
  ['while the switch is off', {}, [], [], false, false],
  ['everywhere else', { QEA: 'true' }, [], [], false, true],
  ['in a department that is listed', { QEA: 'true' }, ['2'], ['2'], false, true],
  ['in no other than those listed', { QEA: 'true' }, ['9'], [], false, false],
  ['in a department without questions', { QEA: 'true' }, [], ['2'], false, false],
  ['of a product from abroad', { QEA: 'true' }, [], [], true, false],
  ['of one from abroad where that is on', { QEA: 'true', QEAInternational: 'true' }, [], [], true, true],
])(
  'whether questions show %s',
  (_case, feature, qeaDepartaments, qeaIgnoredDepartments, isInternational, isShown) => {
    const settings = { feature, qeaDepartaments, qeaIgnoredDepartments }
    expect(hasQuestions(settings, [{ id: '1' }, { id: '2' }], isInternational)).toBe(isShown)
  },
)

const voted = (customerEvaluation = 'NOT_RATED', likes = 3) => ({
  id: 'q1',
  question: 'Vem com pilhas?',
  owner: { name: 'Duda' },
  createdAt: '2020-01-31T23:30:00Z',
  answers: [{ id: 'a1', answer: 'Vem, sim.', evaluation: { likes, dislikes: 0, customerEvaluation } }],
})
async function open(customer?: 'ana') {
  const phone = await drawSection('plain', (id) => <QuestionsSection productId={id} />, { customer })
  const result = { limit: 3, offset: 0, total: 1 }
  await phone.breakBackEnd({ match: 'GET /questions', body: { questions: [voted()], result } })
  act(() => void phone.page.dispatch(loadConfiguration({ feature: { QEA: 'true' } })))
  await screen.findByText('1 pergunta sobre este produto')
  return phone
}
const likes = (count: number, selected: boolean) =>
  screen.getAllByRole('button', { name: `Curtir (${count})`, selected })

test('a vote on an answer shows in both lists, and is no longer marked after a logout', async () => {
  const { shell, page, breakBackEnd, requests } = await open('ana')
  await screen.findByText('Suas últimas perguntas')
  expect(screen.getByText('por Duda em\u00a031/01/2020')).toBeTruthy()
  await breakBackEnd({ match: 'actions/like', body: {} })
  await breakBackEnd({ match: 'question/q1', body: voted('LIKE', 9) })
  fireEvent.press(screen.getAllByLabelText('Curtir (3)')[0]!)
  await waitFor(() => expect(likes(9, true).length).toBe(2))
  expect((await requests()).find(({ path }) => path.endsWith('actions/like'))?.body).toMatchObject({
    owner: { id: '7001', type: 'customer' },
  })

  shell.logout()
  await act(() => page.dispatch(keepCustomer()))
  expect(screen.queryByText('Suas últimas perguntas')).toBeNull()
  expect(likes(9, false)).toHaveLength(1)
})

test('a question is sent once the terms are accepted, and a message confirms it', async () => {
  const { shell, id, breakBackEnd, requests } = await open()
  shell.nextLogin = 'ana'
  fireEvent.press(screen.getByText('ESCREVER PERGUNTA'))
  fireEvent.press(screen.getByText('ENVIAR'))
  fireEvent.changeText(screen.getByPlaceholderText('Digite sua pergunta aqui'), 'Serve na parede?')
  fireEvent.press(screen.getByText('ENVIAR'))
  expect(screen.getByText('Este campo é obrigatório')).toBeTruthy()

  fireEvent.press(screen.getByLabelText('Aceito os termos e condições'))
  const field = screen.getByPlaceholderText('Digite sua pergunta aqui')
  fireEvent.press(screen.getByLabelText('Voltar'))
  await waitFor(() => expect(field).not.toBeOnTheScreen())
  fireEvent.press(screen.getByText('ESCREVER PERGUNTA'))
  expect(screen.getByDisplayValue('Serve na parede?')).toBeTruthy()

  for (const body of [{ Errors: [{ Message: 'Não' }] }, '<html>Em manutenção</html>']) {
    await breakBackEnd({ match: 'POST /questions', body, times: 1 })
    fireEvent.press(screen.getByText('ENVIAR'))
    expect(await screen.findByText(/^Ops, algo deu errado!/)).toBeTruthy()
  }
  const button = screen.getByText('ENVIAR')
  // Both taps come before the button can show that it is busy.
  act(() => [1, 2].forEach(() => fireEvent.press(button)))
  expect(await screen.findByText('Sua pergunta foi enviada com sucesso!')).toBeTruthy()
  const sent = (await requests()).filter(
    ({ method, path }) => method === 'POST' && path.endsWith('/question'),
  )
  expect(sent.map(({ body }) => body)).toMatchObject(
    Array(3).fill({ question: 'Serve na parede?', product: { id } }),
  )
})

test('when more questions fail to load, a message tells so, and the button retries', async () => {
  const say = jest.spyOn(ToastAndroid, 'show')
  const { breakBackEnd } = await drawSection('international', (id) => <QuestionsScreen params={{ id }} />)
  const more = () => screen.findByText('VER MAIS PERGUNTAS')
  const asked = () => screen.getAllByText(/^por .+ em/).length
  await more()
  const before = asked()
  await breakBackEnd({ match: 'GET /questions', status: 503, times: 1 })
  fireEvent.press(await more())
  await waitFor(() => expect(say.mock.lastCall?.[0]).toBe('Não deu certo. Tente novamente.'))
  fireEvent.press(await more())
  await waitFor(() => expect(asked()).toBeGreaterThan(before))
})

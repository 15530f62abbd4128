import { openProductStore } from '../../../testing/productPage'
import { startPhone } from '../../../testing/phone'
import { keepCustomer } from '../customer/keepCustomer'
import { fetchCustomerSession } from '../customer/fetchCustomerSession'
import {
  fetchCustomerQuestions,
  fetchMoreQuestions,
  fetchQuestions,
  postQuestion,
  updateAnswerEvaluation,
} from './questions'

const questions = (...ids: string[]) => ids.map((id) => ({ id, question: `${id}?` }))
const answer = (offset: number, ...ids: string[]) => ({
  questions: questions(...ids),
  result: { limit: 3, offset, total: 5 },
})
const asked = async ({ requests }: ReturnType<typeof startPhone>) =>
  (await requests()).map(({ path, query }) => ({ path, ...query }))

test('appends further pages, and a reloaded question keeps its position', async () => {
  const phone = startPhone()
  const page = openProductStore({ id: '9' })
  const list = () => page.getState().entities.questions['9']
  await phone.breakBackEnd({ match: 'offset=0', body: answer(0, 'a', 'b', 'c') })
  await phone.breakBackEnd({ match: 'offset=3', body: answer(3, 'd', 'e') })
  await phone.breakBackEnd({ match: 'question/b', body: { id: 'b', question: 'b!' } })

  const loading = page.dispatch(fetchQuestions('9'))
  expect(list()).toMatchObject({ isLoading: true })
  await loading
  await page.dispatch(fetchMoreQuestions('9'))
  await page.dispatch(updateAnswerEvaluation('9', 'b'))
  expect(list()?.results?.map(({ question }) => question)).toEqual(['a?', 'b!', 'c?', 'd?', 'e?'])
  expect(list()).toMatchObject({ isLoading: false, totalResults: 5, offset: 3 })
  expect((await asked(phone))[1]).toMatchObject({ 'product.id': '9', brand: 'pilo', condition: 'answered' })

  await page.dispatch(fetchQuestions('9'))
  expect(list()?.results).toHaveLength(3)
})

test('a page that fails to load rejects, and keeps the loaded questions', async () => {
  const phone = startPhone()
  const page = openProductStore({ id: '9' })
  await phone.breakBackEnd({ match: 'offset=0', body: answer(0, 'a') })
  await phone.breakBackEnd({ match: 'offset=3', status: 500 })
  await page.dispatch(fetchQuestions('9'))
  await expect(page.dispatch(fetchMoreQuestions('9'))).rejects.toMatchObject({ status: 500 })
  expect(page.getState().entities.questions['9']).toMatchObject({ isLoading: false, results: questions('a') })
  expect(page.getState().entities.questions['9']?.error).toBeTruthy()
})

test('the latest request wins, and a late answer for the previous customer is dropped', async () => {
  const phone = startPhone({ customer: 'ana' })
  const page = openProductStore({ id: '9' })
  await page.dispatch(keepCustomer())
  await phone.breakBackEnd({ match: 'offset=0', body: answer(0, 'old'), delay: 60, times: 1 })
  const slow = page.dispatch(fetchQuestions('9'))
  await phone.breakBackEnd({ match: 'condition=answered', body: answer(0, 'new') })
  await page.dispatch(fetchQuestions('9'))
  await slow
  expect(page.getState().entities.questions['9']?.results).toEqual(questions('new'))

  await phone.breakBackEnd({ match: 'owner.id=7001', body: answer(0, 'of ana'), delay: 60 })
  const ofAna = page.dispatch(fetchCustomerQuestions('9'))
  phone.shell.logout()
  await page.dispatch(keepCustomer())
  await ofAna
  expect(page.getState().entities.customerQuestions).toEqual({})
})

test('a question is sent in the customer’s name, and the reason for a rejection is kept', async () => {
  const phone = startPhone()
  const page = openProductStore({ id: '9' })
  phone.shell.nextLogin = null
  expect(await page.dispatch(fetchCustomerSession('question'))).toBe(false)
  phone.shell.nextLogin = 'ana'
  expect(await page.dispatch(fetchCustomerSession('question'))).toBe(true)

  await phone.breakBackEnd({ match: 'POST', body: { Errors: [{ Message: 'Pergunta repetida' }] }, times: 1 })
  const question = { questionSummary: 'Serve na tomada "nova"?', fingerprint: 'digital' }
  await page.dispatch(postQuestion(question))
  expect(String(page.getState().questionForm.error)).toContain('Pergunta repetida')

  await phone.breakBackEnd({ match: 'POST', body: {} })
  await page.dispatch(postQuestion(question))
  expect(page.getState().questionForm).toMatchObject({
    error: undefined,
    data: { question: { questionSummary: question.questionSummary } },
  })
  expect((await phone.requests()).at(-1)?.body).toMatchObject({
    owner: { id: '7001', name: 'Ana', type: 'customer' },
    question: question.questionSummary,
  })
})

/*
 * Tests the questions of one product through the back ends' own request method, so routing, login
 * and stored state take part. Each test calls startQuestions for its own back ends and three
 * helpers: ask reads JSON, list fetches the product's questions, and send posts as a customer. The
 * tests first read what the product already has and then compare against it, so they don't depend
 * on the exact sample questions or like counts.
 */
import { createBackEnds } from '../app'
import { people } from '../people'

const { ana, bruno } = people
type Question = { id: string; answers: { id: string; evaluation: Record<string, unknown> }[] }

function startQuestions() {
  const backEnds = createBackEnds()
  const ask = async <Body>(path: string, init?: RequestInit) => {
    const answer = await backEnds.request(`/worlds/test/questions/question${path}`, init)
    // The body is parsed whatever the status, so even a refusal with 401 must answer in JSON or
    // the test throws here.
    return { status: answer.status, body: (await answer.json()) as Body }
  }
  // The extra query is glued on after product.id, so it has to begin with an ampersand.
  const list = async (query: string) =>
    (await ask<{ questions: Question[] }>(`?product.id=1291000${query}`)).body.questions
  // Passing undefined as the token falls back to the person's real one, while any text replaces
  // it. The body is spread last and could therefore override the owner or product.
  const send = (path: string, person: typeof ana | typeof bruno, body: object = {}, token = person.token) =>
    ask<{ Errors: object[] }>(path, {
      method: 'POST',
      headers: { 'access-token': token },
      body: JSON.stringify({ owner: { id: person.customerId }, product: { id: '1291000' }, ...body }),
    })
  return { ask, list, send }
}

test('a new question is only visible to its author until it is answered', async () => {
  const { list, send } = startQuestions()
  const answered = async () => (await list('&condition=answered')).map(({ id }) => id)
  // The sample product may already have answered questions, so the test compares the ids before
  // and after instead of expecting none.
  const before = await answered()
  await send('', ana, { question: 'Vem com capinha?' })
  expect(await list('&owner.id=7001')).toMatchObject([{ question: 'Vem com capinha?', answers: [] }])
  expect(await list('&owner.id=7002')).toEqual([])
  expect(await answered()).toEqual(before)
})

// Blank words are refused with status 200, so the status alone can't tell this case from success.
// The entry in Errors and the empty list do.
test.each([
  ['without a login', { question: 'Vem com capinha?' }, 'errado', 401],
  ['without words', { question: ' ' }, undefined, 200],
])('a question %s is refused', async (_case, body, token, status) => {
  const { list, send } = startQuestions()
  const answer = await send('', ana, body, token)
  expect(answer.status).toBe(status)
  expect(answer.body.Errors).toHaveLength(1)
  expect(await list('&owner.id=7001')).toEqual([])
})

test('a vote on an answer counts once, and is shown to its customer again', async () => {
  const { ask, list, send } = startQuestions()
  const [question] = await list('&condition=answered')
  const [answer] = question?.answers ?? []
  const likes = Number(answer?.evaluation.likes)
  const vote = `/${question?.id}/answer/${answer?.id}/actions/`
  await send(`${vote}like`, ana)
  // The repeated like must change nothing: the total below is likes + 1, not likes + 2.
  await send(`${vote}like`, ana)
  const evaluationFor = async (customerId: string) => {
    const { body } = await ask<Question>(`/${question?.id}?customerId=${customerId}`)
    return body.answers[0]?.evaluation
  }
  expect(await evaluationFor('7001')).toEqual({ likes: likes + 1, dislikes: 0, customerEvaluation: 'LIKE' })
  await send(`${vote}dislike`, ana)
  // The dislike replaces Ana's like, so likes return to the starting number. Customer 7002 sees
  // the same totals but has cast no vote, hence NOT_RATED.
  expect(await evaluationFor('7002')).toEqual({ likes, dislikes: 1, customerEvaluation: 'NOT_RATED' })
})

/*
 * Tests the reviews through requests to the back ends, apart from the first test, which calls the
 * rating generator directly for the whole catalogue. startReviews gives a test its own back ends
 * with a reader and a list of one product's first five reviews. The vote and submission tests
 * depend on the order of their steps, as each expectation builds on what was sent before.
 */
import { createBackEnds } from '../app'
import { products } from '../catalogue/products'
import { random } from '../catalogue/random'
import { people } from '../people'
import { ratingsOf } from './ratings'

const { ana, bruno } = people
/**
 * Renames the token to customerToken, the field in which the review routes expect it.
 */
const credentials = ({ customerId, token }: typeof ana | typeof bruno) => ({
  customerId,
  customerToken: token,
})

function startReviews() {
  const backEnds = createBackEnds()
  const read = async (path: string, body?: object) => {
    // Without a body init stays undefined and the request is a GET. With one it becomes a POST.
    const init = body && { method: 'POST', body: JSON.stringify(body) }
    const answer = await backEnds.request(`/worlds/test/reviews/${path}`, init)
    return { status: answer.status, body: (await answer.json()) as Record<string, unknown> }
  }
  const list = async (query = '') => {
    const { body } = await read(`reviews?&offset=0&limit=5${query}&filter=ProductId:1291000`)
    return body.Results as { Id: string; Rating: number; TotalPositiveFeedbackCount: number }[]
  }
  return { read, list }
}

test('ratings have the average that the product’s cards show', () => {
  // The generator rounds the missing stars to a whole number, which can shift the average by up to
  // 0.5 / count. For 21 reviews that is about 0.024, within the 0.05 allowed below, but for 4 it
  // could be 0.125.
  const rated = products.filter(({ reviews }) => reviews > 20)
  const wrong = rated.filter(({ id, reviews, rating = 0 }) => {
    const ratings = ratingsOf(reviews, rating, random(Number(id)))
    const average = ratings.reduce((sum, one) => sum + one, 0) / reviews
    return Math.abs(average - rating) > 0.05 || ratings.some((one) => one < 1 || one > 5)
  })
  // Comparing ids instead of a count makes a failure name the products concerned.
  expect(wrong.map(({ id }) => id)).toEqual([])
})

test('a customer’s vote counts once', async () => {
  const { read, list } = startReviews()
  const [first] = await list()
  const vote = (person: typeof ana | typeof bruno, Vote: string) =>
    read('feedback/', { ContentId: first?.Id, Vote, ...credentials(person) })
  // Generated reviews may start with positive votes, so only the growth since the first listing is
  // measured.
  const counted = async () =>
    ((await list())[0]?.TotalPositiveFeedbackCount ?? 0) - (first?.TotalPositiveFeedbackCount ?? 0)

  await vote(ana, 'Positive')
  await vote(ana, 'Positive')
  expect(await counted()).toBe(1)
  await vote(bruno, 'Positive')
  expect(await counted()).toBe(2)
  await vote(ana, 'Negative')
  // Ana's negative vote replaces her positive one, so the count falls from 2 to 1 and only Bruno's
  // remains.
  expect(await counted()).toBe(1)
  expect((await vote({ ...ana, token: 'x' }, 'Positive')).status).toBe(401)
})

test('reviews can be sorted with the worst first', async () => {
  const { list } = startReviews()
  // Five ones fill the whole page, so this relies on the product having at least five one-star
  // reviews.
  expect((await list('&sort=Rating:asc')).map(({ Rating }) => Rating)).toEqual([1, 1, 1, 1, 1])
})

test('a review needs a login and a title, and is accepted once', async () => {
  const { read } = startReviews()
  const review = { ProductId: '1291000', Rating: '5', Title: 'Ótimo', ReviewText: 'Bom', ...credentials(ana) }
  expect((await read('reviews/', { ...review, customerToken: '' })).status).toBe(403)
  expect((await read('reviews/', { ...review, Title: '' })).body).toMatchObject({
    FormErrors: { FieldErrors: { title: {} } },
  })
  // Must come after the two refused attempts: its success shows that neither of them was stored as
  // the customer's review.
  expect((await read('reviews/', review)).body).toHaveProperty('SubmissionId')
  expect((await read('reviews/', review)).body).toMatchObject({
    Errors: [{ Message: 'Duplicate submission' }],
  })
})

import { sampleProducts } from '../../../backends/catalogue/samples'
import { startPhone } from '../../../testing/phone'
import { openProductStore } from '../../../testing/productPage'
import { fetchVelkor } from '../loading/fetchVelkor'
import { fetchReviews, fetchReviewsPhotos } from './fetchReviews'

const id = sampleProducts.makeup
const asked = async ({ requests }: ReturnType<typeof startPhone>) =>
  (await requests()).flatMap(({ path, query }) => (path.startsWith('/reviews') ? [[path, query.sort]] : []))

test('requests the newest reviews unless another order is chosen, only once, and again after a failure', async () => {
  const phone = startPhone()
  const page = openProductStore({ id })
  await phone.breakBackEnd({ match: '/reviews', status: 500, times: 1 })
  await page.dispatch(fetchReviews(id))
  await Promise.all([page.dispatch(fetchReviews(id)), page.dispatch(fetchReviews(id))])
  await page.dispatch(fetchReviews(id, 'Rating:asc'))
  await Promise.all([page.dispatch(fetchReviews(id)), page.dispatch(fetchReviews(id))])
  const [newest, worst] = ['SubmissionTime:desc', 'Rating:asc'].map((order) => ['/reviews/reviews', order])
  expect(await asked(phone)).toEqual([newest, newest, worst, newest])

  await openProductStore({ id }, { feature: { reviews: 'false' } }).dispatch(fetchReviews(id))
  expect(await asked(phone)).toHaveLength(4)
})

test('requests photos only while makeup reviews have attributes', async () => {
  const phone = startPhone()
  for (const reviewWithAttributes of ['false', 'true']) {
    const page = openProductStore({ id }, { feature: { reviewWithAttributes } })
    await page.dispatch(fetchVelkor(id))
    await page.dispatch(fetchReviewsPhotos(id))
    const { reviewPhotos } = page.getState().entities.reviews[id] ?? {}
    expect(Boolean(reviewPhotos?.result?.[0]?.Photos?.length)).toBe(reviewWithAttributes === 'true')
  }
  expect(await asked(phone)).toEqual([['/reviews/review-image', 'SubmissionTime:desc']])
})

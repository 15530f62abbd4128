/*
 * Runs the whole product page on a simulated phone and checks the reviews from the first request
 * to the votes. The helpers at the top build answers of the back end; open sets the first one,
 * starts the page and waits for a review to appear. The tests then press what a customer would
 * press and compare both the screen and the requests that were made.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { sampleProducts } from '../../../../backends/catalogue/samples'
import { startPhone } from '../../../../testing/phone'

const id = sampleProducts.plain
const praise = { Rating: 5, Title: 'Amei', ReviewText: 'Lindo', UserNickname: 'Duda', IsRecommended: true }
/**
 * Numbers the reviews from the given start: reviews(6, 2) yields r6 and r7, titled Amei 6 and Amei
 * 7.
 */
const reviews = (first: number, count: number) =>
  Array.from({ length: count }, (_, place) => ({
    ...praise,
    Id: `r${first + place}`,
    Title: `Amei ${first + place}`,
    TotalPositiveFeedbackCount: 3,
  }))
/**
 * By default 7 reviews exist at 5 a page, so a second page with two of them completes the list.
 */
const answer = (Offset: number, Results: object[], statistics: object = {}) => {
  const ReviewStatistics = { TotalReviewCount: 7, AverageOverallRating: 4.25, ...statistics }
  return {
    Results,
    Offset,
    Limit: 5,
    Includes: { ProductsOrder: [id], Products: { [id]: { ReviewStatistics } } },
  }
}

async function open(opening: Parameters<typeof startPhone>[0] = {}, feature = {}, statistics = {}) {
  const phone = startPhone(opening)
  // Has to be set before the page opens, because opening it already asks for the first reviews.
  await phone.breakBackEnd({ match: 'offset=0&limit=5&sort=Sub', body: answer(0, reviews(1, 5), statistics) })
  phone.open('ProductPage', { id, configs: { feature } })
  await screen.findByText('Amei 1')
  // Reads the requests anew at each call, so it counts all those made up to that moment.
  const asked = async (part: string) => (await phone.requests()).filter(({ path }) => path.includes(part))
  return { ...phone, asked }
}
const titles = () => screen.getAllByText(/^Amei \d+$/).map(({ props }) => String(props.children))

test('shows the first reviews, and page after page of them on their own screen', async () => {
  const { breakBackEnd, asked } = await open()
  // Five reviews came, yet the page itself shows three; the average of 4.25 appears rounded as
  // 4.3.
  expect([titles(), screen.getByText('4.3 de 5 estrelas')]).toEqual([
    ['Amei 1', 'Amei 2', 'Amei 3'],
    expect.anything(),
  ])
  expect(await asked('/reviews/reviews')).toMatchObject([
    { query: { offset: '0', limit: '5', sort: 'SubmissionTime:desc', filter: `ProductId:${id}` } },
  ])

  // The list's own screen shows all five that were already loaded; the request count below proves
  // that opening it asked for nothing more.
  fireEvent.press(screen.getByText('Ver mais resenhas'))
  await waitFor(() => expect(titles()).toHaveLength(5))
  await breakBackEnd({ match: 'offset=5', status: 500, times: 1 })
  fireEvent.press(screen.getByText('VER MAIS AVALIAÇÕES'))
  // Waits until the failing request has gone out, so that the new answer set next cannot take its
  // place.
  await waitFor(async () => expect(await asked('/reviews/reviews')).toHaveLength(2))
  await breakBackEnd({ match: 'offset=5', body: answer(5, reviews(6, 2)) })
  fireEvent.press(await screen.findByText('VER MAIS AVALIAÇÕES'))
  await screen.findByText('Amei 7')
  // 5 and 2 make the total of 7, so there is nothing more to ask for and the button goes.
  expect(screen.queryByText('VER MAIS AVALIAÇÕES')).toBeNull()
})

/** Long enough for a login and a request to end, where nothing on the screen tells. */
const settled = () => act(() => new Promise((resolve) => setTimeout(resolve, 30)))

test('a vote counts once the back end has it, after the login', async () => {
  const { shell, breakBackEnd, asked } = await open()
  const [like] = screen.getAllByLabelText('Curtir (3)')
  // A login that yields no customer: the vote must not be sent at all.
  shell.nextLogin = null
  fireEvent.press(like!)
  await settled()
  expect(await asked('feedback')).toEqual([])

  shell.nextLogin = 'ana'
  await breakBackEnd({ match: 'feedback', status: 500, times: 1 })
  fireEvent.press(like!)
  await settled()
  // The back end refused the vote, so the count has to stay at 3.
  expect(screen.queryByLabelText('Curtir (4)')).toBeNull()

  // Two presses in a row, and a third once the like shows, must add up to a single vote.
  fireEvent.press(like!)
  fireEvent.press(like!)
  fireEvent.press(await screen.findByLabelText('Curtir (4)'))
  fireEvent.press(screen.getAllByLabelText(/^Não curtir/)[0]!)
  await screen.findByLabelText('Não curtir (1)')
  // The dislike took the like back: all three reviews on the page stand at 3 again.
  expect(screen.getAllByLabelText('Curtir (3)')).toHaveLength(3)
  const votes = (await asked('feedback')).map(({ body }) => body)
  // The first positive vote is the one that failed, the second is all that the three presses sent,
  // and the negative one comes last.
  expect(votes).toMatchObject([{ Vote: 'Positive' }, { Vote: 'Positive' }, { Vote: 'Negative' }])
  expect(votes[2]).toMatchObject({
    ContentId: 'r1',
    ContentType: 'review',
    customerId: '7001',
    productId: id,
  })
})

test('without reviews it says so', async () => {
  const phone = startPhone()
  phone.open('ProductPage', { id: sampleProducts.unreviewed })
  expect(await screen.findByText('Nenhuma avaliação encontrada para este produto')).toBeTruthy()
})

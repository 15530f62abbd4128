/*
 * Checks that RankingService sends scores and reads rankings: a refused or failed update gives no
 * success, an unusable ranking gives a message, and a failed fetch throws.
 */
import { startPhone } from '../../../testing/phone'
import { RankingService } from './ranking'

test('a score joins the ranking', async () => {
  const phone = startPhone()
  const service = new RankingService('game')
  expect(await service.updateRanking('a&b', { game: 'memoria', name: 'Ana', score: 999 })).toEqual({
    success: true,
  })
  const { ranking, message } = await service.fetchRanking('memoria')
  expect(ranking?.[0]).toEqual({ name: 'Ana', score: 999 })
  expect(message).toBeNull()
  const [update, list] = await phone.requests()
  // The `&` must arrive within the token instead of splitting the query.
  expect(update?.query.token).toBe('a&b')
  expect(list?.query).not.toHaveProperty('customerId')
})

test('a refused score is no success, and a missing ranking gives a message', async () => {
  const phone = startPhone()
  const service = new RankingService('game')
  // A 200 counts as refused, since success asks for 201; the same answer carries no ranking, hence
  // the message below.
  await phone.breakBackEnd({ match: '/score', status: 200 })
  expect(await service.updateRanking('t', {})).toEqual({ success: false })
  expect((await service.fetchRanking('memoria')).message).toBe('Ops, erro ao carregar ranking do servidor.')
  await phone.breakBackEnd({ match: '/score', body: { ranking: [] } })
  expect((await service.fetchRanking('memoria')).message).toBe('Nenhum jogador no ranking no momento.')
  await phone.breakBackEnd({ match: '/score', status: 500 })
  expect(await service.updateRanking('t', {})).toEqual({ success: false })
  // Unlike a failed update, a failed fetch isn't caught in the service.
  await expect(service.fetchRanking('memoria')).rejects.toThrow('HTTP 500')
})

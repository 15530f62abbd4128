/*
 * Loads and updates the scores of games; RankingService passes its calls to RankingApiClient and
 * lets a failed fetch through to the caller, but turns a failed update into `success: false`.
 */
import { orElse } from '../failures'
import { backEnd } from './http/backEnd'

/** The back end that keeps the scores of the app's games. */
export class RankingApiClient {
  private readonly scores

  constructor(path: string) {
    this.scores = backEnd(`${path}/rankingApiClient`)
  }

  fetchRanking(game: string, customerId?: string) {
    // An empty customer id becomes undefined, so that the parameter is left out.
    return this.scores
      .context()
      .get<{ ranking?: unknown[] }>('/score', { game, customerId: customerId || undefined })
  }

  updateRanking(token: string, body: unknown) {
    return this.scores.context().post('/score', body, { token })
  }
}

/** The best players of a game. */
export class RankingService {
  private readonly client: RankingApiClient

  constructor(screen: string) {
    this.client = new RankingApiClient(`${screen}/rankingService`)
  }

  /** What to say in place of a ranking without players. */
  getRankMessage(ranking: unknown) {
    if (!Array.isArray(ranking)) return 'Ops, erro ao carregar ranking do servidor.'
    // An empty list is no error but still has a message; null means that there are players to
    // show.
    return ranking.length ? null : 'Nenhum jogador no ranking no momento.'
  }

  async fetchRanking(game: string, customerId?: string) {
    const { data } = await this.client.fetchRanking(game, customerId)
    // A missing ranking becomes null, which getRankMessage reports as a loading error.
    const ranking = data.ranking ?? null
    return { ranking, message: this.getRankMessage(ranking) }
  }

  updateRanking(token: string, body: unknown) {
    return orElse('updateRanking error - ', { success: false }, async () => {
      const { status } = await this.client.updateRanking(token, body)
      // Other statuses, even 200, count as no success.
      return { success: status === 201 }
    })
  }
}

/*
 * Keeps a list of scores for each game in the world and returns it with the highest first. Both
 * routes use the same key and starting players, so it doesn't matter which is called first.
 */
import { backEnd } from './world'

type Player = { name: string; score: number }
const players = (): Player[] => [
  { name: 'Carla', score: 980 },
  { name: 'João', score: 870 },
  { name: 'Rita', score: 640 },
]

/** The best players of a game. */
export const ranking = backEnd()
  .get('/score', (context) => {
    const best = context.var.world.keep(`ranking:${context.req.query('game')}`, players)
    // Sorting a copy leaves the kept list in the order of arrival, which also decides between
    // equal scores.
    return context.json({ ranking: best.toSorted((one, other) => other.score - one.score) })
  })
  .post('/score', async (context) => {
    // The game only selects the list, so it is taken out before the rest is stored as the player.
    const { game, ...player } = await context.req.json<Player & { game: string }>()
    context.var.world.keep(`ranking:${game}`, players).push(player)
    return context.json({}, 201)
  })

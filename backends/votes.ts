import type { World } from './world'

export type Vote = 'up' | 'down'

const votesOn = (world: World, id: string) => world.keep(`votes:${id}`, () => new Map<string, Vote>())

/** Stores a customer's vote, which replaces an earlier one. */
export const castVote = (world: World, id: string, customerId: string, vote: Vote) =>
  void votesOn(world, id).set(customerId, vote)

export const voteOf = (world: World, id: string, customerId = '') => votesOn(world, id).get(customerId)

/** Counts the votes on a review or an answer. */
export function countVotes(world: World, id: string) {
  const votes = [...votesOn(world, id).values()]
  return {
    up: votes.filter((vote) => vote === 'up').length,
    down: votes.filter((vote) => vote === 'down').length,
  }
}

import { onlineOffers } from '../catalogue/offers'
import type { Product } from '../catalogue/products'
import { random } from '../catalogue/random'
import { topicOf } from '../catalogue/topics'
import { nicknames } from '../reviews/words'
import { countVotes, voteOf } from '../votes'
import type { World } from '../world'
import { byTopic, general } from './words'

type Answer = { id: string; text: string; by: string; at: Date; likes: number }
export type Question = {
  id: string
  productId: string
  text: string
  by: string
  /** Only for a question asked in this world. */
  ownerId?: string
  at: Date
  answers: Answer[]
}

const day = 24

/** Earlier questions about a product with their answers, newest first. */
export function pastQuestions(product: Product, world: World): Question[] {
  const { id } = product
  const chance = random(Number(id) + 5_000_011)
  const exchanges = [...byTopic[topicOf(product)], ...general]
  const count = chance.between(0, exchanges.length)
  const [offer] = onlineOffers(product)
  return exchanges.slice(0, count).map(([text, reply], place): Question => {
    const age = 6 + place * 21 + chance.between(0, 15)
    const questionId = `p${id}-${place + 1}`
    const answer = (number: number, by: string, words: string, later: number): Answer => ({
      id: `${questionId}-r${number}`,
      text: words,
      by,
      at: world.past((age - later) * day),
      likes: chance.pick([0, 0, 1, 3, 7]),
    })
    const second = chance.chance(0.25)
      ? [answer(2, chance.pick(nicknames), 'Comprei o meu no mês passado e confirmo, é isso mesmo.', 4)]
      : []
    return {
      id: questionId,
      productId: id,
      text,
      by: chance.pick(nicknames),
      at: world.past(age * day),
      answers: [answer(1, offer?.seller.name ?? 'Equipe da loja', reply, 1), ...second],
    }
  })
}

/** A question in its back end's format. With a customer's id, it includes their votes. */
export function questionRecord(question: Question, world: World, customerId?: string) {
  const { id, productId, text, by, ownerId, at, answers } = question
  return {
    id,
    _id: id,
    question: text,
    product: { id: productId },
    owner: { id: ownerId, name: by },
    createdAt: at.toISOString(),
    answers: answers.map((answer) => {
      const { up, down } = countVotes(world, answer.id)
      const vote = voteOf(world, answer.id, customerId)
      return {
        id: answer.id,
        _id: answer.id,
        answer: answer.text,
        owner: { name: answer.by },
        createdAt: answer.at.toISOString(),
        evaluation: {
          likes: answer.likes + up,
          dislikes: down,
          customerEvaluation: vote ? votes[vote] : 'NOT_RATED',
        },
      }
    }),
  }
}
const votes = { up: 'LIKE', down: 'DISLIKE' }

import { findProduct } from '../catalogue/products'
import { partOf } from '../partOf'
import { findPerson } from '../people'
import { castVote } from '../votes'
import { backEnd, type BackEndContext, type World } from '../world'
import { pastQuestions, questionRecord, type Question } from './question'

type Owner = { id?: string; token?: string; name?: string }
type Posted = { owner?: Owner; product?: { id?: string }; question?: string }

const usual = 3
const longest = 150
const notLoggedIn = { Errors: [{ Message: 'Cliente não autenticado' }] }
const unknown = { Errors: [{ Message: 'Pergunta não encontrada' }] }

/** The questions asked in this world, none of them answered yet. */
const asked = (world: World) => world.keep('questions', (): Question[] => [])

/** Finds a question. Its id begins with the product's. */
function findQuestion(id: string, world: World) {
  const product = findProduct(id.split('-')[0]?.slice(1) ?? '')
  return [...asked(world), ...(product ? pastQuestions(product, world) : [])].find((one) => one.id === id)
}

/** The customer who sends a request, if the token is theirs. */
const senderOf = (context: BackEndContext, owner?: Owner) =>
  findPerson(owner?.id, context.req.header('access-token'))

/** Customers' questions about products, and the answers of sellers and others. */
export const questions = backEnd()
  .get('/question', (context) => {
    const { world } = context.var
    const query = context.req.query()
    const { 'product.id': productId = '', 'owner.id': ownerId } = query
    const product = findProduct(productId)
    const own = asked(world).filter((one) => one.productId === productId && one.ownerId === ownerId)
    const found = ownerId ? own : product ? pastQuestions(product, world) : []
    return context.json({
      questions: partOf(found, query, usual).map((one) => questionRecord(one, world, ownerId)),
      result: {
        limit: Number(query.limit ?? usual),
        offset: Number(query.offset ?? 0),
        total: found.length,
      },
    })
  })
  .get('/question/:id', (context) => {
    const question = findQuestion(context.req.param('id'), context.var.world)
    return question
      ? context.json(questionRecord(question, context.var.world, context.req.query('customerId')))
      : context.json(unknown, 404)
  })
  .post('/question', async (context) => {
    const { owner, product, question: text = '' } = await context.req.json<Posted>()
    const person = senderOf(context, owner)
    if (!person) return context.json(notLoggedIn, 401)
    if (!text.trim() || text.length > longest)
      return context.json({ Errors: [{ Message: `Escreva uma pergunta de até ${longest} letras.` }] })
    const { world } = context.var
    const all = asked(world)
    const productId = product?.id ?? ''
    const question: Question = {
      id: `p${productId}-c${all.length + 1}`,
      productId,
      text,
      by: owner?.name ?? person.nickname,
      ownerId: person.customerId,
      at: world.time(),
      answers: [],
    }
    all.unshift(question)
    return context.json({ ...questionRecord(question, world), Errors: [] }, 201)
  })
  .post('/question/:id/answer/:answer/actions/:vote{like|dislike}', async (context) => {
    const { owner } = await context.req.json<Posted>()
    const person = senderOf(context, owner)
    if (!person) return context.json(notLoggedIn, 401)
    const { id, answer, vote } = context.req.param()
    const question = findQuestion(id, context.var.world)
    if (!question?.answers.some((one) => one.id === answer)) return context.json(unknown, 404)
    castVote(context.var.world, answer, person.customerId, vote === 'like' ? 'up' : 'down')
    return context.json({ Errors: [] })
  })

/*
 * Imitates a review service: it lists reviews, takes new ones and their photos, and counts votes
 * on them. The listed reviews are generated by listReviews, while posted reviews and photos are
 * kept in the world under their own keys. A posted review goes into a waiting map that the listing
 * doesn't read, so it is accepted but not shown. Votes do reach the listing, because castVote and
 * listReviews work on the same world. Each route that writes checks the customer first, with
 * credentials taken from the body instead of a header.
 */
import { findPerson } from '../people'
import { castVote } from '../votes'
import { backEnd, type World } from '../world'
import { listReviews } from './listReviews'
import { photoRecord } from './writeReview'

/**
 * All fields are optional because the JSON is cast to this type without being checked. The rating
 * may arrive as text, so it is converted before it is compared.
 */
type Posted = {
  Rating?: string | number
  Title?: string
  ReviewText?: string
  ProductId?: string
  customerId?: string
  customerToken?: string
}
type Feedback = Pick<Posted, 'customerId' | 'customerToken'> & { ContentId?: string; Vote?: string }

const notLoggedIn = { Errors: [{ Message: 'Cliente não autenticado', Code: 'ERROR_UNAUTHORIZED' }] }

/** Each customer's new reviews, which are waiting for moderation. */
const waiting = (world: World) => world.keep('reviews-waiting', () => new Map<string, Posted>())
const photos = (world: World) => world.keep('review-photos', (): Blob[] => [])

/**
 * Gives one entry for each faulty field, so an empty object means the form is valid. A missing
 * rating becomes NaN, which fails both comparisons. A title of spaces counts as empty, but the
 * limit of 150 applies to the untrimmed text.
 */
const faultsOf = ({ Rating, Title = '' }: Posted) => ({
  ...(Number(Rating) >= 1 && Number(Rating) <= 5 ? {} : { rating: { Message: 'Escolha uma nota.' } }),
  ...(Title.trim() && Title.length <= 150 ? {} : { title: { Message: 'Dê um título à sua avaliação.' } }),
})

/** Customers' reviews with photos and votes. New ones wait for moderation. */
export const reviews = backEnd()
  .get('/reviews', (context) =>
    context.json(listReviews(context.req.query(), context.var.world, context.var.origin)),
  )
  .get('/review-image', (context) => {
    // withPhotos comes after the spread so that a query parameter of that name can't replace it.
    const wanted = { ...context.req.query(), withPhotos: true }
    return context.json(listReviews(wanted, context.var.world, context.var.origin))
  })
  .post('/reviews', async (context) => {
    const review = await context.req.json<Posted>()
    if (!findPerson(review.customerId, review.customerToken)) return context.json(notLoggedIn, 403)
    const faults = faultsOf(review)
    // Form faults are reported with status 200, so a client has to look at FormErrors. Returning
    // here also keeps a faulty form from using up the customer's one review of the product.
    if (Object.keys(faults).length) return context.json({ FormErrors: { FieldErrors: faults } })
    const all = waiting(context.var.world)
    // Allows one review per customer and product: 7001:1291000 blocks a second review of that
    // product, but not one of another.
    const key = `${review.customerId}:${review.ProductId}`
    if (all.has(key)) return context.json({ Errors: [{ Message: 'Duplicate submission' }] })
    all.set(key, review)
    return context.json({ SubmissionId: `avaliacao-${all.size}`, Errors: [] })
  })
  .post('/review-image', async (context) => {
    // A form field can be text, a file or absent, so the credentials are turned into strings for
    // findPerson.
    const { photo, customerId, customerToken } = await context.req.parseBody()
    if (!findPerson(String(customerId), String(customerToken))) return context.json(notLoggedIn, 403)
    if (!(photo instanceof Blob)) return context.json({ Errors: [{ Message: 'Foto não recebida' }] })
    const { world, origin } = context.var
    // push returns the new length, so the first photo is number 1 and sits at index 0. The photo
    // route subtracts one to match, and removing a photo from the list would break the later
    // addresses.
    const count = photos(world).push(photo)
    const address = `${origin}${world.path}/reviews/photo/${count}`
    return context.json({ Errors: [], Photo: photoRecord(`foto-${count}`, address) })
  })
  .get('/photo/:number', async (context) => {
    const photo = photos(context.var.world)[Number(context.req.param('number')) - 1]
    // Number 0, one past the end or text that isn't a number finds no element and ends here as a
    // 404.
    if (!photo) return context.notFound()
    return context.body(await photo.arrayBuffer(), 200, { 'Content-Type': photo.type || 'image/jpeg' })
  })
  .post('/feedback', async (context) => {
    const { ContentId = '', Vote, customerId, customerToken } = await context.req.json<Feedback>()
    const person = findPerson(customerId, customerToken)
    if (!person) return context.json(notLoggedIn, 401)
    // Positive is an up vote and other non-empty text is a down vote. Without a Vote nothing is
    // cast, though the reply still has no errors.
    if (Vote) castVote(context.var.world, ContentId, person.customerId, Vote === 'Positive' ? 'up' : 'down')
    return context.json({ Errors: [], Feedback: { ContentId, Vote } })
  })

import { tellRefusedStep } from '../../brand_views'
import { voted, type Vote } from '../store/session/votes'
import type { PageThunk } from '../store/productState'
import { usePageState } from '../store/usePageState'
import { useAsCustomer } from '../customer/useAsCustomer'

type Votes = { readonly likes?: number; readonly dislikes?: number; readonly own?: Vote }
type Subject = Votes & {
  readonly id: string
  /** The record that holds the votes. After a reload, they include the customer's own. */
  readonly record: object
}

/** The votes on a review or an answer, and a function to vote. A vote counts once the back end has accepted it. */
export function useVote(
  { id, record, likes = 0, dislikes = 0, own: known }: Subject,
  source: string,
  send: (vote: Vote) => PageThunk<Promise<boolean>>,
) {
  const { act } = useAsCustomer(source)
  const cast = usePageState(({ session }) => session.votes[id])
  const own = cast?.record === record ? cast.vote : known
  const change = (vote: Vote) => Number(own === vote) - Number(known === vote)
  const press = (vote: Vote) => {
    if (own === vote) return
    void act(async ({ dispatch, isLoggedIn }) => {
      if (!isLoggedIn) return
      if (await dispatch(send(vote))) await dispatch(voted({ id, vote, record }))
      else tellRefusedStep()
    })
  }
  return { own, likes: likes + change('like'), dislikes: dislikes + change('dislike'), press }
}

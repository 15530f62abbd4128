import type { UnknownAction } from '@reduxjs/toolkit'
import type { PageDispatch, PageThunk } from '../store/productState'

export type CustomerDispatch = <Answer>(step: PageThunk<Promise<Answer>> | UnknownAction) => Promise<Answer>

/** Dispatches for one customer. It rejects once they have left, even during the step, so that nothing after it runs. */
export function dispatchFor(isHere: () => boolean, dispatch: PageDispatch): CustomerDispatch {
  const check = () => {
    if (!isHere()) throw new Error('Outro cliente')
  }
  return async <Answer>(step: PageThunk<Promise<Answer>> | UnknownAction) => {
    check()
    const answer = await dispatch(step as PageThunk<Promise<Answer>>)
    check()
    return answer
  }
}

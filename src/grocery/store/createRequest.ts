import { createAction, type UnknownAction } from '@reduxjs/toolkit'
import type { Run } from '../../core/loading'
import { logFailure, replyOf } from '../../core/failures'
import { HttpError, type HttpResponse } from '../../platform/http'
import { groceryAnalytics } from '../analytics'
import { partnerClients, type PartnerClients } from '../api/clients'
import { errorTexts } from '../api/errorTexts'
import { ask } from '../dialogs/ask'
import { appActions } from './appSlice'
import type { GroceryDispatch, GroceryState, GroceryThunk } from './GroceryState'

type RequestTools = PartnerClients & { dispatch: GroceryDispatch; getState: () => GroceryState }

type Request<Given, Answer, Fields> = {
  send: (given: Given, tools: RequestTools) => Promise<HttpResponse>
  /** Reads the answer. Without a result the request counts as failed. */
  read: (data: unknown, answer: HttpResponse) => Answer | undefined
  /** Acts on what was read. What it returns goes to the slices, and to whoever started the request. */
  keep: (answer: Answer, given: Given, tools: RequestTools) => Fields
  /** What a second start does while the first is on its way: it is dropped, or the latest request wins. */
  again?: 'dropped' | 'instead'
  /** What the request is about. Requests about different things run in parallel. */
  about?: (given: Given) => string
  /** Whether an overlay covers the screen until the answer comes. */
  isBusy?: boolean
  /** Failures that the customer needn't hear of. */
  isExpected?: (failure: unknown) => boolean
}

/**
 * A request of the grocery, started by `dispatch(addressGetAll())`. Slices follow its phases; a failure shows as a
 * dialog. `dispatch` resolves with what `keep` returned, or with nothing when the request failed or was replaced.
 */
export function createRequest<Given, Answer, Fields extends object>(
  name: string,
  { send, read, keep, again = 'dropped', about, isBusy = true, isExpected }: Request<Given, Answer, Fields>,
) {
  const pending = createAction(`${name}Pending`)
  const error = createAction(`${name}Error`)
  const success = createAction<Fields>(`${name}Success`)

  const start =
    (given: Given): GroceryThunk<Promise<Fields | undefined>> =>
    async (dispatch, getState, { loadsOf }) => {
      const loads = loadsOf(about ? `${name} ${about(given)}` : name)
      let brought: Fields | undefined
      async function run({ signal, isCurrent, write }: Run<UnknownAction>) {
        write(pending())
        if (isBusy) dispatch(appActions.pending(true))
        try {
          const tools = { ...partnerClients(getState().app.apiToken, signal), dispatch, getState }
          const answer = await send(given, tools)
          if (!isCurrent()) return
          const readable = read(answer.data, answer)
          if (readable === undefined)
            throw new HttpError('Resposta ilegível', { method: 'GET', path: name }, answer)
          brought = keep(readable, given, tools)
          write(success(brought))
        } catch (failure) {
          if (!isCurrent()) return
          write(error())
          if (!isExpected?.(failure)) dispatch(tell(name, failure))
        } finally {
          if (isBusy) dispatch(appActions.pending(false))
        }
      }
      await (again === 'instead' ? run(loads.begin()) : loads.nextPage(run))
      return brought
    }
  return Object.assign(start, { pending, error, success })
}

/** For requests whose answer holds nothing to read. */
export const anything = () => null

/** Logs a failure, and tells the customer and analytics of it. */
const tell =
  (name: string, failure: unknown): GroceryThunk =>
  (dispatch) => {
    logFailure(`${name} error: `, failure)
    const { status, data } = replyOf(failure)
    groceryAnalytics.emit('request_error', { type: name, status, data: JSON.stringify(data) })
    const texts = errorTexts(failure)
    if (texts) void dispatch(ask('SWAL', texts))
  }

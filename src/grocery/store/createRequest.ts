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
  /** Makes of the answer what the grocery works with. One that isn't what was asked for gives nothing, and is a failure. */
  read: (data: unknown, answer: HttpResponse) => Answer | undefined
  /** Goes on from there; what it gives is what the request brought. */
  keep: (answer: Answer, given: Given, tools: RequestTools) => Fields
  /** When it is started while it is under way: the second start counts for nothing, or takes the place of the first. */
  again?: 'dropped' | 'instead'
  /** What is asked for; requests for different things run beside each other. */
  about?: (given: Given) => string
  /** Whether the customer waits for it, under an overlay. */
  isBusy?: boolean
  /** Failures that the customer needn't hear of. */
  isExpected?: (failure: unknown) => boolean
}

/**
 * A request of the grocery, started by `dispatch(addressGetAll())`. Slices follow its phases; a failure shows as a
 * dialog. The start gives what the request brought, and nothing when it failed or no longer counted.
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

/** For a request that only asks for something to be done. */
export const anything = () => null

/** A failure for the log and for the customer. */
const tell =
  (name: string, failure: unknown): GroceryThunk =>
  (dispatch) => {
    logFailure(`${name} error: `, failure)
    const { status, data } = replyOf(failure)
    groceryAnalytics.emit('request_error', { type: name, status, data: JSON.stringify(data) })
    const texts = errorTexts(failure)
    if (texts) void dispatch(ask('SWAL', texts))
  }

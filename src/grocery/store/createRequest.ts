import { createAction, type UnknownAction } from '@reduxjs/toolkit'
import type { Run } from '../../core/loading'
import { logFailure, replyOf } from '../../core/failures'
import { groceryAnalytics } from '../analytics'
import { partnerClients, type PartnerClients } from '../api/clients'
import { errorTexts } from '../api/errorTexts'
import { ask } from '../dialogs/ask'
import { appActions } from './appSlice'
import type { GroceryDispatch, GroceryState, GroceryThunk } from './GroceryState'

type RequestTools = PartnerClients & {
  dispatch: GroceryDispatch
  getState: () => GroceryState
  /** Ends what no longer counts. */
  signal: AbortSignal
}
type Options<Given> = {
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
export function createRequest<Given = void, Fields extends object = object>(
  name: string,
  send: (given: Given, tools: RequestTools) => Promise<Fields>,
  { again = 'dropped', about, isBusy = true, isExpected = () => false }: Options<Given> = {},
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
          const clients = partnerClients(getState().app.apiToken, signal)
          const fields = await send(given, { ...clients, dispatch, getState, signal })
          if (isCurrent()) brought = fields
          write(success(fields))
        } catch (failure) {
          if (!isCurrent()) return
          write(error())
          if (!isExpected(failure)) dispatch(tell(name, failure))
        } finally {
          if (isBusy) dispatch(appActions.pending(false))
        }
      }
      await (again === 'instead' ? run(loads.begin()) : loads.nextPage(run))
      return brought
    }
  return Object.assign(start, { pending, error, success })
}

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

import { useIsFetching, useIsMutating, useMutation } from '@tanstack/react-query'
import type { BffScreenResponse } from '../bff/protocol'
import { QUERY_STATUS, type BffActionType, type QueryStatus } from '../bff/vocabulary'
import { getCurrentRoute, navigateTo } from '../navigation/navigation'
import type { RouteName } from '../navigation/routes'
import { isFetching } from '../store/summarySelectors'
import { useBasketState } from '../store/useBasketState'
import { openScreenOf } from './answers'
import { queryCache } from './queryCache'
import { sendAction, type Step } from './sendAction'
import { awaitOn } from './sessionSteps'
import { tellFailedStep } from './tellFailedStep'

type ActionOptions = {
  /** The screen to open at once, before the answer. A later press opens it again, even while the request is pending. */
  opens?: RouteName
  /** Runs once for each press that counts, for an optimistic update. It may return a function that rolls it back. */
  onMutate?: (step: Step) => unknown
  onSuccess?: (answer: BffScreenResponse) => void
  /** Replaces what happens on a failure: the rollback of `onMutate`, and the notice. */
  onError?: (failure: Error, step: Step, rollback: unknown) => void
  onSettled?: () => void
  /** Stays on the current screen, whatever screen the answer names. */
  cancelRedirect?: boolean
}
type Answer = BffScreenResponse | undefined
/** An action under way, and the screen where the customer was. */
type UnderWay = {
  step: Step
  answer: Promise<Answer>
  place: RouteName | null
  rollback: unknown
}

/** A function that sends an action of a screen, and the state of its request. */
export function useBffAction(screen: string, type: BffActionType, options: ActionOptions = {}) {
  const { opens, onMutate, onSuccess, onError, onSettled, cancelRedirect } = options
  const { mutate, status, ...state } = useMutation<Answer, Error, UnderWay>(
    {
      mutationKey: [type],
      mutationFn: ({ answer }) => answer,
      onSuccess(answer, { place }) {
        if (!answer) return
        if (!cancelRedirect) openScreenOf(answer, place)
        onSuccess?.(answer)
      },
      onError(failure, { step, rollback }) {
        if (onError) return onError(failure, step, rollback)
        if (typeof rollback === 'function') (rollback as () => void)()
        tellFailedStep(failure)
      },
      onSettled: () => onSettled?.(),
    },
    queryCache(),
  )
  function send(payload: object = {}) {
    const step = { screen, action: { type, payload } }
    const answer = sendAction(step)
    if (opens) navigateTo(opens)
    if (!answer) return
    const place = getCurrentRoute()
    awaitOn(place, answer)
    const rollback = onMutate?.(step)
    mutate({ step, answer, place, rollback })
  }
  return [send, { ...state, status: statusOf[status] }] as const
}

const statusOf = {
  idle: QUERY_STATUS.IDLE,
  pending: QUERY_STATUS.LOADING,
  error: QUERY_STATUS.ERROR,
  success: QUERY_STATUS.SUCCESS,
} satisfies Record<string, QueryStatus>

/** Whether any request of the server-driven basket is under way. A new place that is being sent counts in `all` alone. */
export function useGlobalFetching() {
  const isHeld = isFetching(useBasketState())
  const mutation = useIsMutating({}, queryCache()) > 0
  const query = useIsFetching({}, queryCache()) > 0
  return { mutation, query, all: mutation || query || isHeld }
}

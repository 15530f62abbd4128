import { useIsFetching, useIsMutating, useMutation } from '@tanstack/react-query'
import type { BffScreenResponse } from '../bff/protocol'
import { QUERY_STATUS, type BffActionType, type QueryStatus } from '../bff/vocabulary'
import { getCurrentRoute, navigateTo } from '../navigation/navigation'
import type { RouteName } from '../navigation/routes'
import { openScreenOf } from './answers'
import { queryCache } from './queryCache'
import { sendAction, type Step } from './sendAction'
import { tellFailedStep } from './tellFailedStep'

type ActionOptions = {
  /** Shows at once. Who has come back from there gets there again, also while the same step is still on its way. */
  opens?: RouteName
  /** Runs before the request, once for each press that counts. What it gives takes it back if the step fails. */
  onMutate?: (step: Step) => unknown
  onSuccess?: (answer: BffScreenResponse) => void
  /** Takes the place of what `onMutate` gave, and of the notice that the step didn't work. */
  onError?: (failure: Error, step: Step, rollback: unknown) => void
  onSettled?: () => void
  /** Stays where the customer is, whatever screen the answer names. */
  cancelRedirect?: boolean
}
type Answer = BffScreenResponse | undefined
/** A step, and from where it was taken. */
type UnderWay = {
  step: Step
  answer: Promise<Answer>
  place: RouteName | null
  rollback: unknown
}

/** A step that the customer takes on a screen: what sends it, and how it stands. */
export function useBffAction(screen: string, type: BffActionType, options: ActionOptions = {}) {
  const { opens, onMutate, onSuccess, onError, onSettled, cancelRedirect } = options
  const { mutate, status, ...state } = useMutation<Answer, Error, UnderWay>(
    {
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
    const rollback = onMutate?.(step)
    mutate({ step, answer, place: getCurrentRoute(), rollback })
  }
  return [send, { ...state, status: statusOf[status] }] as const
}

const statusOf = {
  idle: QUERY_STATUS.IDLE,
  pending: QUERY_STATUS.LOADING,
  error: QUERY_STATUS.ERROR,
  success: QUERY_STATUS.SUCCESS,
} satisfies Record<string, QueryStatus>

/** Whether anything of the basket is on its way. */
export function useGlobalFetching() {
  const mutation = useIsMutating({}, queryCache()) > 0
  const query = useIsFetching({}, queryCache()) > 0
  return { mutation, query, all: mutation || query }
}

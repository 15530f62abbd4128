import { useIsFetching, useIsMutating, useMutation } from '@tanstack/react-query'
import { getCurrentRoute } from '../navigation/navigation'
import type { RouteName } from '../navigation/routes'
import { mayRetry, openScreenOf } from './answers'
import type { BffScreenResponse } from './protocol'
import { queryCache } from './queryCache'
import { follow, sendAction, stepsUnderWay, type Step } from './sendAction'
import { customerEra } from './sends'
import { QUERY_STATUS, type BffActionType, type QueryStatus } from './vocabulary'

type Variables = Step & { earlier: Promise<unknown>[] }
type ActionOptions = {
  /** Runs before the request. What it gives takes it back if the step fails. */
  onMutate?: (variables: Step) => unknown
  onSuccess?: (answer: BffScreenResponse) => void
  /** Takes the place of what `onMutate` gave. */
  onError?: (failure: Error, variables: Step, rollback: unknown) => void
  onSettled?: () => void
  /** Stays where the customer is, whatever screen the answer names. */
  cancelRedirect?: boolean
}
/** Who took a step, and from where. */
type Start = { era: number; place: RouteName | null; rollback: unknown }
type Outcome = Awaited<ReturnType<typeof sendAction>>

/** A step that the customer takes on a screen: what sends it, and how it stands. */
export function useBffAction(screen: string, type: BffActionType, options: ActionOptions = {}) {
  const { onMutate, onSuccess, onError, onSettled, cancelRedirect } = options
  const { mutateAsync, status, data, ...state } = useMutation<Outcome, Error, Variables, Start>(
    {
      onMutate(step) {
        const rollback = onMutate?.(step)
        return { era: customerEra(), place: getCurrentRoute(), rollback }
      },
      mutationFn: (step) => sendAction(step, step.earlier),
      retry: mayRetry,
      onSuccess({ answer, isShown }, _step, { era, place }) {
        if (era !== customerEra()) return
        if (isShown && !cancelRedirect) openScreenOf(answer, place)
        onSuccess?.(answer)
      },
      onError(failure, step, start) {
        if (start?.era !== customerEra()) return
        const { rollback } = start
        if (onError) onError(failure, step, rollback)
        else if (typeof rollback === 'function') (rollback as () => void)()
      },
      onSettled: () => onSettled?.(),
    },
    queryCache(),
  )
  const send = (payload: object = {}) =>
    follow(mutateAsync({ screen, action: { type, payload }, earlier: stepsUnderWay() }))
  return [send, { ...state, data: data?.answer, status: statusOf[status] }] as const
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

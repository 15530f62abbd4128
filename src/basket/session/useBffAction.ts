import { useIsFetching, useIsMutating, useMutation } from '@tanstack/react-query'
import { mayRetry } from './answers'
import type { BffScreenResponse } from './protocol'
import { queryCache } from './queryCache'
import { follow, sendAction, stepsUnderWay, type Step } from './sendAction'
import { customerEra } from './sends'
import { QUERY_STATUS, type BffActionType, type QueryStatus } from './vocabulary'

type Variables = Pick<Step, 'screen' | 'action'> & { earlier: Promise<unknown>[] }
type ActionOptions = {
  /** Runs before the request. What it gives takes it back if the step fails. */
  onMutate?: (variables: Variables) => unknown
  onSuccess?: (answer: BffScreenResponse) => void
  /** Takes the place of what `onMutate` gave. */
  onError?: (failure: Error, variables: Variables, rollback: unknown) => void
  onSettled?: () => void
} & Pick<Step, 'cancelRedirect'>

/** A step that the customer takes on a screen: what sends it, and how it stands. */
export function useBffAction(screen: string, type: BffActionType, options: ActionOptions = {}) {
  const { onMutate, onSuccess, onError, onSettled, cancelRedirect } = options
  const { mutateAsync, status, ...state } = useMutation<BffScreenResponse, Error, Variables, Start>(
    {
      onMutate: (variables) => ({ era: customerEra(), rollback: onMutate?.(variables) }),
      mutationFn: ({ action, earlier }) => sendAction({ screen, action, cancelRedirect }, earlier),
      retry: mayRetry,
      onSuccess: (answer, _variables, start) => forSame(start, () => onSuccess?.(answer)),
      onError: (failure, variables, start) =>
        forSame(start, () => {
          const rollback = start?.rollback
          if (onError) onError(failure, variables, rollback)
          else if (typeof rollback === 'function') (rollback as () => void)()
        }),
      onSettled: (_answer, _failure, _variables, start) => forSame(start, () => onSettled?.()),
    },
    queryCache(),
  )
  const send = (payload: object = {}) =>
    follow(mutateAsync({ screen, action: { type, payload }, earlier: stepsUnderWay() }))
  return [send, { ...state, status: statusOf[status] }] as const
}
type Start = { era: number; rollback: unknown }

const statusOf = {
  idle: QUERY_STATUS.IDLE,
  pending: QUERY_STATUS.LOADING,
  error: QUERY_STATUS.ERROR,
  success: QUERY_STATUS.SUCCESS,
} satisfies Record<string, QueryStatus>

/** What follows a step concerns only the customer who took it. */
function forSame(start: Start | undefined, follow: () => void) {
  if (start?.era === customerEra()) follow()
}

/** Whether anything of the basket is on its way. */
export function useGlobalFetching() {
  const mutation = useIsMutating({}, queryCache()) > 0
  const query = useIsFetching({}, queryCache()) > 0
  return { mutation, query, all: mutation || query }
}

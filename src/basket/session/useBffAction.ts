import { useIsFetching, useIsMutating, useMutation } from '@tanstack/react-query'
import { getCurrentRoute } from '../navigation/navigation'
import type { RouteName } from '../navigation/routes'
import { tellRefusedStep } from '../views/tellRefusedStep'
import { openScreenOf } from './answers'
import type { BffScreenResponse } from './protocol'
import { queryCache } from './queryCache'
import { sendAction, type Step } from './sendAction'
import { customerEra } from './sessionSteps'
import { QUERY_STATUS, type BffActionType, type QueryStatus } from './vocabulary'

type ActionOptions = {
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
/** A step, and who took it from where. */
type UnderWay = {
  step: Step
  answer: Promise<Answer>
  era: number
  place: RouteName | null
  rollback: unknown
}

/** A step that the customer takes on a screen: what sends it, and how it stands. */
export function useBffAction(screen: string, type: BffActionType, options: ActionOptions = {}) {
  const { onMutate, onSuccess, onError, onSettled, cancelRedirect } = options
  const { mutate, status, ...state } = useMutation<Answer, Error, UnderWay>(
    {
      mutationFn: ({ answer }) => answer,
      onSuccess(answer, { era, place }) {
        if (!answer || era !== customerEra()) return
        if (!cancelRedirect) openScreenOf(answer, place)
        onSuccess?.(answer)
      },
      onError(failure, { step, era, rollback }) {
        if (era !== customerEra()) return
        if (onError) return onError(failure, step, rollback)
        if (typeof rollback === 'function') (rollback as () => void)()
        tellRefusedStep()
      },
      onSettled: () => onSettled?.(),
    },
    queryCache(),
  )
  function send(payload: object = {}) {
    const step = { screen, action: { type, payload } }
    const answer = sendAction(step)
    if (!answer) return
    const rollback = onMutate?.(step)
    mutate({ step, answer, era: customerEra(), place: getCurrentRoute(), rollback })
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

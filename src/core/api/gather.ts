import { logFailure } from '../failures'
import { inTime } from '../timing'

/**
 * The answers to several requests, in the order asked. Failed ones are left out; rejects if all fail. With `onLate`,
 * slow requests don't delay the others: it waits a moment for all, then for at least one answer that `counts`. Each
 * later answer calls `onLate` with all answers so far.
 */
export async function gather<Answer>(
  label: string,
  requests: readonly Promise<Answer>[],
  onLate?: (answers: Answer[]) => void,
  counts: (answer: Answer) => boolean = () => true,
) {
  const arrived = new Map<number, Answer>()
  const inOrder = () =>
    requests.flatMap((_request, index) => (arrived.has(index) ? [arrived.get(index)!] : []))
  let isGiven = false
  let noteFirst = () => {}
  const first = new Promise<void>((resolve) => (noteFirst = resolve))
  const all = Promise.allSettled(
    requests.map(async (request, index) => {
      const answer = await request
      arrived.set(index, answer)
      if (counts(answer)) noteFirst()
      if (isGiven) onLate?.(inOrder())
    }),
  ).then((results) => {
    const failed = results.find((result) => result.status === 'rejected')
    if (failed && !arrived.size) throw failed.reason
    if (failed) logFailure(label, failed.reason)
  })
  if (onLate) await inTime(all, undefined)
  await (onLate ? Promise.race([all, first]) : all)
  isGiven = true
  return inOrder()
}

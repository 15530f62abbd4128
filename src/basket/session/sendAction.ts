import { openScreenOf, storeAnswer } from './answers'
import { sessionMetaOf } from './queryCache'
import { customerEra, nextSend } from './sends'
import { createSessionActionRequestFromMeta } from './sessionRequests'
import { restoreSessionFromMeta } from './synchronizeSession'

export type Step = { screen: string; action: { type: string; payload?: object } }

const underWay = new Set<Promise<unknown>>()
export const stepsUnderWay = () => [...underWay]

/** Counts a step, with all its tries, among those under way. Nobody has to hear of its failure. */
export function follow(step: Promise<unknown>) {
  const end = step.catch(() => undefined).finally(() => underWay.delete(end))
  underWay.add(end)
}

/** Takes a step on a screen and keeps the answer. Tells whether it shows: a later one may have come first. */
export async function sendAction({ screen, action }: Step, earlier = stepsUnderWay()) {
  // A screen that opened ahead of its answer can't act before that is there.
  if (!sessionMetaOf(screen)) await Promise.all(earlier)
  const era = customerEra()
  const send = nextSend()
  const answer = await createSessionActionRequestFromMeta({ screen, action })
  const isShown = era === customerEra() && storeAnswer(answer, send)
  if (!isShown) void catchUp(screen, era)
  return { answer, isShown }
}

/** An answer that was overtaken may know what the later one doesn't: the screen is asked for once more. */
async function catchUp(screen: string, era: number) {
  const meta = sessionMetaOf(screen)
  if (!meta || era !== customerEra()) return
  const send = nextSend()
  const answer = await restoreSessionFromMeta(meta).catch(() => undefined)
  if (answer && era === customerEra() && storeAnswer(answer, send)) openScreenOf(answer, screen)
}

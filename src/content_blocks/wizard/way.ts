import type { PublishedItem } from '../../content_engine'
import { idOf, type PublishedWizard } from './readWizard'

/** The way through a wizard. */
export type Way = {
  /** The blocks visited, the current one last; undefined stands for a block that the wizard doesn't have. */
  history: readonly (PublishedItem | undefined)[]
  /** The answer last chosen, by the id of its question. */
  chosen: ReadonlyMap<string, string>
}

export const beginning = ({ byId, first }: PublishedWizard): Way => ({
  history: [byId.get(first)],
  chosen: new Map(),
})

export const currentOf = ({ history }: Way) => history.at(-1)

export const chosenIn = (way: Way) => way.chosen.get(idOf(currentOf(way)))

/** Goes on by an answer, to the block that it names. */
export const follow = (wizard: PublishedWizard, way: Way, answer: string, next: string): Way => ({
  history: [...way.history, wizard.byId.get(next)],
  chosen: new Map(way.chosen).set(idOf(currentOf(way)), answer),
})

export const stepBack = (way: Way): Way => ({ ...way, history: way.history.slice(0, -1) })

export const canStepBack = ({ first }: PublishedWizard, way: Way) => idOf(currentOf(way)) !== first

/** Whether a block is a question, a result, or missing. One without a type is a question. */
export function kindOf(block: PublishedItem | undefined) {
  if (!block) return 'missing'
  return !block.type || block.type === 'wizard-question-block' ? 'question' : 'result'
}

import type { BffScreenResponse } from '../session/protocol'
import { getBffComponent } from '../session/readers'
import { blocks } from './blocks'

/** One section of a screen, as the session describes it; its block decides what an absent one looks like. */
export function Section({ rel, answer }: { rel: string; answer?: BffScreenResponse }) {
  const Block = blocks[rel]
  return Block && <Block {...getBffComponent(rel)(answer?.components)} />
}

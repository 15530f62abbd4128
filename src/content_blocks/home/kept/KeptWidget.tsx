import { useState, type ReactNode } from 'react'
import { BlockBoundary, orElse } from '../../../core/failures'
import { storage } from '../../../platform/storage'
import type { WidgetCopies } from './widgetCopies'

/** A widget of the home. If it throws, its cached answer is deleted and it starts again without it. */
export function KeptWidget({ name, copies, draw }: KeptWidgetProps) {
  const [brokenCopies, setBrokenCopies] = useState<WidgetCopies>()
  async function forget() {
    await orElse(`${name}:setCachedData error`, undefined, () => storage.removeAll([...copies.keys()]))
    setBrokenCopies(copies)
  }
  const usableCopies = copies === brokenCopies ? undefined : copies
  return (
    <BlockBoundary name={name} of={usableCopies} onBreak={() => void forget()}>
      {draw(usableCopies)}
    </BlockBoundary>
  )
}
type KeptWidgetProps = {
  name: string
  copies: WidgetCopies
  draw: (copies?: WidgetCopies) => ReactNode
}

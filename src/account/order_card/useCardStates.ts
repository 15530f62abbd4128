import { useState } from 'react'

/** What the customer did with a card. The screen keeps it, because the list unmounts cards that scroll out of view. */
export type CardState = {
  isOpen?: boolean
  /** The bank slip's code is being loaded. */
  isBusy?: boolean
  feedback?: { isButton: boolean; title: string; feedbackType: 'success' | 'error' }
  bankSlipCode?: string
}

export function useCardStates() {
  const [states, setStates] = useState<ReadonlyMap<string, CardState>>(new Map())
  return {
    states,
    change: (key: string, change: CardState) =>
      setStates((all) => new Map(all).set(key, { ...all.get(key), ...change })),
  }
}

import { useState } from 'react'

/** What the customer did with a card. The list takes cards down that leave the view, so its screen keeps this. */
export type CardState = {
  isOpen?: boolean
  /** The bank slip's code is on its way. */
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

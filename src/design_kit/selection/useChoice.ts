import { Children, isValidElement, useState, type ReactNode } from 'react'
import type { OptionProps } from '../text/Option'

export type Choice = OptionProps & { position: number }

/** The options among a select's children, and the chosen one. A new list replaces the choice only by a marked option. */
export function useChoice(children: ReactNode, disabled = false) {
  const options = Children.toArray(children).flatMap((child) =>
    isValidElement<OptionProps>(child) ? [child.props] : [],
  )
  const closed = disabled || options.length === 0
  const [settled, setSettled] = useState<{ children: ReactNode; closed: boolean }>()
  const [chosen, choose] = useState<Choice>()
  if (!settled || settled.children !== children || settled.closed !== closed) {
    setSettled({ children, closed })
    const position = options.findLastIndex(({ isSelected }) => isSelected)
    const marked = options[position]
    // The hint and the small title belong to a choice made by hand.
    if (marked) choose({ label: marked.label, value: marked.value, image: marked.image, position })
    else if (closed) choose(undefined)
  }
  return { options, closed, chosen, choose }
}

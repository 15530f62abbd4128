import { Children, isValidElement, useState, type ReactNode } from 'react'
import type { OptionProps } from '../text/Option'

export type Choice = OptionProps & { position: number }

/**
 * The options among a select's children, the chosen one, and whether their list is open. When the options change, the
 * choice stays unless one of the new options is marked.
 */
export function useChoice(
  { children, disabled = false }: ChoiceOptions,
  report: (choice: Choice) => void = () => undefined,
) {
  const [open, setOpen] = useState(false)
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

  function select(choice: Choice) {
    setOpen(false)
    choose(choice)
    report(choice)
  }
  return { options, closed, chosen, select, open, show: () => setOpen(true), hide: () => setOpen(false) }
}
type ChoiceOptions = { children?: ReactNode; disabled?: boolean }

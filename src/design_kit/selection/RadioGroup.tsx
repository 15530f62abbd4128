/*
 * Holds the index of the chosen radio and clones each child element with a `checked` and an
 * `onPress` of the group's own. A press runs through the group first, which then calls the handler
 * that the radio was given.
 */
import { Children, cloneElement, isValidElement, useState, type ReactElement, type ReactNode } from 'react'
import { View, type ViewProps } from '../primitives/View'
import { onPhone, type Responsive } from '../theme/responsive'
import { useTheme } from '../theme/theme'
import type { RadioProps } from './Radio'

/** Radios of which one is chosen at most; it starts with the last one marked `checked`, else at `selectedIndex`. */
export function RadioGroup(props: RadioGroupProps) {
  const { selectedIndex = 0, inline, onSelect, children, style, ...view } = props
  // The last index from the owner, kept to tell a new value from a mere re-render. Setting state
  // during the render makes React render again at once, before the old choice is shown.
  const [given, setGiven] = useState(selectedIndex)
  const [selected, setSelected] = useState(() => lastMarked(children) ?? selectedIndex)
  if (given !== selectedIndex) {
    setGiven(selectedIndex)
    setSelected(selectedIndex)
  }
  function press(index: number, { disabled, onPress }: RadioProps) {
    if (!disabled) {
      setSelected(index)
      onSelect?.(index)
    }
    onPress?.()
  }
  const { radiosInRow } = useTheme().looks
  const asked = onPhone(inline)
  // An explicit false from the owner also wins over the theme.
  const inRow = asked ?? radiosInRow
  return (
    <View
      accessibilityRole="radiogroup"
      {...view}
      inline={inRow}
      style={[{ flexWrap: asked ? 'nowrap' : 'wrap' }, !asked && inRow && { columnGap: 10 }, style]}
    >
      {Children.map(children, (child, index) =>
        isRadio(child)
          ? cloneElement(child, {
              checked: index === selected && !child.props.disabled,
              onPress: () => press(index, child.props),
            })
          : child,
      )}
    </View>
  )
}
export type RadioGroupProps = Omit<ViewProps, 'inline'> & {
  /** Null: none chosen. A new value replaces the customer's choice. */
  selectedIndex?: number | null
  inline?: Responsive<boolean>
  onSelect?: (index: number) => void
  name?: string
  children?: ReactNode
}

/**
 * Lets through any React element; text and empty children stay as they are, yet still count in the
 * index.
 */
const isRadio = (child: ReactNode): child is ReactElement<RadioProps> => isValidElement(child)

function lastMarked(children: ReactNode) {
  let marked: number | undefined
  Children.forEach(children, (child, index) => {
    if (isRadio(child) && child.props.checked) marked = index
  })
  return marked
}

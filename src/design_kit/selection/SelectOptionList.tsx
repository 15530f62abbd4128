/*
 * Shows the chosen option in a box and opens a panel of options, with a search field above them if
 * `autocomplete` is set. `useChoice` holds the choice and the open state, while the search term
 * lives here. The term narrows the options by label on each render, and the panel gets the
 * narrowed list. A selection goes back through `useChoice` to `onSelect`.
 */
import { useState } from 'react'
import { TextField } from '../forms/TextField'
import { useOpened } from '../dialogs/useOpened'
import { useTheme } from '../theme/theme'
import { ChoiceBox } from './ChoiceBox'
import { OptionPanel } from './OptionPanel'
import { SelectFrame } from './SelectFrame'
import type { SelectProps } from './SelectProps'
import { useChoice } from './useChoice'

/** A box with the chosen option. A press opens the list, which a search can narrow. */
export function SelectOptionList(props: SelectProps) {
  const { mode, placeholderText, autocomplete, autoCompletePlaceholder, onSelect } = props
  const theme = useTheme(props.theme)
  // An option without a value is reported as an empty string, so `onSelect` never gets undefined
  // for it.
  const { options, closed, chosen, open, ...list } = useChoice(props, ({ value = '', position, label }) =>
    onSelect?.(value, position, label),
  )
  const opened = useOpened(open)
  const [term, setTerm] = useState('')
  // Labels, not positions, link the search result to the options: options that share a label stay
  // or go together, and one without a label drops out of any search.
  const found = new Set(
    autoComplete(
      term,
      options.map(({ label = '' }) => label),
    ),
  )

  // The term outlives a closed panel, because this component stays mounted. Emptying it here makes
  // each opening start with the full list. The choice is matched by value in the panel, since a
  // search shifts positions: the third option, found alone, stands at 0.
  function show() {
    setTerm('')
    list.show()
  }
  return (
    <SelectFrame
      theme={theme}
      select={props}
      label={[...new Set([placeholderText, chosen?.label])].filter(Boolean).join(': ')}
      open={open}
      closed={closed}
      onPress={show}
      style={props.style}
      panel={
        opened && (
          <OptionPanel
            theme={theme}
            visible={open}
            title={placeholderText}
            onHide={list.hide}
            centred={mode !== 'custom'}
            search={
              autocomplete && (
                <TextField
                  theme={theme}
                  name="select-autocomplete"
                  placeholder={autoCompletePlaceholder}
                  value={term}
                  onChange={setTerm}
                />
              )
            }
            options={term ? options.filter(({ label = '' }) => found.has(label)) : options}
            term={term}
            isChosen={({ value }) => value === chosen?.value}
            onChoose={list.select}
            keyboardShouldPersistTaps={props.keyboardShouldPersistTaps}
          />
        )
      }
    >
      <ChoiceBox theme={theme} select={props} closed={closed} chosen={chosen} />
    </SelectFrame>
  )
}

/** The texts that hold the term, whatever its case; none without a term. */
function autoComplete(term: string | undefined, texts: readonly string[]) {
  // An empty term would be part of every text, so it is answered apart. The caller then skips the
  // filter and shows all options.
  if (!term) return []
  const [lower, upper] = [term.toLowerCase(), term.toUpperCase()]
  // Comparing in both cases finds letters whose two forms differ in length: "ss" is not in
  // "straße", but "SS" is in "STRASSE". Accents still count.
  return texts.filter((text) => text.toLowerCase().includes(lower) || text.toUpperCase().includes(upper))
}

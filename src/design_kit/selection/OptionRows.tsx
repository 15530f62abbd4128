import { useRef } from 'react'
import { FlatList, type ScrollViewProps, type ViewStyle } from 'react-native'
import { Option, type OptionProps } from '../text/Option'
import type { Theme } from '../theme/theme'
import type { Choice } from './useChoice'

/** The options one below the other. One that is disabled takes no press. */
export function OptionRows({ theme, options, term, startAt, isChosen, onChoose, ...list }: OptionRowsProps) {
  const rows = useRef<FlatList>(null)
  return (
    <FlatList
      ref={rows}
      // All rows are rendered from the start: the position of each follows from the height.
      initialNumToRender={startAt ? options.length : undefined}
      onContentSizeChange={(_width, height) => {
        if (startAt)
          rows.current?.scrollToOffset({ offset: (height * startAt) / options.length, animated: false })
      }}
      keyboardShouldPersistTaps={list.keyboardShouldPersistTaps ?? 'handled'}
      data={options}
      keyExtractor={(_option, position) => `${position}`}
      renderItem={({ item, index: position }) => (
        <Option
          theme={theme}
          label={item.label ?? String(item.value ?? '')}
          image={item.image}
          hint={item.hint}
          disabled={item.disabled}
          highlighted={isChosen(item, position)}
          autoCompleteTerm={term}
          onPress={item.disabled ? undefined : () => onChoose({ ...item, position })}
        />
      )}
      style={box}
    />
  )
}
export type OptionRowsProps = {
  theme: Theme
  options: OptionProps[]
  /** The search term, stressed in each label. */
  term?: string
  /** The position of the option that the list opens at. */
  startAt?: number
  isChosen: (option: OptionProps, position: number) => boolean
  onChoose: (choice: Choice) => void
  keyboardShouldPersistTaps?: ScrollViewProps['keyboardShouldPersistTaps']
}

const box: ViewStyle = { flexGrow: 0, flexShrink: 1, borderBottomWidth: 1, borderBottomColor: '#ccc' }

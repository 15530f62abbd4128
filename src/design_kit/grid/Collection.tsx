/*
 * Turns children into the data of a `FlatList` and wraps each in a row that carries the gap below
 * it. With an indicator, the row becomes a line of two parts: a narrow column for the bullet or
 * number, and the child beside it.
 */
import { Children, type ReactNode } from 'react'
import { FlatList, type FlatListProps, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../primitives/Text'
import { View } from '../primitives/View'
import { spaceOf } from '../theme/spacingStyle'
import { useTheme, type DesignTheme } from '../theme/theme'

/** A list of the children, each after a bullet or its number when asked for. */
export function Collection(props: CollectionProps) {
  const { theme: given, children, listIndicator, ordered, spacing = 'sm', ...list } = props
  const theme = useTheme(given)
  // The value is only compared with null, so even the default 'sm' yields the theme's `lg` space.
  const below = spacing === null ? 0 : spaceOf(theme, 'lg')
  // `Children.toArray` drops null, undefined and booleans, so the numbers have no holes. Keys go
  // by position: a child put in at the front takes over the key, and so the state, of the row that
  // stood there.
  return (
    <FlatList
      keyboardShouldPersistTaps="handled"
      {...list}
      data={Children.toArray(children)}
      keyExtractor={(_item, index) => `key-${index}`}
      renderItem={({ item, index }) => (
        <View style={[{ paddingBottom: below }, listIndicator && marked]}>
          {listIndicator && (
            <Text theme={theme} style={indicator}>
              {ordered ? `${index + 1}.` : '•'}
            </Text>
          )}
          {listIndicator ? <View style={beside}>{item}</View> : item}
        </View>
      )}
    />
  )
}
type CollectionProps = Omit<FlatListProps<ReactNode>, 'data' | 'renderItem' | 'keyExtractor'> & {
  children?: ReactNode
  listIndicator?: boolean
  ordered?: boolean
  /** Null sets the items close together; any other value keeps the usual gap. */
  spacing?: string | null
  theme?: DesignTheme
}

const marked: ViewStyle = { flexDirection: 'row', alignItems: 'center', marginRight: 25 }
const indicator: TextStyle = { width: 25, flexShrink: 0 }
/**
 * Without shrinking, a long text would run past the edge of the row instead of wrapping beside the
 * indicator.
 */
const beside: ViewStyle = { flexShrink: 1 }

/*
 * Wraps the option rows in a navigation page, with the search above them. The panel takes its own
 * props out and hands the remainder to `OptionRows` untouched. With no options it shows a message
 * in place of the list, while the search stays, so the customer can change the term.
 */
import type { ReactNode } from 'react'
import type { ViewStyle } from 'react-native'
import { Text } from '../primitives/Text'
import { View } from '../primitives/View'
import { Navigation } from '../sheets/Navigation'
import { OptionRows, type OptionRowsProps } from './OptionRows'
import { getSelectStyles } from './selectLooks'

/** The page on which a select shows its options, below a search where there is one. */
export function OptionPanel({ visible, title, onHide, centred, search, ...rows }: OptionPanelProps) {
  // Only read here, not taken out of `rows`: `OptionRows` needs both as well.
  const { theme, options } = rows
  const { color, brand } = theme
  return (
    <Navigation theme={theme} visible={visible} title={title} spacing={null} scroll={false} onHide={onHide}>
      <View style={[page, centred ? middle : { backgroundColor: color.white }]}>
        <View style={[block, getSelectStyles(theme), centred && { marginVertical: 10 }]}>
          {search && <View style={{ margin: 15, marginBottom: 0 }}>{search}</View>}
          {options.length > 0 ? (
            <OptionRows {...rows} />
          ) : (
            <View style={[nothing, { backgroundColor: color.grey.lighter[brand] }]}>
              <Text theme={theme}>Nenhum resultado encontrado</Text>
            </View>
          )}
        </View>
      </View>
    </Navigation>
  )
}
type OptionPanelProps = OptionRowsProps & {
  visible: boolean
  title?: string
  onHide: () => void
  centred: boolean
  search?: ReactNode
}

/**
 * Fills the height that is left, whatever the content measures.
 */
const page: ViewStyle = { flexGrow: 1, flexShrink: 1, flexBasis: 0 }
const middle: ViewStyle = { alignItems: 'center', justifyContent: 'center' }
/**
 * May shrink below the height of its rows, so a long list scrolls inside the page instead of
 * growing past it.
 */
const block: ViewStyle = { flexShrink: 1, width: '100%', backgroundColor: 'white', overflow: 'hidden' }
const nothing: ViewStyle = {
  alignItems: 'center',
  justifyContent: 'center',
  padding: 15,
  marginHorizontal: 15,
}

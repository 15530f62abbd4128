import { Pressable, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { HotsiteService } from '../../../listing'
import { searchAsTyped } from '../state/filterActions'
import { useHotsitePage, useHotsiteState } from '../state/HotsitePageContext'

/** Says which term was searched in place of the typed one, and searches the typed one when pressed. */
export function SuggestionLine() {
  const page = useHotsitePage()
  const content = useHotsiteState((state) => state.content)
  const suggestion = content?.suggestions?.find(({ used }) => used)
  if (!suggestion || !HotsiteService.isSearchSuggestionEnabled(page.props.screenProps.configs)) return null
  return (
    <Pressable accessibilityRole="button" style={box} onPress={() => searchAsTyped(page)}>
      <Text style={line}>
        exibindo resultados para: <Text style={bold}>{suggestion.term}</Text>
      </Text>
      <Text style={line}>
        em vez disso, pesquisar por: <Text style={bold}>{content?.term}</Text>
      </Text>
    </Pressable>
  )
}

const box: ViewStyle = { gap: 4, padding: 12, borderBottomWidth: 1, borderBottomColor: '#ddd' }
const line: TextStyle = { fontSize: 14, color: '#666' }
const bold: TextStyle = { fontWeight: 'bold', color: '#333' }

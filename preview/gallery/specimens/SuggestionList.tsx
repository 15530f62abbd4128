/*
 * Shows suggestions under a heading with search icons, then a list cut to two of its three
 * entries.
 */
import { SuggestionList } from '../../../src/content_blocks'
import type { Specimens } from '../specimen'

const press = () => undefined
/**
 * The text is its own key, so the entries of a list must differ.
 */
const keyOf = (text: string) => text

export const specimens: Specimens = {
  'searches, under a heading': (
    <SuggestionList
      title="Buscas recentes"
      data={['fritadeira sem óleo', 'tênis de corrida', 'cadeira para escritório com apoio de braço']}
      keyExtractor={keyOf}
      onPress={press}
      showSearchIcon
    />
  ),
  'the first two of three': (
    <SuggestionList
      data={['Livros', 'Casa', 'Pet']}
      maxPreviewItems={2}
      keyExtractor={keyOf}
      onPress={press}
    />
  ),
}
